/*
 * Lays a restaurant's dishes out as printed menus and draws their pages as SVG. printedMenus does
 * the paging for both picturedMenus, which lists the links, and drawMenuPage, which draws one
 * page. The menu and page numbers in a link are indexes into that result, so both sides agree only
 * while they share it and the dishes stay the same.
 */
import type { PicturedMenu } from '@/restaurant/types';

import { findRestaurant, type Restaurant } from '../data/restaurants';
import type { Sent } from '../sent';
import { categoriesOf, type MenuCategory } from './dishes';
import { escape } from './mapNames';

/**
 * Tied to the sizes below: the last of 22 lines stands at 130 + 21 * 36 = 886, within the height
 * of 960.
 */
const LINES = 22;
const [WIDTH, HEIGHT, LINE] = [720, 960, 36];
const DRINKS = /chai|coffee|drinks|juices|shakes|lassi|coolers|sherbets|brews/i;

/** A dish with its price, or the heading of those that follow. */
type Line = readonly [text: string, price?: number];

const linesOf = ({ name, parts }: MenuCategory): Line[] => [
  [name],
  ...parts.flatMap(({ dishes }) => dishes.map((dish) => [dish.name, dish.price] as const)),
];

/** The menus that lie on a restaurant's tables, by their pages. Not every one has a card for its drinks. */
function printedMenus(restaurant: Restaurant): [name: string, pages: Line[][]][] {
  const all = categoriesOf(restaurant);
  const drinks = all.filter(({ name }) => DRINKS.test(name));
  // Whatever isn't a drink is food, so each category lands in exactly one of the two menus.
  const food = all.filter((category) => !drinks.includes(category));
  // An empty menu is dropped before the numbering: where there are only drinks, they are menu 0.
  return [['food menu', food] as const, ['drinks', drinks] as const]
    .filter(([, categories]) => categories.length > 0)
    .map(([name, categories]) => {
      const lines = categories.flatMap(linesOf);
      // 45 lines make three pages of 22, 22 and 1. Headings count as lines too.
      const count = Math.ceil(lines.length / LINES);
      return [
        name,
        Array.from({ length: count }, (_, page) => lines.slice(page * LINES, (page + 1) * LINES)),
      ];
    });
}

/** Nobody has taken pictures of the menus of every fourth restaurant. */
export const picturedMenus = (restaurant: Restaurant): Sent<PicturedMenu>[] =>
  restaurant.id % 4 === 0
    ? []
    : printedMenus(restaurant).map(([name, pages], menu) => ({
        id: restaurant.id * 10 + menu,
        name,
        images: pages.map((_, page) => ({
          link: `/pages/menus/${restaurant.id}-${menu}-${page}.svg`,
        })),
      }));

function drawLine([text, price]: Line, index: number): string {
  const y = 130 + index * LINE;
  // Compared with undefined because a dish priced 0 must still be drawn as a dish, not as a
  // heading.
  if (price === undefined) {
    return `<text x="48" y="${y}" font-size="22" font-weight="700" fill="#7A3E1D">${escape(text)}</text>`;
  }
  return `<text x="48" y="${y}" font-size="19">${escape(text)}</text><text x="${WIDTH - 48}" y="${y}" font-size="19" text-anchor="end">${price}</text>`;
}

/** A page as it was printed; undefined when there is none. */
export function drawMenuPage(restaurantId: number, menu: number, page: number): string | undefined {
  const restaurant = findRestaurant(restaurantId);
  // A menu or page number out of range ends in undefined here, just like a missing restaurant, and
  // the caller gets that instead of a page.
  const lines = restaurant && printedMenus(restaurant)[menu]?.[1][page];
  return (
    lines &&
    `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${HEIGHT}" viewBox="0 0 ${WIDTH} ${HEIGHT}" font-family="Poppins,system-ui,sans-serif" fill="#2B2118"><rect width="100%" height="100%" fill="#FBF4E6"/><text x="${WIDTH / 2}" y="70" font-size="30" font-weight="700" text-anchor="middle">${escape(restaurant.name)}</text><path d="M48 92H${WIDTH - 48}" stroke="#7A3E1D" stroke-width="2"/>${lines.map(drawLine).join('')}</svg>`
  );
}
