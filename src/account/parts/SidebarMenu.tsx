import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';

interface Props {
  label: string;
  leftImage: number;
  renderBadge?: ReactNode;
  onPress: () => void;
}

/** A row of the account menu. */
export const SidebarMenu = ({ label, leftImage, renderBadge, onPress }: Props) => (
  <Pressable
    accessibilityRole="button"
    style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    onPress={onPress}
  >
    <Image
      source={leftImage}
      tintColor={colorPalette.eggPlant}
      style={styles.icon}
      contentFit="contain"
    />
    <Text style={styles.label}>{label}</Text>
    {renderBadge}
    <Image
      source={imageRegistry.newRightArrow}
      tintColor={colorPalette.eggPlant}
      style={styles.arrow}
      contentFit="contain"
    />
  </Pressable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: percentOfWidth(3),
    height: Math.max(percentOfHeight(6), 44),
  },
  pressed: { opacity: 0.6 },
  icon: { width: fontRatio(20), height: fontRatio(20) },
  label: { ...textStyles.label, flex: 1 },
  arrow: { width: fontRatio(14), height: fontRatio(14) },
});
