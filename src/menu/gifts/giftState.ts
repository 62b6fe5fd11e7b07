import type { CartInfo } from '@/cart/cartTypes';
import type { MenuItem } from '@/cart/itemTypes';

import type { RestaurantMenu } from '../menuTypes';

export type GiftState = 'addable' | 'unavailable' | 'soldOut' | 'preOrderOnly';

/** What can be done with a gift at an outlet that takes the order now, or for later, or not at all. */
export function giftState(
  {
    is_item_available: isAvailable,
    is_out_of_stock: isSoldOut,
    is_pre_order: isForLater,
  }: MenuItem,
  takesOrders: boolean,
): GiftState {
  if (takesOrders && isAvailable && !isSoldOut) return 'addable';
  if (!isAvailable && !isForLater) return 'unavailable';
  return isAvailable && isSoldOut ? 'soldOut' : 'preOrderOnly';
}

const isHopeless = (gift: MenuItem): boolean =>
  !gift.is_serviceable && !gift.pre_order && !gift.is_item_available && !gift.is_out_of_stock;

/** Gifts that nobody can have come last. */
export const sortGifts = (gifts: readonly MenuItem[]): MenuItem[] =>
  [...gifts].sort((a, b) => Number(isHopeless(a)) - Number(isHopeless(b)));

/** Whether the cart is worth a gift. Whole rupees count. */
export const hasEarnedGift = (
  { sub_total: subTotal }: Partial<CartInfo>,
  gifts: RestaurantMenu['free_items'],
): boolean =>
  subTotal !== undefined &&
  gifts?.mov !== undefined &&
  Math.trunc(subTotal) >= Math.trunc(gifts.mov);
