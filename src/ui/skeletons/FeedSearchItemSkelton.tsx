import { StyleSheet, View } from 'react-native';

import { fontRatio } from '@/core/tables/fontRatio';

import { Shimmer } from './Shimmer';
import { skeletonStyles } from './skeletonStyles';
import { TextBars } from './TextBars';

/** A post among search results that load. */
export const FeedSearchItemSkelton = () => (
  <Shimmer style={skeletonStyles.listRow}>
    <View style={[skeletonStyles.block, styles.picture]} />
    <TextBars />
  </Shimmer>
);

const styles = StyleSheet.create({
  picture: {
    width: fontRatio(20),
    height: fontRatio(20),
    marginRight: fontRatio(8),
    borderRadius: fontRatio(10),
  },
});
