/*
 * Renders a fixed hint bubble with the plus icon set between two pieces of text. It holds no
 * state: whoever renders it decides when it appears and goes.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';

import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { DialogueWithShadow } from '@/ui/widgets/DialogueWithShadow';

/** Points at the buttons of the row above. */
export const BeenToNudge = () => (
  <View style={styles.place}>
    <DialogueWithShadow rightPosition={percentOfWidth(2)}>
      <View style={styles.row}>
        <Text style={styles.text}>Use</Text>
        <Image source={imageRegistry.plusTab} style={styles.icon} />
        <Text style={styles.text}>to add to your &apos;Been To&apos; list!</Text>
      </View>
    </DialogueWithShadow>
  </View>
);

/**
 * The bubble keeps to the right edge, 15 below what stands above it. Icon and texts are separate
 * flex children, so gap does the spacing that blanks in the text would otherwise do.
 */
const styles = StyleSheet.create({
  place: { alignSelf: 'flex-end', marginTop: 15 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 5 },
  text: { ...textStyles.body, fontSize: fontRatio(10), lineHeight: fontRatio(15) },
  icon: { width: 20, height: 20 },
});
