/*
 * Draws a grey round shape beside two lines, a block and three chips, as a fixed picture without
 * props or state. The row's height is set, so the content doesn't decide how much room it takes.
 */
import { StyleSheet, View } from 'react-native';

import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';

/** What people say about a simple post, before it is there. */
export const PostDetailsLoader = () => (
  <View style={styles.row}>
    <View style={[styles.grey, styles.face]} />
    <View style={styles.main}>
      <View style={[styles.grey, styles.line]} />
      <View style={[styles.grey, styles.line, styles.short]} />
      <View style={[styles.grey, styles.block]} />
      <View style={styles.gap} />
      <View style={styles.chips}>
        <View style={[styles.grey, styles.chip]} />
        <View style={[styles.grey, styles.chip]} />
        <View style={[styles.grey, styles.chip]} />
      </View>
    </View>
  </View>
);

/**
 * Width and height are the same and the radius is half of them, which makes a circle.
 */
const FACE = percentOfHeight(5);

/**
 * The main column needs 2 + 2 + 15 + 5 + 3 for its parts and 4 for the gaps between them, 31 of
 * the row's 35.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: percentOfWidth(4),
    height: percentOfHeight(35),
    marginVertical: percentOfWidth(5),
    overflow: 'hidden',
  },
  grey: { backgroundColor: '#e6e6e6', borderRadius: percentOfHeight(0.5) },
  face: { width: FACE, height: FACE, borderRadius: FACE / 2 },
  main: { flex: 1, gap: percentOfHeight(1) },
  line: { height: percentOfHeight(2) },
  short: { width: '60%' },
  block: { height: percentOfHeight(15) },
  gap: { height: percentOfHeight(5) },
  chips: { flexDirection: 'row', justifyContent: 'space-between', maxWidth: percentOfWidth(75) },
  chip: { width: '28%', height: percentOfHeight(3) },
});
