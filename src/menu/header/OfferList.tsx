/*
 * Draws an outlet's coupons as one horizontal strip; an empty list gives `false`, which React
 * draws as nothing. A single coupon stays put, and from two on the strip can be moved sideways.
 */
import { ScrollView, StyleSheet } from 'react-native';

import type { Offer } from '@/cart/offerTypes';
import { colorPalette } from '@/core/tables/colors';
import { percentOfHeight } from '@/core/tables/windowShare';

import { ItemOfferCell } from './ItemOfferCell';

/** The coupons of an outlet, side by side. */
export const OfferList = ({ arrOfferList }: { arrOfferList: readonly Offer[] }) =>
  arrOfferList.length > 0 && (
    <ScrollView
      horizontal
      scrollEnabled={arrOfferList.length > 1}
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
    >
      {arrOfferList.map((offer, index) => (
        <ItemOfferCell key={offer.id} item={offer} index={index} />
      ))}
    </ScrollView>
  );

/**
 * Without flexGrow 0 a ScrollView would grow into the free height of its column.
 */
const styles = StyleSheet.create({
  strip: {
    flexGrow: 0,
    paddingVertical: percentOfHeight(2),
    backgroundColor: colorPalette.ligthGrey,
  },
});
