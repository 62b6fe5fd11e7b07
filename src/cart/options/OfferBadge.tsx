/*
 * Draws a short text on a red gradient and reports to analytics that it was shown. The report goes
 * out after mounting and reads the open restaurant straight from the store, without subscribing to
 * it.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, Text } from 'react-native';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import { store } from '@/core/store/store';
import type { MenuItem } from '@/core/store/types';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { percentOfWidth } from '@/core/tables/windowShare';

interface Props {
  strTitle: string;
  /** On both sides. */
  marginRight?: number;
  /** The dish that the offer is about, for analytics. */
  item?: Partial<MenuItem>;
}

/** A red tag that names an offer. */
export function OfferBadge({ strTitle, marginRight = percentOfWidth(1), item }: Props) {
  // An effect event sees the current `item` without becoming a reason for the effect to run again.
  // The merchant is named only if there is an item.
  const report = useEffectEvent(() => {
    // Asked at this moment: a row that follows the restaurant would slow the menu down.
    const { id } = store.getState().cartReducer.activeRestaurant;
    // Nobody waits for the report, so drawing doesn't depend on it.
    void combinedEvents('offer_tag_shown', {
      Item_ID: item?.id,
      Merchant_ID: item && id,
      Tag_type: 'Item',
      Item_name: item?.name,
    });
  });
  // Runs on mounting; a later change of title or item isn't reported.
  useEffect(() => report(), []);

  return (
    <LinearGradient
      colors={RED}
      start={START}
      end={END}
      style={[styles.tag, { marginHorizontal: marginRight }]}
    >
      <Text numberOfLines={1} style={styles.title}>
        {strTitle}
      </Text>
    </LinearGradient>
  );
}

/**
 * Kept outside the component, so that each drawing hands over the same array and points.
 */
const RED = ['#D61D1D', '#AC0000'] as const;
const START = { x: 0, y: 0 };
/**
 * Only x differs from the start: the colour changes from left to right.
 */
const END = { x: 1, y: 0 };

const styles = StyleSheet.create({
  tag: {
    alignSelf: 'flex-start',
    paddingVertical: fontRatio(1),
    paddingHorizontal: fontRatio(5),
    borderRadius: fontRatio(3),
  },
  title: {
    fontFamily: fontFamilies.secondaryRegular,
    fontSize: fontRatio(9),
    lineHeight: fontRatio(13),
    color: colorPalette.white,
  },
});
