import { StyleSheet, View } from 'react-native';

import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';

import { Shimmer } from './Shimmer';
import { skeletonStyles } from './skeletonStyles';

/** The quick filters while they load. */
export const HomeScreenFilters = () => (
  <Shimmer style={skeletonStyles.row}>
    <View style={[skeletonStyles.block, styles.chip]} />
    <View style={[skeletonStyles.block, styles.chip]} />
    <View style={[skeletonStyles.block, styles.chip]} />
    <View style={[skeletonStyles.block, styles.chip]} />
  </Shimmer>
);

const styles = StyleSheet.create({
  chip: {
    flex: 1,
    height: percentOfHeight(3),
    marginHorizontal: percentOfWidth(3),
    borderRadius: percentOfWidth(1),
  },
});
