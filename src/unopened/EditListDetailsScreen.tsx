/** Nothing opens this page, the outline of a form for a list: only its main button does anything. */
import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';

import type { ScreenProps } from '@/core/navigation/screens';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { formStyles } from '@/lists/build/formStyles';
import { dismissKeyboard } from '@/platform/keyboard/keyboard';
import { BackButton } from '@/ui/buttons/BackButton';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { NoDataFound } from '@/ui/frame/NoDataFound';
import { Page } from '@/ui/frame/Page';
import { CustomInput } from '@/ui/inputs/CustomInput';
import { KeyboardAvoidingView } from '@/ui/inputs/KeyboardAvoidingView';
import { DashBorder } from '@/ui/widgets/DashBorder';

/**
 * The page keeps no state. The name input gets neither a value nor a change handler, so this
 * component doesn't learn what is typed, and nothing of it goes along to the next page. The two
 * boxes and the tag pill are plain Views without a press handler, and NoDataFound is drawn
 * unconditionally, as no list is read here.
 */
export default function EditListDetailsScreen({ navigation }: ScreenProps<'EditListDetails'>) {
  // The keyboard may still be open from the name input, so it is closed before the next page comes
  // up.
  const addRestaurant = () => {
    dismissKeyboard();
    // The route gets no params, so AddRestaurant can't tell from them which list it was opened
    // for.
    navigation.navigate('AddRestaurant');
  };
  // The back button stands outside the KeyboardAvoidingView, so it isn't part of the content that
  // makes room for the keyboard. The footer goes in as a prop rather than as a child, which keeps
  // it apart from the form.
  return (
    <Page>
      <View style={styles.back}>
        <BackButton color={colorPalette.pureWhite} onPress={() => navigation.goBack()} />
      </View>
      <KeyboardAvoidingView
        stickyFooter={
          <View style={formStyles.footer}>
            <PrimaryButton
              next
              noDebounce
              label={strings.btnAddarestaurant}
              onPress={addRestaurant}
            />
          </View>
        }
      >
        <View style={styles.form}>
          <Text accessibilityRole="header" style={textStyles.pageTitle}>
            {strings.lblDetailsHeading}
          </Text>
          <View style={styles.boxes}>
            <View style={styles.box} />
            <View style={styles.box}>
              <Image source={imageRegistry.imgLock} style={styles.lock} contentFit="contain" />
              <Text style={textStyles.strongBody}>Private</Text>
            </View>
          </View>
          <CustomInput accessibilityLabel={strings.lblName} />
          <View style={styles.tags}>
            <Text style={textStyles.strongBody}>{strings.lblAddTags}</Text>
          </View>
        </View>
        <DashBorder />
        <NoDataFound
          heading={strings.lblAddExploreheading}
          subheading={strings.lblAddExploreSubheading}
        />
      </KeyboardAvoidingView>
    </Page>
  );
}

/**
 * Both boxes have `flex: 1` in a row, so they share the width equally, even though the first has
 * no content. In a row 340 wide with a gap of 12, each gets (340 - 12) / 2 = 164. The pill needs
 * `alignSelf: 'flex-start'`, because a column stretches its children and the border would
 * otherwise run across the whole form.
 */
const styles = StyleSheet.create({
  back: { paddingVertical: fontRatio(8), paddingHorizontal: percentOfWidth(3) },
  form: {
    gap: fontRatio(16),
    paddingBottom: fontRatio(16),
    paddingHorizontal: percentOfWidth(5),
  },
  boxes: { flexDirection: 'row', gap: fontRatio(12) },
  box: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: fontRatio(8),
    height: fontRatio(42),
    borderWidth: 1,
    borderColor: colorPalette.silver,
    borderRadius: 5,
  },
  lock: { width: fontRatio(16), height: fontRatio(16) },
  tags: {
    alignSelf: 'flex-start',
    paddingVertical: fontRatio(6),
    paddingHorizontal: fontRatio(14),
    borderWidth: 1,
    borderColor: colorPalette.eggPlant,
    borderRadius: fontRatio(16),
  },
});
