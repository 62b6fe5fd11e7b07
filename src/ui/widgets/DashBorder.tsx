/*
 * Draws a horizontal line one unit high, in light grey unless told otherwise.
 */
import { StyleSheet, View, type ColorValue, type StyleProp, type ViewStyle } from 'react-native';

import { colorPalette } from '@/core/tables/colors';

interface Props {
  bgColor?: ColorValue;
  styles?: StyleProp<ViewStyle>;
}

/** The thin rule between sections and rows. */
export function DashBorder({ bgColor = colorPalette.newLightGrey, styles }: Props) {
  // The caller's styles come last, so they can override both height and colour.
  return <View style={[rule.line, { backgroundColor: bgColor }, styles]} />;
}

const rule = StyleSheet.create({ line: { height: 1 } });
