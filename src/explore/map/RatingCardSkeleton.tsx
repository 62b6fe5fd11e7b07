/*
 * Holds the place of a restaurant's card with plain blocks: bars of text beside a badge, a strip
 * for the friends, and two buttons. Its height is a share of the window, so it depends on no data.
 */
import { StyleSheet, View, type DimensionValue } from 'react-native';

import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { skeletonStyles } from '@/ui/skeletons/skeletonStyles';

/**
 * Each inner array is a line and each entry the width of a bar within it, so the second line has
 * bars of 20% and 30%. The lists are fixed, which is why indexes will do as keys.
 */
const LINES: readonly (readonly DimensionValue[])[] = [
  ['70%'],
  ['20%', '30%'],
  ['30%', '20%', '20%'],
];

/** The card of a restaurant that is still to come. */
export const RatingCardSkeleton = () => (
  <View style={styles.card}>
    <View style={skeletonStyles.spread}>
      <View style={styles.lines}>
        {LINES.map((bars, line) => (
          <View key={line} style={styles.line}>
            {bars.map((width, index) => (
              <View key={index} style={[skeletonStyles.block, styles.bar, { width }]} />
            ))}
          </View>
        ))}
      </View>
      <View style={[skeletonStyles.block, styles.badge]} />
    </View>
    <View style={[skeletonStyles.block, styles.friends]} />
    <View style={styles.line}>
      <View style={[skeletonStyles.block, styles.button]} />
      <View style={[skeletonStyles.block, styles.button]} />
    </View>
  </View>
);

/**
 * Must stand before the styles, which read it while the module loads.
 */
const CORNER = percentOfWidth(1);

const styles = StyleSheet.create({
  card: { height: percentOfHeight(20), justifyContent: 'space-between' },
  lines: { flex: 1, gap: percentOfHeight(0.8) },
  line: { flexDirection: 'row', gap: percentOfWidth(2) },
  bar: { height: percentOfHeight(2), borderRadius: CORNER },
  badge: { width: percentOfHeight(6), height: percentOfHeight(6), borderRadius: CORNER },
  friends: { height: percentOfHeight(4), borderRadius: CORNER },
  button: { flex: 1, height: percentOfHeight(3.5), borderRadius: CORNER },
});
