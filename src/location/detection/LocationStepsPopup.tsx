/*
 * Draws a popup with a reason, a short list of pictured steps and one button towards the system
 * settings. The wording and pictures are picked by platform once, when the module loads, so the
 * component only lays out what it finds there. A press on the button first tells the owner to
 * close the popup and then starts opening the settings. Whether the popup is shown is the owner's
 * state; nothing is kept here.
 */
import { Image } from 'expo-image';
import { Platform, ScrollView, StyleSheet, Text, View } from 'react-native';

import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { openSystemSettings } from '@/platform/systemSettings';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { BottomPopup } from '@/ui/popups/BottomPopup';
import { popupStyles } from '@/ui/popups/popupStyles';

/**
 * What differs by platform: the button's words and the steps, drawn from top to bottom in array
 * order. A step's text is also its React key, so two steps of one platform must not share a text.
 */
interface Help {
  button: string;
  steps: { picture: number; text: string }[];
}

/**
 * Android has no entry of its own and takes the default, which also keeps the result from being
 * undefined.
 */
const help = Platform.select<Help>({
  ios: {
    button: strings.BTNGOTOSETTINGS,
    steps: [
      { picture: imageRegistry.imgStep1, text: strings.LBLOPENSETTINGSAPP },
      { picture: imageRegistry.morsleLogo, text: strings.LBLSELECTMORSLE },
      { picture: imageRegistry.imgStep3, text: strings.LBLSELECTLOCATION },
      { picture: imageRegistry.checkMark, text: strings.LBLTAPUSINGAPP },
    ],
  },
  // No page can open the browser's settings, but the person can do it from any page.
  web: {
    button: strings.btnOkayGotIt,
    steps: [
      { picture: imageRegistry.androidSettings, text: strings.lblOpenPageSettings },
      { picture: imageRegistry.androidLocation, text: strings.LBLSELECTMORSLEANDROID },
      { picture: imageRegistry.checkMark, text: strings.lblAllowForPage },
    ],
  },
  default: {
    button: strings.BTNGOTOSETTINGSANDROID,
    steps: [
      { picture: imageRegistry.androidSettings, text: strings.LBLOPENSETTINGSAPPANDROID },
      { picture: imageRegistry.androidLocation, text: strings.LBLSELECTMORSLEANDROID },
      { picture: imageRegistry.checkMark, text: strings.LBLTAPUSINGAPPANDROID },
    ],
  },
});

/** Shows the way to the permission once the system no longer asks for it. */
export const LocationStepsPopup = ({ onClose }: { onClose: () => void }) => (
  <BottomPopup heading={strings.LBLGIVEPERMISSION} onClose={onClose}>
    <ScrollView showsVerticalScrollIndicator={false} style={styles.scroller}>
      <Text style={[popupStyles.messageText, styles.reason]}>{strings.LBLKNOWINGYOURLOCATION}</Text>
      <Text accessibilityRole="header" style={styles.subheading}>
        {strings.lblFollowStep}
      </Text>
      {help.steps.map(({ picture, text }) => (
        <View key={text} style={styles.step}>
          <Image source={picture} style={styles.picture} contentFit="contain" />
          <Text style={styles.text}>{text.replace(/ +/g, ' ')}</Text>
        </View>
      ))}
    </ScrollView>
    <PrimaryButton
      noDebounce
      label={help.button}
      width={percentOfWidth(86)}
      onPress={() => {
        // Closing comes first, so that the popup isn't still open when the person returns from the
        // settings.
        onClose();
        void openSystemSettings();
      }}
    />
  </BottomPopup>
);

/**
 * The scroller takes no more height than its content but may shrink, so on a low screen the steps
 * scroll while the button below them stays in view.
 */
const styles = StyleSheet.create({
  scroller: { flexGrow: 0, flexShrink: 1, marginBottom: fontRatio(20) },
  reason: { marginVertical: fontRatio(14), lineHeight: fontRatio(18) },
  subheading: {
    marginBottom: fontRatio(6),
    ...textStyles.cardTitle,
  },
  step: { flexDirection: 'row', alignItems: 'center', paddingVertical: fontRatio(6) },
  picture: { width: fontRatio(30), height: fontRatio(30), marginRight: percentOfWidth(3) },
  text: {
    flex: 1,
    ...textStyles.strongBody,
  },
});
