/*
 * Draws one gift as a card with its picture, name and struck price, and in the corner either the
 * claim button or a label with the reason against it. giftState makes that choice from the dish
 * and from whether the outlet takes orders in any way. Whether the cart is worth enough does not
 * change the state; it is handed to the button as enable.
 */
import { StyleSheet, Text, View } from 'react-native';

import { DishPrice } from '@/cart/DishPrice';
import type { MenuItem } from '@/cart/itemTypes';
import { markOf } from '@/cart/menuItems';
import { MarkedName } from '@/cart/options/MarkedName';
import { AddRemoveFreeItem } from '@/cart/steppers/AddRemoveFreeItem';
import { ButtonBackground } from '@/cart/steppers/ButtonBackground';
import { useAppSelector } from '@/core/store/hooks';
import type { Id } from '@/core/store/types';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { GumletScaledImage } from '@/ui/images/GumletScaledImage';

import { giftState } from './giftState';

interface Props {
  item: MenuItem;
  /** The outlet takes orders for later. */
  takesPreOrders: boolean;
  /**
   * Sets the width of the card: a single gift gets a wider one.
   */
  totalItems: number;
  /** The cart is worth enough for a gift. */
  enable: boolean;
  freeItemOfferId: Id;
}

/**
 * Has a label for each GiftState except 'addable', so the lookup in the corner always finds one. A
 * new state needs an entry here.
 */
const REASONS = {
  unavailable: 'UNAVAILABLE',
  soldOut: 'SOLD OUT',
  preOrderOnly: 'PRE-ORDER ONLY',
};

/** A gift, with the button that claims it or the reason why nobody can. */
export function FreeItem({ item, takesPreOrders, totalItems, enable, freeItemOfferId }: Props) {
  // serviceAble can be absent. Boolean then makes it false, and an available gift counts as
  // addable only if the outlet takes pre-orders.
  const isServed = useAppSelector(({ cartReducer }) => cartReducer.serviceAble?.is_serviceable);
  const state = giftState(item, Boolean(isServed) || takesPreOrders);
  // With several gifts, the list's padding of 5, a card of 80 and a gap of 3 leave 12 percent of
  // the width for the start of the next card, a hint that the row scrolls.
  const width = percentOfWidth(totalItems > 1 ? 80 : 84);
  // A gift that is for pre-order only keeps its full strength, as it can still be had later.
  const isFaint = state === 'unavailable' || state === 'soldOut';
  return (
    <View style={[styles.card, { width }, isFaint && styles.faint]}>
      <ButtonBackground width={width} height={HEIGHT} color={colorPalette.pureWhite} />
      <GumletScaledImage source={{ uri: item.image }} contentFit="cover" style={styles.picture} />
      <View style={styles.texts}>
        <MarkedName
          mark={markOf(item)}
          name={item.name}
          style={textStyles.label}
          numberOfLines={2}
        />
        <DishPrice price={item.display_item_price} reduced="FREE" />
        <View style={styles.corner}>
          {state === 'addable' ? (
            <AddRemoveFreeItem item={item} enable={enable} free_item_offer_id={freeItemOfferId} />
          ) : (
            <Text style={styles.reason}>{REASONS[state]}</Text>
          )}
        </View>
      </View>
    </View>
  );
}

const HEIGHT = fontRatio(105);
/**
 * Half of what the picture leaves of the height, so it has the same space above and below: (105 -
 * 80) / 2 is 12.5 before scaling.
 */
const PADDING = (HEIGHT - fontRatio(80)) / 2;

/**
 * Built when the module loads, so HEIGHT and PADDING have to stand above it. The reason's line
 * height is 2 less than its minimum height, which makes room for the border of 1 at the top and
 * bottom and centres the text.
 */
const styles = StyleSheet.create({
  card: { height: HEIGHT, flexDirection: 'row', padding: PADDING, gap: PADDING },
  faint: { opacity: 0.5 },
  picture: { width: fontRatio(80), height: fontRatio(80), borderRadius: fontRatio(8) },
  texts: { flex: 1, gap: fontRatio(2) },
  corner: { position: 'absolute', right: 0, bottom: 0 },
  reason: {
    minWidth: percentOfWidth(20),
    minHeight: percentOfHeight(3.6),
    paddingHorizontal: percentOfWidth(2),
    textAlign: 'center',
    borderWidth: 1,
    borderColor: colorPalette.black,
    borderRadius: percentOfHeight(1),
    backgroundColor: colorPalette.pureWhite,
    fontFamily: fontFamilies.sofiaBold,
    fontSize: fontRatio(10),
    lineHeight: percentOfHeight(3.6) - 2,
    color: colorPalette.black,
  },
});
