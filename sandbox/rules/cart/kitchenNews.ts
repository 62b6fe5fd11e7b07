import type { IndiaTime } from '../../clock';
import { clockText } from '../../clock';
import type { Restaurant } from '../../data/restaurants';
import { hash } from '../../random';
import type { KitchenNews, MenuDish } from '../../records/carts';

export const NO_NEWS: KitchenNews = { priceChange: 0, soldOut: [] };

/** The dish at its price of this moment. */
export const asOfNow = (dish: MenuDish, { priceChange }: KitchenNews): MenuDish =>
  priceChange === 0 ? dish : { ...dish, price: Math.round(dish.price * (1 + priceChange / 100)) };

/** A kitchen that wants to know a day before still takes the next lunch for tonight's order. */
const AHEAD = 15 * 60;

/** One dish in thirty has run out, of the bestsellers only the fifth and in few places. */
const hasRunOut = ({ posId, isBestseller }: MenuDish, { id }: Restaurant): boolean =>
  isBestseller ? posId % 1000 === 5 && id % 5 === 0 : hash(`out of ${posId}`) % 30 === 0;

/** Whether a dish can be had at a slot, or right away when there is none. */
export function availability(
  dish: MenuDish,
  restaurant: Restaurant,
  { news, now, slot }: { news: KitchenNews; now: IndiaTime; slot: IndiaTime | null },
) {
  const at = slot ?? now;
  const isServed = !dish.hours || (at.minutes >= dish.hours[0] && at.minutes < dish.hours[1]);
  const isInTime = !dish.isAhead || at.epoch - now.epoch >= AHEAD * 60_000;
  return {
    is_item_available: isServed && isInTime,
    is_out_of_stock: news.soldOut.includes(dish.name) || hasRunOut(dish, restaurant),
    is_pre_order: restaurant.takesPreOrder,
    order_content: dish.isAhead
      ? 'Please order a day ahead'
      : dish.hours
        ? `Served from ${clockText(dish.hours[0])} to ${clockText(dish.hours[1])}`
        : '',
  };
}

type Availability = ReturnType<typeof availability>;

export const canBeHad = ({ is_item_available, is_out_of_stock }: Availability): boolean =>
  is_item_available && !is_out_of_stock;
