/*
 * Draws a small white label with the pre-order text, laid over whatever contains it.
 */
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { strings } from '@/core/tables/strings';

/** Says over a restaurant's picture that it also takes orders for later. */
export const PreOrderBadge = () => (
  <View style={styles.pill}>
    <Text style={styles.text}>{strings.lblPreOrder}</Text>
  </View>
);

/**
 * Being absolute, the pill takes no room in the layout and is placed from the top right corner of
 * its parent, so it belongs inside the picture's container.
 */
const styles = StyleSheet.create({
  pill: {
    position: 'absolute',
    top: fontRatio(8),
    right: fontRatio(6),
    paddingHorizontal: fontRatio(5),
    borderRadius: fontRatio(4),
    backgroundColor: colorPalette.white,
  },
  text: {
    fontFamily: fontFamilies.secondarySemiBold,
    fontSize: fontRatio(8),
    lineHeight: fontRatio(14),
    color: colorPalette.black,
  },
});
