/*
 * Draws one pressable row: an optional icon, the label, an optional badge and an arrow at the end.
 * The whole row takes the press, so neither the badge nor the arrow needs a handler.
 */
import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { Press } from '@/ui/buttons/Press';

interface Props {
  label: string;
  /**
   * An image asset's number, as require gives it. It is compared with undefined, so that a 0 would
   * not be taken for a missing icon.
   */
  leftImage?: number;
  /**
   * Sits between label and arrow; the label takes all free width and so pushes both to the right
   * edge.
   */
  renderBadge?: ReactNode;
  onPress: () => void;
}

/** A row of the account menu and of the pages behind it. */
export const SidebarMenu = ({ label, leftImage, renderBadge, onPress }: Props) => (
  <Press style={styles.row} onPress={onPress}>
    {leftImage !== undefined && (
      <Image
        source={leftImage}
        tintColor={colorPalette.eggPlant}
        style={styles.icon}
        contentFit="contain"
      />
    )}
    <Text style={styles.label}>{label}</Text>
    {renderBadge}
    <Image
      source={imageRegistry.newRightArrow}
      tintColor={colorPalette.eggPlant}
      style={styles.arrow}
      contentFit="contain"
    />
  </Press>
);

/**
 * A row is at least 44 high, which keeps it easy to hit in a low window: where percentOfHeight(6)
 * gives 36 the row gets 44, and where it gives 51 it stays at 51.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: percentOfWidth(3),
    height: Math.max(percentOfHeight(6), 44),
  },
  icon: { width: fontRatio(20), height: fontRatio(20) },
  label: { ...textStyles.label, flex: 1 },
  arrow: { width: fontRatio(14), height: fontRatio(14) },
});
