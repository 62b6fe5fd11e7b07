import type { IndiaTime } from '../../clock';
import type { Restaurant } from '../../data/restaurants';
import type { KitchenNews, KitchenOffer, OpenCart } from '../../records/carts';
import { rewardOf, type PricedLine } from '../people/rewards';
import { putGift } from './cart';
import { choicesOf } from './choices';
import { findDishOf } from './dishes';
import { asOfNow, availability, canBeHad } from './kitchenNews';

/** What a cart depends on beside itself. */
export interface Counter {
  restaurant: Restaurant;
  news: KitchenNews;
  now: IndiaTime;
  slot: IndiaTime | null;
}

/** The lines at the prices of this moment. Of a dish with sizes the chosen one carries the price. */
export function priceLines(cart: OpenCart, { restaurant, news }: Counter): PricedLine[] {
  return cart.lines.map(({ id, dish: posId, options, quantity, gift }) => {
    const dish = asOfNow(findDishOf(restaurant, posId)!, news);
    const { variations, byId } = choicesOf(dish);
    const extra = options.reduce((sum, option) => sum + (byId.get(option)?.price ?? 0), 0);
    return { id, dish, quantity, gift, price: (variations.length > 0 ? 0 : dish.price) + extra };
  });
}

/** Finds the offer that the cart has, and sees to it that its gift is there and no other. */
export function settleOffer(
  cart: OpenCart,
  counter: Counter,
  offers: readonly KitchenOffer[],
): KitchenOffer | null {
  const reward = rewardOf(cart, priceLines(cart, counter), offers);
  if (reward?.id !== cart.offerId) cart.offerId = null;
  cart.lines = cart.lines.filter(({ gift }) => gift === null || gift === reward?.id);
  if (reward?.category === 'BOGO - Buy 1, Get 1' && cart.lines.every(({ gift }) => !gift)) {
    const bought = cart.lines.find(({ dish }) => dish === reward.dish?.posId)!;
    putGift(cart, bought.dish, bought.options, reward.id);
  }
  return reward;
}

/** Takes out what can't be had any more and tells the names. */
export function takeOutMissing(cart: OpenCart, counter: Counter): string[] {
  const { restaurant } = counter;
  const missing = cart.lines.filter(
    ({ dish }) => !canBeHad(availability(findDishOf(restaurant, dish)!, restaurant, counter)),
  );
  cart.lines = cart.lines.filter((line) => !missing.includes(line));
  return [...new Set(missing.map(({ dish }) => findDishOf(restaurant, dish)!.name))];
}
