/*
 * Turns a restaurant's record into at most two lines of text below its name or picture: the
 * cuisines, then time or distance beside the cost. Every fact can be missing, and a line or
 * separator appears only when there is something to put in it.
 */
import { StyleSheet, Text } from 'react-native';

import type { OrderingType } from '@/core/store/types';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';

import { getDeliveryTimeColor } from '../deliveryColors';
import type { ListingMerchant } from '../merchantTypes';

interface Props {
  merchant: ListingMerchant;
  orderType: OrderingType;
  isGrey: boolean;
}

/** What it cooks, how long it takes or how far it is, and what it costs. */
export function MerchantFacts({ merchant, orderType, isGrey }: Props) {
  const { cuisines, delivery_time: minutes, distance, average_spend: spend } = merchant;
  // Deliveries show minutes and pickups show distance, so 2.36 becomes "2.4" before its unit.
  // Testing against null keeps a 0, which a plain truth test would drop.
  const way =
    orderType === 'delivery'
      ? minutes != null && `${minutes} ${strings.lblMins}`
      : distance != null && `${distance.toFixed(1)} ${strings.lblKm}`;
  const cost = spend != null && `₹${spend} ${strings.lblForTwo}`;
  const look = [styles.text, isGrey && styles.grey];
  // The dot stands only between two facts; with one missing, the other stands alone. The inner
  // text takes its size from the outer one but brings its own colour, which also depends on
  // `isGrey`.
  return (
    <>
      {Boolean(cuisines?.length) && (
        <Text numberOfLines={1} style={look}>
          {cuisines!.join(', ')}
        </Text>
      )}
      {(way || cost) && (
        <Text numberOfLines={1} style={look}>
          {way && (
            <Text
              style={[styles.way, { color: getDeliveryTimeColor(merchant, orderType, isGrey) }]}
            >
              {way}
            </Text>
          )}
          {way && cost && '  •  '}
          {cost}
        </Text>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  text: {
    marginTop: fontRatio(3),
    ...textStyles.detail,
  },
  grey: { color: colorPalette.silver },
  way: { fontFamily: fontFamilies.secondarySemiBold },
});
