/*
 * A red notice in a pale box that shows the message it is given. It takes no touches, so presses
 * go through to what lies beneath, and its live region lets a screen reader announce a changed
 * message without cutting off what it is saying.
 */
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';

/** Why an outlet can't take the order. */
export const ServiceabilityMessage = ({ msg }: { msg: string }) => (
  <View pointerEvents="none" style={styles.box}>
    <Text aria-live="polite" style={styles.text}>
      {msg}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  box: {
    marginVertical: percentOfHeight(1),
    marginHorizontal: percentOfWidth(5),
    paddingVertical: fontRatio(6),
    paddingHorizontal: fontRatio(10),
    borderRadius: fontRatio(6),
    backgroundColor: '#FFEDED',
  },
  text: {
    fontFamily: fontFamilies.secondarySemiBold,
    fontSize: percentOfHeight(1.4),
    lineHeight: percentOfHeight(2),
    textAlign: 'center',
    color: colorPalette.meatRed,
  },
});
