import { StyleSheet, View } from 'react-native';

import { percentOfWidth } from '@/core/tables/windowShare';

import { Shimmer } from './Shimmer';
import { skeletonStyles } from './skeletonStyles';

/** The banner strip while it loads. */
export const HomeScreenBanners = () => (
  <Shimmer style={[skeletonStyles.rounded, styles.banner]}>
    <View style={[skeletonStyles.block, styles.ground]} />
  </Shimmer>
);

const WIDTH = percentOfWidth(90);

const styles = StyleSheet.create({
  banner: { width: WIDTH, height: (WIDTH * 9) / 16 },
  ground: { flex: 1 },
});
