/*
 * Draws grey blocks in the layout of PlaceCard: two bars for name and detail, and a square where
 * the buttons go.
 */
import { StyleSheet, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { percentOfWidth } from '@/core/tables/windowShare';
import { skeletonStyles } from '@/ui/skeletons/skeletonStyles';

/** The card of a place that loads. */
export const PlaceSkeleton = () => (
  <View style={styles.card}>
    <View style={styles.words}>
      <View style={[skeletonStyles.block, styles.name]} />
      <View style={[skeletonStyles.block, styles.detail]} />
    </View>
    <View style={[skeletonStyles.block, styles.badge]} />
  </View>
);

/**
 * Border, radius and inner padding repeat those of PlaceCard, so a change there belongs here too,
 * or the list would shift visibly when the places arrive. The bars have shares of the words'
 * width, 60% and 35%.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: percentOfWidth(3),
    borderWidth: 1,
    borderColor: colorPalette.newLightGrey,
    borderRadius: 8,
  },
  words: { flex: 1, gap: fontRatio(8) },
  name: { width: '60%', height: fontRatio(12), borderRadius: 4 },
  detail: { width: '35%', height: fontRatio(9), borderRadius: 4 },
  badge: { width: fontRatio(32), height: fontRatio(32), borderRadius: 8 },
});
