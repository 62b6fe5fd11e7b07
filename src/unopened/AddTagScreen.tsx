/** Nothing opens this page. It finds tags for a post, or makes new ones. */
import { StyleSheet, Text, View } from 'react-native';

import type { ScreenProps } from '@/core/navigation/screens';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { dismissKeyboard } from '@/platform/keyboard/keyboard';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { NewCommonHeader } from '@/ui/frame/NewCommonHeader';
import { Page } from '@/ui/frame/Page';
import { CustomInput } from '@/ui/inputs/CustomInput';
import { KeyboardAvoidingView } from '@/ui/inputs/KeyboardAvoidingView';
import { DashBorder } from '@/ui/widgets/DashBorder';
import { TagItemView } from '@/ui/widgets/TagItemView';

import { useTagPicker } from './useTagPicker';

/**
 * The input takes this as its maxLength, so typing stops at 30 characters. Tags that arrive
 * through the route params or as suggestions aren't measured against it here.
 */
const LONGEST_TAG = 30;

/**
 * The hook holds the picked tags while the page is open, and the opener hears of them once, when
 * Save is pressed. The back button leaves without calling `onTagSave`, so the picks are dropped. A
 * tag's text is its React key in both lists, so one list must not hold the same tag twice.
 */
export default function AddTagScreen({ navigation, route }: ScreenProps<'AddTag'>) {
  // `onTagSave` is a function among the route params. It can't be serialised, so the page needs a
  // live opener and can't be rebuilt from stored navigation state.
  const { savedTags, onTagSave } = route.params;
  const { text, suggestions, tags, type, choose, finish, remove } = useTagPicker(savedTags);

  // The button is disabled while `tags` is empty, so this runs with at least one tag.
  const save = () => {
    dismissKeyboard();
    // What goes out is `tags` alone: words still in the input that haven't become a tag are left
    // behind.
    onTagSave(tags);
    navigation.goBack();
  };

  // The suggestions and their dashed line are there just while something is suggested. The
  // comparison with 0 matters: a bare `suggestions.length &&` would render the number 0 outside a
  // Text, which React Native refuses.
  return (
    <Page>
      <NewCommonHeader title={strings.lblAddTags} backButton={() => navigation.goBack()} />
      <DashBorder />
      <KeyboardAvoidingView
        stickyFooter={
          <View style={styles.footer}>
            <PrimaryButton
              noDebounce
              label={strings.btnSave.toUpperCase()}
              disabled={tags.length === 0}
              onPress={save}
            />
          </View>
        }
      >
        <View style={styles.section}>
          <CustomInput
            autoFocus
            value={text}
            active={text !== ''}
            fontSize={fontRatio(12)}
            maxLength={LONGEST_TAG}
            placeholder={strings.lblTypeKeywords}
            returnKeyType="done"
            onChangeText={type}
            onSubmitEditing={finish}
          />
        </View>
        {suggestions.length > 0 && (
          <>
            <View style={[styles.section, styles.chips, styles.suggestions]}>
              {suggestions.map((tag) => (
                <TagItemView key={tag} tagData={tag} onTagPress={() => choose(tag)} />
              ))}
            </View>
            <DashBorder />
          </>
        )}
        <View style={styles.section}>
          <Text style={textStyles.label}>
            {tags.length > 0 ? `${strings.lblTagsAdded}:` : strings.lblNoTags}
          </Text>
          <View style={styles.chips}>
            {tags.map((tag) => (
              <TagItemView key={tag} isCloseable tagData={tag} onTagPress={() => remove(tag)} />
            ))}
          </View>
        </View>
      </KeyboardAvoidingView>
    </Page>
  );
}

/**
 * Styles in an array are merged from left to right. The suggestions box takes `section` and then
 * `chips`, so its gap is fontRatio(8), not fontRatio(10). The added tags keep both: 10 between
 * label and chips, 8 among the chips.
 */
const styles = StyleSheet.create({
  section: {
    gap: fontRatio(10),
    paddingVertical: fontRatio(10),
    paddingHorizontal: percentOfWidth(5),
  },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: fontRatio(8) },
  suggestions: { backgroundColor: colorPalette.ligthGrey },
  footer: { alignItems: 'center', paddingVertical: fontRatio(12) },
});
