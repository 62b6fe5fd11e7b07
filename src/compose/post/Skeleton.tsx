import { StyleSheet, View } from 'react-native';

import { percentOfWidth } from '@/core/tables/windowShare';
import { skeletonStyles } from '@/ui/skeletons/skeletonStyles';
import { DashBorder } from '@/ui/widgets/DashBorder';

/** Stands there until the draft of a post has come. */
export const Skeleton = () => (
  <View accessibilityRole="progressbar" accessibilityLabel="Loading" style={styles.page}>
    <View style={styles.head}>
      <View style={[skeletonStyles.block, skeletonStyles.rounded, styles.picture]} />
      <View style={[skeletonStyles.block, styles.bar, { width: '100%' }]} />
      <View style={[skeletonStyles.block, styles.bar, { width: '70%' }]} />
    </View>
    <DashBorder />
    <View style={[skeletonStyles.block, styles.bar, { width: '50%' }]} />
    <View style={[skeletonStyles.block, styles.bar, { width: '60%' }]} />
    <View style={[skeletonStyles.block, skeletonStyles.rounded, styles.text]} />
    <DashBorder />
    <View style={skeletonStyles.spread}>
      {[0, 1, 2, 3].map((tile) => (
        <View key={tile} style={[skeletonStyles.block, skeletonStyles.rounded, styles.picture]} />
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  page: { gap: percentOfWidth(3), padding: percentOfWidth(5) },
  head: { alignItems: 'center', gap: percentOfWidth(3) },
  picture: { width: percentOfWidth(20), height: percentOfWidth(20) },
  bar: { height: percentOfWidth(4), borderRadius: percentOfWidth(1) },
  text: { height: percentOfWidth(30) },
});
