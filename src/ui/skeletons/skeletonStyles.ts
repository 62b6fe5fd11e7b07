import { StyleSheet } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { percentOfWidth } from '@/core/tables/windowShare';

export const skeletonStyles = StyleSheet.create({
  block: { backgroundColor: colorPalette.newLightGrey },
  row: { flexDirection: 'row' },
  listRow: { flexDirection: 'row', marginBottom: fontRatio(16) },
  spread: { flexDirection: 'row', justifyContent: 'space-between' },
  rounded: { borderRadius: percentOfWidth(2) },
});
