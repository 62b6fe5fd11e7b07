/*
 * Draws grey shapes in place of a post's texts, pictures and buttons, with no props, state or
 * loading of its own. Each shape joins the shared grey with a style for its size, and the text
 * lines get their widths inline.
 */
import { StyleSheet, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';

/** The page of a post before there is anything of it. */
export const ListViewSkeleton = () => (
  <View style={styles.page}>
    <View style={[styles.grey, styles.square]} />
    <View style={styles.author}>
      <View style={[styles.grey, styles.face]} />
      <View style={styles.names}>
        <View style={[styles.grey, styles.line, { width: '30%' }]} />
        <View style={[styles.grey, styles.line, { width: '50%' }]} />
      </View>
      <View style={[styles.grey, styles.pill]} />
    </View>
    {(['100%', '100%', '66%', '30%'] as const).map((width, index) => (
      <View key={index} style={[styles.grey, styles.line, { width }]} />
    ))}
    <View style={[styles.grey, styles.rule]} />
    <View style={styles.buttons}>
      <View style={[styles.grey, styles.square]} />
      <View style={[styles.grey, styles.square]} />
      <View style={[styles.grey, styles.square]} />
    </View>
    <View style={[styles.grey, styles.band]} />
    <View style={[styles.grey, styles.block]} />
    <View style={[styles.grey, styles.block]} />
    <View style={[styles.grey, styles.block]} />
  </View>
);

/**
 * Serves as the page's side padding and, negated, as the band's margin, so the band reaches both
 * edges of the page. Change the two together. It has to stand above `styles`, which reads it as
 * soon as the module loads.
 */
const SIDE = percentOfWidth(5);

/**
 * The page's `gap` already puts `fontRatio(10)` between neighbours. The blocks take that off their
 * own margin, so that gap and margin add up to `percentOfHeight(2)` from one block to the next.
 * `overflow` cuts off what doesn't fit on a low screen.
 */
const styles = StyleSheet.create({
  page: {
    flex: 1,
    gap: fontRatio(10),
    paddingVertical: percentOfWidth(10),
    paddingHorizontal: SIDE,
    backgroundColor: colorPalette.white,
    overflow: 'hidden',
  },
  grey: { backgroundColor: colorPalette.ligthGrey },
  square: { width: fontRatio(30), height: fontRatio(30), borderRadius: fontRatio(5) },
  author: { flexDirection: 'row', alignItems: 'center', gap: fontRatio(10) },
  face: { width: fontRatio(40), height: fontRatio(40), borderRadius: fontRatio(20) },
  names: { flex: 1, gap: fontRatio(6) },
  pill: { width: '30%', height: percentOfWidth(7), borderRadius: percentOfWidth(3.5) },
  line: { height: fontRatio(15), borderRadius: fontRatio(3) },
  rule: { height: 2 },
  buttons: { flexDirection: 'row', justifyContent: 'space-between' },
  band: { height: fontRatio(10), marginHorizontal: -SIDE },
  block: {
    height: percentOfHeight(10),
    marginBottom: percentOfHeight(2) - fontRatio(10),
    borderRadius: fontRatio(5),
  },
});
