/*
 * Draws grey-free placeholder shapes in the places of a profile's picture, names and lists,
 * followed by two entry skeletons. It takes no props and holds no state, and a screen reader hears
 * one progress bar called "Loading". What doesn't fit the page is cut off by `overflow`.
 */
import { StyleSheet, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { skeletonStyles } from '@/ui/skeletons/skeletonStyles';

import { Skeleton } from './Skeleton';

/** Somebody's profile that is still to come. */
export const ProfileSkeleton = () => (
  <View accessibilityRole="progressbar" accessibilityLabel="Loading" style={styles.page}>
    <View style={styles.person}>
      <View style={styles.face} />
      <View style={styles.names}>
        <View style={[skeletonStyles.rounded, styles.name]} />
        <View style={[skeletonStyles.rounded, styles.detail]} />
      </View>
    </View>
    <View style={styles.rest}>
      {[1, 2, 3].map((list) => (
        <View key={list} style={[skeletonStyles.rounded, styles.list]} />
      ))}
      <Skeleton />
      <Skeleton />
    </View>
  </View>
);

/**
 * Half of it is the radius, which makes a circle: 80 wide gives a radius of 40. It has to stand
 * above `styles`, which reads it as soon as the module loads.
 */
const FACE = percentOfHeight(10);

/**
 * Comes last in the styles that spread it, and those follow `skeletonStyles.rounded` in the arrays
 * above, so this colour wins.
 */
const onPurple = { backgroundColor: colorPalette.pureWhite };

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: colorPalette.pureWhite },
  person: {
    flexDirection: 'row',
    gap: percentOfWidth(4),
    height: fontRatio(130),
    paddingHorizontal: percentOfWidth(5),
    paddingVertical: percentOfHeight(2),
    backgroundColor: colorPalette.palePurple,
  },
  face: { width: FACE, height: FACE, borderRadius: FACE / 2, ...onPurple },
  names: { flex: 1, gap: fontRatio(10), paddingTop: fontRatio(6) },
  name: { width: '60%', height: fontRatio(16), ...onPurple },
  detail: { width: '40%', height: fontRatio(10), ...onPurple },
  rest: { gap: fontRatio(14), padding: percentOfWidth(5) },
  list: { height: fontRatio(24), backgroundColor: colorPalette.palePurple },
});
