/*
 * Draws a title bar and a thinner bar under it, centred in the space that the row leaves over.
 */
import { StyleSheet, View } from 'react-native';

import { fontRatio } from '@/core/tables/fontRatio';
import { percentOfWidth } from '@/core/tables/windowShare';

import { skeletonStyles } from './skeletonStyles';

/** Two lines of a row: its title and what stands under it. */
export const TextBars = () => (
  <View style={styles.column}>
    <View style={[skeletonStyles.block, styles.title]} />
    <View style={[skeletonStyles.block, styles.detail]} />
  </View>
);

/**
 * The column has no width of its own: flex 1 fills the parent, which therefore has to be a row.
 */
const styles = StyleSheet.create({
  column: { flex: 1, justifyContent: 'center', gap: fontRatio(2) },
  title: { height: fontRatio(12), borderRadius: percentOfWidth(1) },
  detail: { height: fontRatio(8), borderRadius: percentOfWidth(1) },
});
