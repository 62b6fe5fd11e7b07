/*
 * Draws one rounded grey block in the 16:9 shape of a banner: a width of 320 gives a height of
 * 180.
 */
import { StyleSheet, View } from 'react-native';

import { percentOfWidth } from '@/core/tables/windowShare';

import { skeletonStyles } from './skeletonStyles';

/** The banner strip while it loads. */
export const HomeScreenBanners = () => (
  <View style={[skeletonStyles.block, skeletonStyles.rounded, styles.banner]} />
);

const WIDTH = percentOfWidth(90);

const styles = StyleSheet.create({ banner: { width: WIDTH, height: (WIDTH * 9) / 16 } });
