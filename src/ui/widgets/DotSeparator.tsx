/*
 * Draws the grey dot that stands between two items of a row.
 */
import { StyleSheet, Text, type StyleProp, type TextStyle } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';

export function DotSeparator({ fontStyle }: { fontStyle?: StyleProp<TextStyle> }) {
  // Hidden from screen readers, which would otherwise read the dot out between the items.
  return (
    <Text aria-hidden style={[styles.dot, fontStyle]}>
      •
    </Text>
  );
}

const styles = StyleSheet.create({
  dot: { marginHorizontal: 4, color: colorPalette.silver, fontSize: fontRatio(16) },
});
