import { StyleSheet } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { percentOfWidth } from '@/core/tables/windowShare';

/** Skeletons stand still: they cost nothing once they are drawn. */
export const skeletonStyles = StyleSheet.create({
  block: { backgroundColor: colorPalette.newLightGrey },
  row: { flexDirection: 'row' },
  spread: { flexDirection: 'row', justifyContent: 'space-between' },
  rounded: { borderRadius: percentOfWidth(2) },
});
