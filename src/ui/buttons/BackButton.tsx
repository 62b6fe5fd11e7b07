import { Image } from 'expo-image';
import { Pressable, StyleSheet, type ColorValue } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';

interface Props {
  onPress: () => void;
  /** Lifts the square off a picture or a map. */
  isShadow?: boolean;
  color?: ColorValue;
}

/** The square with the back arrow. */
export function BackButton({ onPress, isShadow = false, color = colorPalette.white }: Props) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="Go back"
      hitSlop={6}
      onPress={() => onPress()}
      style={[styles.square, { backgroundColor: color }, isShadow && styles.shadow]}
    >
      <Image source={imageRegistry.customBack} style={styles.arrow} contentFit="contain" />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  square: {
    width: fontRatio(40),
    height: fontRatio(40),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: fontRatio(8),
  },
  shadow: { boxShadow: '0 2px 3.84px rgba(0, 0, 0, 0.25)' },
  arrow: { width: fontRatio(32), height: fontRatio(32) },
});
