/*
 * Draws a banner with a bell, two lines of text and a picture of a switch that asks for permission
 * to send notifications when pressed. The switch is only an image and keeps no state, so it looks
 * the same after a press. Whoever renders the banner decides when it goes.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';

import { openSettings } from '@/core/openSettings';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { askForPush } from '@/platform/push/pushPermission';
import { Press } from '@/ui/buttons/Press';

/** Whoever has refused before can allow notifications only in the system's settings. */
async function turnOn(): Promise<void> {
  // Asking comes first, since its answer tells whether the system's question is still of use. Any
  // other answer ends here, without a trip to the settings.
  if ((await askForPush()) === 'refusedBefore') {
    await openSettings('Notifications come to the app on your phone');
  }
}

/** For whoever would miss that the food is at the door. */
export const NotificationsBanner = () => (
  <View style={styles.banner}>
    <Image source={imageRegistry.bellIcFilled} contentFit="contain" style={styles.bell} />
    <View style={styles.texts}>
      <Text style={textStyles.label}>{strings.lblGetRealTimeDiveryUpdates}</Text>
      <Text style={textStyles.detail}>{strings.lblGetRealTimeDiveryUpdatesSubtitle}</Text>
    </View>
    <Press accessibilityLabel="Turn on notifications" hitSlop={10} onPress={() => void turnOn()}>
      <Image source={imageRegistry.switch} contentFit="contain" style={styles.switch} />
    </Press>
  </View>
);

/**
 * The texts take the width that is left, which keeps the switch at the right edge.
 */
const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: fontRatio(10),
    padding: fontRatio(12),
    borderRadius: fontRatio(8),
    backgroundColor: colorPalette.accent,
  },
  bell: { width: fontRatio(26), height: fontRatio(26) },
  texts: { flex: 1, gap: fontRatio(2) },
  switch: { width: fontRatio(40), height: fontRatio(24) },
});
