/*
 * Draws a given message as centred text in a tinted box; the text is shown unchanged, and an empty
 * one would still leave the padded box, so whoever renders it decides whether there is anything to
 * say.
 */
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontFamilies } from '@/core/tables/fonts';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';

/** Why the restaurant can't take the order, in its own words. */
export const ServiceabilityMessage = ({ msg }: { msg: string }) => (
  <View style={styles.box}>
    <Text style={styles.text}>{msg}</Text>
  </View>
);

const styles = StyleSheet.create({
  box: {
    marginHorizontal: percentOfWidth(5),
    paddingVertical: percentOfHeight(0.8),
    paddingHorizontal: percentOfWidth(3),
    borderRadius: percentOfHeight(0.8),
    backgroundColor: '#FFEDED',
  },
  text: {
    textAlign: 'center',
    fontFamily: fontFamilies.secondarySemiBold,
    fontSize: percentOfHeight(1.4),
    lineHeight: percentOfHeight(2.1),
    color: colorPalette.meatRed,
  },
});
