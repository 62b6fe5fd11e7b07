/*
 * Puts the shared back arrow on a rounded, coloured square. The icon measures 32 scaled units in a
 * 40-unit box, and the square's look travels as `style` through `BackArrow` and `IconButton`,
 * which lays it over its own box style.
 */
import { StyleSheet, type ColorValue } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';

import { BackArrow } from './BackArrow';

interface Props {
  onPress: () => void;
  /** Lifts the square off a picture or a map. */
  isShadow?: boolean;
  color?: ColorValue;
}

/** The square with the back arrow. */
export function BackButton({ onPress, isShadow = false, color = colorPalette.white }: Props) {
  return (
    <BackArrow
      size={fontRatio(32)}
      box={fontRatio(40)}
      onPress={onPress}
      style={[styles.square, { backgroundColor: color }, isShadow && styles.shadow]}
    />
  );
}

const styles = StyleSheet.create({
  square: {
    borderRadius: fontRatio(8),
  },
  shadow: { boxShadow: '0 2px 3.84px rgba(0, 0, 0, 0.25)' },
});
