import { minimumOrderNotice } from '@/cart/page/minimumOrderNotice';
import type { CartState } from '@/core/store/cartSlice';
import type { OrderingType } from '@/core/store/types';

import { takesOrder } from '../modes/orderability';

type Order = Pick<CartState, 'cart' | 'activeRestaurant' | 'serviceAble'>;

/** What a press on the cart bar meets: too small an order, nobody who could take it, or the cart. */
export function wayToCart(
  { cart, activeRestaurant: restaurant, serviceAble }: Order,
  mode: OrderingType,
  hasSlot: boolean,
): { notice: string } | 'unavailable' | 'open' {
  const notice = minimumOrderNotice(cart, restaurant, mode);
  if (notice !== null) return { notice };
  return takesOrder(restaurant, serviceAble, hasSlot) ? 'open' : 'unavailable';
}
