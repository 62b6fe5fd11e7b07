/*
 * Draws grey blocks in place of the filter chips while the options load.
 */
import { StyleSheet, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { percentOfWidth } from '@/core/tables/windowShare';

/**
 * One width for each of the four categories.
 */
const WIDTHS = [60, 100, 80, 60];

/** Stands where the chips will be. */
export const Skeleton = () => (
  <View style={styles.row}>
    {WIDTHS.map((width, index) => (
      <View key={index} style={[styles.chip, { width }]} />
    ))}
  </View>
);

/**
 * Side padding and gap equal those of the bar's row, so the first chip starts where the first
 * block did.
 */
const styles = StyleSheet.create({
  row: {
    height: Math.max(44, fontRatio(44)),
    flexDirection: 'row',
    alignItems: 'center',
    gap: fontRatio(8),
    paddingHorizontal: percentOfWidth(5),
  },
  chip: { height: 30, borderRadius: 8, backgroundColor: colorPalette.borderSilver },
});
