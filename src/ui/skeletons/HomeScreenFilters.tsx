/*
 * Draws four grey chips that share the row equally through flex, whatever its width. Neighbours
 * stand 6 percent of the window width apart, since the side margins of 3 add up rather than merge.
 */
import { StyleSheet, View } from 'react-native';

import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';

import { skeletonStyles } from './skeletonStyles';

/** The quick filters while they load. */
export const HomeScreenFilters = () => (
  <View style={skeletonStyles.row}>
    <View style={[skeletonStyles.block, styles.chip]} />
    <View style={[skeletonStyles.block, styles.chip]} />
    <View style={[skeletonStyles.block, styles.chip]} />
    <View style={[skeletonStyles.block, styles.chip]} />
  </View>
);

const styles = StyleSheet.create({
  chip: {
    flex: 1,
    height: percentOfHeight(3),
    marginHorizontal: percentOfWidth(3),
    borderRadius: percentOfWidth(1),
  },
});
