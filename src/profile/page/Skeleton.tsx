/*
 * Draws one placeholder card: a round face with two short lines, two longer lines, and two boxes
 * side by side. The shapes come from `block`, which the styles call too while the module loads.
 */
import { StyleSheet, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';

/**
 * Both sides are shares of the width, so shapes keep their proportions on any window: `block(10,
 * 10)` is a square, and the radius of 5 in `face` rounds it to a circle.
 */
const block = (width: number, height: number) => ({
  width: percentOfWidth(width),
  height: percentOfWidth(height),
  borderRadius: percentOfWidth(1),
  backgroundColor: colorPalette.palePurple,
});

/** Looks like a post or comment that is still to come. */
export const Skeleton = () => (
  <View style={styles.card}>
    <View style={styles.row}>
      <View style={styles.face} />
      <View style={styles.names}>
        <View style={block(10, 3)} />
        <View style={block(30, 3)} />
      </View>
    </View>
    <View style={block(50, 4)} />
    <View style={block(60, 4)} />
    <View style={styles.row}>
      <View style={styles.half} />
      <View style={styles.half} />
    </View>
  </View>
);

/**
 * `half` takes only colour and radius from `block`. Its width of 0 is unset again so that `flex`
 * can divide the row.
 */
const styles = StyleSheet.create({
  card: { gap: percentOfWidth(3), paddingVertical: percentOfWidth(2) },
  row: { flexDirection: 'row', gap: percentOfWidth(3) },
  names: { justifyContent: 'center', gap: percentOfWidth(1.5) },
  face: { ...block(10, 10), borderRadius: percentOfWidth(5) },
  half: { ...block(0, 0), flex: 1, width: undefined, height: percentOfHeight(8) },
});
