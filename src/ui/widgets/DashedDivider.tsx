import { StyleSheet, View, type ColorValue, type StyleProp, type ViewStyle } from 'react-native';

import { colorPalette } from '@/core/tables/colors';

interface Props {
  color?: ColorValue;
  style?: StyleProp<ViewStyle>;
}

/** An upright line between the parts of a row. */
export const DashedDivider = ({ color = colorPalette.silver, style }: Props) => (
  <View style={[styles.line, style]}>
    <View style={[styles.dashes, { borderColor: color }]} />
  </View>
);

const styles = StyleSheet.create({
  // Phones dash a border on all four sides only: one of them is seen.
  line: { width: 1, alignSelf: 'stretch', overflow: 'hidden' },
  dashes: { flex: 1, width: 4, borderWidth: 1, borderStyle: 'dashed' },
});
