/*
 * Writes up to two lines of facts about a restaurant, and leaves out what isn't known. The texts
 * and the colour come from helpers that get the same order type, so wording and colour fit each
 * other.
 */
import { StyleSheet, Text } from 'react-native';

import type { OrderingType } from '@/core/store/types';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { textStyles } from '@/core/tables/textStyles';

import type { ListingMerchant } from '../merchantTypes';
import { getDeliveryTimeColor } from './deliveryColors';
import { costText, wayText } from './merchantTexts';

interface Props {
  merchant: ListingMerchant;
  orderType: OrderingType;
  isGrey?: boolean;
  /** For a narrow card. */
  isSmall?: boolean;
}

/** What it cooks, how long it takes or how far it is, and what it costs. */
export function MerchantFacts({ merchant, orderType, isGrey = false, isSmall = false }: Props) {
  // Cuisines can be missing or empty, and then their line is dropped. `Boolean` keeps a length of
  // 0 from being drawn as a bare number outside a `Text`.
  const { cuisines } = merchant;
  const way = wayText(merchant, orderType);
  const cost = costText(merchant);
  // Later styles win: small replaces the font size, grey the colour. The time or distance sets its
  // own colour, so `isGrey` is passed on to its helper as well.
  const look = [styles.text, isSmall && styles.small, isGrey && styles.grey];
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
  small: { fontSize: fontRatio(9), lineHeight: fontRatio(13) },
  grey: { color: colorPalette.silver },
  way: { fontFamily: fontFamilies.secondarySemiBold },
});
