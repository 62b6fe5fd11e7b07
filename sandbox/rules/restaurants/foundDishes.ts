import type { Restaurant } from '../../data/restaurants';
import type { MenuDish } from '../../records/carts';
import { dishesOf } from '../cart/dishes';
import { beginsIn } from '../textMatch';

/** What of a restaurant's menu a text in lower case means. */
export const foundDishes = (restaurant: Restaurant, wanted: string): MenuDish[] =>
  dishesOf(restaurant).filter(({ name }) => beginsIn(name, wanted));
