import { StyleSheet, View } from 'react-native';

import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';

import { skeletonStyles } from './skeletonStyles';

/** A row of category tiles that load. The last one runs off the screen like the strip it stands for. */
export const HomeScreenCategory = () => (
  <View style={[skeletonStyles.row, styles.strip]}>
    <View style={[skeletonStyles.block, skeletonStyles.rounded, styles.tile, styles.gap]} />
    <View style={[skeletonStyles.block, skeletonStyles.rounded, styles.tile, styles.gap]} />
    <View style={[skeletonStyles.block, skeletonStyles.rounded, styles.tile]} />
  </View>
);

const styles = StyleSheet.create({
  strip: { width: percentOfWidth(99.9) },
  tile: { width: percentOfWidth(31.3), height: percentOfHeight(21.801) },
  gap: { marginRight: percentOfWidth(3) },
});
