/*
 * Turns the nudge status into nothing, a small dot or a pill with text, as badgeOf decides. Both
 * shapes share one absolute placement, so the badge takes no room in the tab's cell.
 */
import { StyleSheet, Text, View } from 'react-native';

import type { NudgeStatus } from '@/core/store/types';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';

import { badgeOf } from './badge';

/** Draws the eye to the feed: over the upper right of its icon. */
export function FeedBadge({ status }: { status: NudgeStatus | null }) {
  const badge = badgeOf(status);
  if (badge === null) return null;
  // The word 'dot' is a marker, so it is caught before the pill, which would print it.
  if (badge === 'dot') return <View style={[styles.place, styles.dot]} />;
  return (
    <View style={[styles.place, styles.pill]}>
      <Text style={styles.text}>{badge}</Text>
    </View>
  );
}

/**
 * Half the parent's width plus a fixed margin keeps the badge right of the middle, however wide
 * the cell is. The pill is never narrower than it is high.
 */
const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    top: fontRatio(6),
    left: '50%',
    marginLeft: fontRatio(9),
    backgroundColor: colorPalette.offerColor,
  },
  dot: {
    width: percentOfWidth(3),
    height: percentOfWidth(3),
    borderRadius: percentOfWidth(1.5),
  },
  pill: {
    alignItems: 'center',
    justifyContent: 'center',
    height: percentOfHeight(1.5),
    minWidth: percentOfHeight(1.5),
    paddingHorizontal: fontRatio(4),
    borderRadius: percentOfHeight(0.75),
  },
  text: {
    fontFamily: fontFamilies.secondarySemiBold,
    fontSize: fontRatio(8),
    lineHeight: percentOfHeight(1.5),
    color: colorPalette.white,
  },
});
