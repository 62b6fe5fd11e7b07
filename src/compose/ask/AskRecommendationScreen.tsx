import { Platform, Pressable, StyleSheet, Text, View } from 'react-native';

import type { ScreenProps } from '@/core/navigation/screens';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { dismissKeyboard } from '@/platform/keyboard/keyboard';
import { BackButton } from '@/ui/buttons/BackButton';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { Page } from '@/ui/frame/Page';
import { KeyboardAvoidingView } from '@/ui/inputs/KeyboardAvoidingView';
import { useKeyboardVisibility } from '@/ui/inputs/useKeyboardVisibility';
import { Loader } from '@/ui/loader/Loader';
import { AnimatedText } from '@/ui/search/AnimatedText';
import { DashBorder } from '@/ui/widgets/DashBorder';

import { AskRecommendationModal } from './AskRecommendationModal';
import { useFirstVisit } from './useFirstVisit';
import { MAX_LENGTH, useQuestion } from './useQuestion';
import { PostInput } from '../mentions/PostInput';

const HINTS = [
  'Use # to add tags',
  'Use @ to mention restaurants',
  'Mention your location to get better reccos',
  'Add a cuisine to get specific reccos',
  'You can ask reccos for your specific use case',
];

const EDITOR_HEIGHT = percentOfHeight(35);
/** Leaves room for the suggestions between the editor and the keyboard. */
const HEIGHT_OVER_KEYBOARD = percentOfHeight(22);

/** Asks the neighbourhood where to eat. */
export default function AskRecommendationScreen(props: ScreenProps<'AskRecommendation'>) {
  const { navigation } = props;
  const { editor, isSending, post } = useQuestion(props);
  const guide = useFirstVisit();
  const { isKeyboardVisible } = useKeyboardVisibility();
  const { length } = editor.content;
  const editorHeight = isKeyboardVisible ? HEIGHT_OVER_KEYBOARD : EDITOR_HEIGHT;

  return (
    <Page>
      <Pressable accessible={false} tabIndex={-1} style={styles.top} onPress={dismissKeyboard}>
        <BackButton onPress={() => navigation.goBack()} />
        <PrimaryButton
          noDebounce
          label={strings.btnPostRecco}
          disabled={length === 0}
          width={fontRatio(108)}
          height={fontRatio(40)}
          fontSize={fontRatio(13)}
          onPress={post}
        />
      </Pressable>
      <KeyboardAvoidingView
        stickyFooter={
          <View style={styles.footer}>
            <DashBorder />
            <View style={styles.row}>
              <AnimatedText strings={HINTS} textStyles={textStyles.detail} />
              <Text style={[styles.count, length === MAX_LENGTH && styles.full]}>
                {length}/{MAX_LENGTH}
              </Text>
            </View>
            <DashBorder />
            <View style={styles.row}>
              <Link
                label={strings.btnGuidelinesLbl}
                onPress={() =>
                  navigation.navigate('MyWebView', { url: strings.community_guidelines_url })
                }
              />
              {Platform.OS === 'ios' && isKeyboardVisible && (
                <Link label="Done Editing" onPress={dismissKeyboard} />
              )}
            </View>
          </View>
        }
      >
        <View style={styles.editor}>
          <PostInput
            // Another field, so that it gets the cursor once the guide has gone.
            key={guide.wasClosed ? 'after the guide' : 'at once'}
            {...editor}
            maxPostLength={MAX_LENGTH}
            minHeight={editorHeight}
            maxHeight={editorHeight}
          />
        </View>
      </KeyboardAvoidingView>
      <Loader loading={isSending} />
      <AskRecommendationModal isVisible={guide.isVisible} onClose={guide.close} />
    </Page>
  );
}

const Link = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Pressable accessibilityRole="button" style={styles.link} onPress={() => onPress()}>
    <Text style={textStyles.link}>{label.toUpperCase()}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  top: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: fontRatio(8),
    paddingHorizontal: percentOfWidth(5),
  },
  editor: { paddingHorizontal: percentOfWidth(5) },
  footer: { backgroundColor: colorPalette.pureWhite },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: fontRatio(12),
    minHeight: fontRatio(44),
    paddingHorizontal: percentOfWidth(5),
  },
  count: { ...textStyles.detail, fontVariant: ['tabular-nums'] },
  full: { color: colorPalette.meatRed },
  link: { minHeight: fontRatio(44), justifyContent: 'center' },
});
