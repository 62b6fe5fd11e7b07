import type { PicturedMenu } from '@/restaurant/types';

import { findRestaurant, type Restaurant } from '../../data/restaurants';
import type { Sent } from '../../sent';
import { categoriesOf, type MenuCategory } from '../cart/dishes';

const LINES = 20;
const DRINKS = /chai|coffee|drinks|juices|shakes|lassi|coolers|sherbets|brews/i;

/** A dish with its price, or the heading of those that follow. */
export type MenuLine = readonly [text: string, price?: number];

export interface MenuPage {
  restaurant: string;
  name: string;
  /** Its place among the menus of the restaurant. */
  menu: number;
  lines: readonly MenuLine[];
}

const linesOf = ({ name, parts }: MenuCategory): MenuLine[] => [
  [name],
  ...parts.flatMap(({ dishes }) => dishes.map((dish) => [dish.name, dish.price] as const)),
];

const isHeading = (line: MenuLine | undefined): boolean => line?.length === 1;

function pagesOf(lines: readonly MenuLine[]): MenuLine[][] {
  const pages: MenuLine[][] = [];
  for (let next = 0; next < lines.length; next += pages.at(-1)!.length) {
    const page = lines.slice(next, next + LINES);
    // A heading goes over to its dishes.
    if (isHeading(page.at(-1))) page.pop();
    pages.push(page);
  }
  return pages;
}

/** The menus that lie on a restaurant's tables, by their pages. Not every one has a card for its drinks. */
function printedMenus(restaurant: Restaurant): [name: string, pages: MenuLine[][]][] {
  const all = categoriesOf(restaurant);
  const drinks = all.filter(({ name }) => DRINKS.test(name));
  const food = all.filter((category) => !drinks.includes(category));
  return [['food menu', food] as const, ['drinks', drinks] as const]
    .filter(([, categories]) => categories.length > 0)
    .map(([name, categories]) => [name, pagesOf(categories.flatMap(linesOf))]);
}

/** Nobody has taken pictures of the menus of every fourth restaurant. */
export const picturedMenus = (restaurant: Restaurant): Sent<PicturedMenu>[] =>
  restaurant.id % 4 === 0
    ? []
    : printedMenus(restaurant).map(([name, pages], menu) => ({
        id: restaurant.id * 10 + menu,
        name,
        images: pages.map((_, page) => ({
          link: `/pictures/menus/${restaurant.id}-${menu}-${page}.webp`,
        })),
      }));

/** A page by the name of its picture; undefined when there is none. */
export function menuPageOf(file: string): MenuPage | undefined {
  const [id = NaN, menu = NaN, page = NaN] = file.split('-').map(Number);
  const restaurant = findRestaurant(id);
  if (!restaurant) return undefined;
  const [name, pages] = printedMenus(restaurant)[menu] ?? [];
  const lines = pages?.[page];
  return name && lines ? { restaurant: restaurant.name, name, menu, lines } : undefined;
}
