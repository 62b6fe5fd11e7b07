import { StyleSheet, View } from 'react-native';

import { fontRatio } from '@/core/tables/fontRatio';

import { Shimmer } from './Shimmer';
import { skeletonStyles } from './skeletonStyles';
import { TextBars } from './TextBars';

/** A restaurant or dish among search results that load. */
export const SearchItemSkelton = () => (
  <Shimmer style={skeletonStyles.listRow}>
    <View style={[skeletonStyles.block, styles.picture]} />
    <TextBars />
  </Shimmer>
);

const styles = StyleSheet.create({
  picture: {
    width: fontRatio(32),
    height: fontRatio(32),
    marginRight: fontRatio(15),
    borderRadius: 3,
  },
});
