/*
 * Draws grey blocks in the rough shape of a post: a face with two lines, a text line and three
 * rows of blocks. It takes no props and holds no state.
 */
import { StyleSheet, View } from 'react-native';

import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { skeletonStyles } from '@/ui/skeletons/skeletonStyles';

const { block, row, rounded } = skeletonStyles;

/** Looks like a post that is still to come. */
export const FeedLoader = () => (
  <View style={styles.card}>
    <View style={[row, styles.header]}>
      <View style={[block, styles.face]} />
      <View style={styles.names}>
        <View style={[block, rounded, styles.line]} />
        <View style={[block, rounded, styles.line]} />
      </View>
    </View>
    <View style={[block, rounded, styles.text]} />
    <Blocks style={styles.chip} />
    <Blocks style={styles.tile} />
    <Blocks style={styles.chip} />
  </View>
);

/**
 * Draws three equal blocks in a row. The caller's style gives their size, so one component serves
 * both the chips and the taller tiles.
 */
const Blocks = ({ style }: { style: object }) => (
  <View style={[row, styles.blocks]}>
    {[0, 1, 2].map((key) => (
      <View key={key} style={[block, rounded, style]} />
    ))}
  </View>
);

/**
 * Stands above the styles because they read it on loading; half of it as the radius makes the
 * square a circle.
 */
const FACE = percentOfHeight(5);
const GAP = percentOfWidth(3);

/**
 * A line wants 75 percent of the window's width, but `maxWidth` holds it to the room left beside
 * the face.
 */
const styles = StyleSheet.create({
  card: { gap: percentOfHeight(1.5), marginVertical: percentOfHeight(2) },
  header: { alignItems: 'center', gap: GAP },
  face: { width: FACE, height: FACE, borderRadius: FACE / 2 },
  names: { flex: 1, gap: percentOfHeight(0.8) },
  line: { width: percentOfWidth(75), maxWidth: '100%', height: percentOfHeight(1.5) },
  text: { width: percentOfWidth(90), height: percentOfHeight(2) },
  blocks: { gap: GAP },
  chip: { width: percentOfWidth(17), height: percentOfHeight(3) },
  tile: { width: percentOfWidth(23), height: percentOfWidth(23) },
});
