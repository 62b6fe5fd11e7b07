/*
 * Draws a square grey picture with three bars beside it, the last one shorter, like the end of a
 * paragraph.
 */
import { StyleSheet, View } from 'react-native';

import { percentOfWidth } from '@/core/tables/windowShare';

import { skeletonStyles } from './skeletonStyles';

/** A restaurant card that loads. */
export const RestaurentItem = () => (
  <View style={skeletonStyles.row}>
    <View style={[skeletonStyles.block, styles.picture]} />
    <View style={styles.texts}>
      <View style={[skeletonStyles.block, styles.bar]} />
      <View style={[skeletonStyles.block, styles.bar]} />
      <View style={[skeletonStyles.block, styles.bar, styles.shortBar]} />
    </View>
  </View>
);

/**
 * The text column has this height too, so the bars follow the picture: 34 less three margins of 3
 * leaves 25, about 8.3 for each bar.
 */
const SIDE = percentOfWidth(34);

const styles = StyleSheet.create({
  picture: {
    width: SIDE,
    height: SIDE,
    marginRight: percentOfWidth(5),
    borderRadius: percentOfWidth(3),
  },
  texts: { flex: 1, height: SIDE },
  bar: { flex: 1, marginBottom: percentOfWidth(3), borderRadius: percentOfWidth(1) },
  shortBar: { width: '60%' },
});
