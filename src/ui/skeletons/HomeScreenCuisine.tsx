/*
 * Draws four equal placeholders spread over the row, each a grey circle above a short bar of the
 * same width. All sizes are shares of the window width, so the proportions hold on any screen.
 */
import { StyleSheet, View } from 'react-native';

import { percentOfWidth } from '@/core/tables/windowShare';

import { skeletonStyles } from './skeletonStyles';

const Cuisine = () => (
  <View style={styles.cuisine}>
    <View style={[skeletonStyles.block, styles.picture]} />
    <View style={[skeletonStyles.block, styles.name]} />
  </View>
);

/** The first cuisines of a row that loads: a round picture each, and its name. */
export const HomeScreenCuisine = () => (
  <View style={skeletonStyles.spread}>
    <Cuisine />
    <Cuisine />
    <Cuisine />
    <Cuisine />
  </View>
);

/**
 * Half of this as radius makes the circle. Picture and name take 13 + 3.5 of the 20 in height, and
 * space-between puts the remaining 3.5 between them.
 */
const PICTURE = percentOfWidth(13);

const styles = StyleSheet.create({
  cuisine: {
    height: percentOfWidth(20),
    marginHorizontal: percentOfWidth(3),
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  picture: { width: PICTURE, height: PICTURE, borderRadius: PICTURE / 2 },
  name: { width: PICTURE, height: percentOfWidth(3.5), borderRadius: percentOfWidth(1) },
});
