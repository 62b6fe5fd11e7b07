/*
 * Draws the advice about the pin as a dark, rounded banner; it has no state, and its parent
 * decides through `style` where it stands.
 */
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { strings } from '@/core/tables/strings';

/** Lies over a map, and lets fingers through to it. */
export const MapPinHint = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View pointerEvents="none" style={[styles.banner, style]}>
    <Text style={styles.text}>{strings.lblMakeSurePin}</Text>
  </View>
);

/**
 * The parent's `style` follows `banner` and wins where both set a property. `justifyContent`
 * centres the text once the parent makes the banner taller than its line.
 */
const styles = StyleSheet.create({
  banner: {
    justifyContent: 'center',
    paddingHorizontal: fontRatio(12),
    paddingVertical: fontRatio(4),
    borderRadius: fontRatio(8),
    backgroundColor: colorPalette.black,
  },
  text: {
    fontFamily: fontFamilies.secondaryRegular,
    fontSize: fontRatio(11),
    lineHeight: fontRatio(15),
    color: colorPalette.white,
  },
});
