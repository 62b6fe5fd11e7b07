import type { CartState } from '@/core/store/cartSlice';
import type { OrderingType } from '@/core/store/types';

type Order = Pick<CartState, 'cart' | 'activeRestaurant' | 'serviceAble'>;

/** What a press on the cart bar meets: too small an order, nobody who could take it, or the cart. */
export function wayToCart(
  { cart, activeRestaurant: restaurant, serviceAble }: Order,
  mode: OrderingType | '',
  hasSlot: boolean,
): { minimum: number } | 'unavailable' | 'open' {
  const minimum = (mode !== '' && restaurant.minimum_order_value?.[mode]) || 0;
  if (cart.sub_total !== undefined && cart.sub_total < minimum) return { minimum };
  const isNow = restaurant.on_demand === true && serviceAble?.is_serviceable === true;
  const isLater = restaurant.pre_order === true && hasSlot;
  return isNow || isLater ? 'open' : 'unavailable';
}
