import { StyleSheet, View } from 'react-native';

import { fontRatio } from '@/core/tables/fontRatio';

import { Shimmer } from './Shimmer';
import { skeletonStyles } from './skeletonStyles';
import { TextBars } from './TextBars';

/** A person among search results that load. */
export const PeopleSearchItemSkelton = () => (
  <Shimmer style={skeletonStyles.listRow}>
    <View style={[skeletonStyles.block, styles.photo]} />
    <TextBars />
  </Shimmer>
);

const styles = StyleSheet.create({
  photo: {
    width: fontRatio(36),
    height: fontRatio(36),
    marginRight: fontRatio(8),
    borderRadius: fontRatio(18),
  },
});
