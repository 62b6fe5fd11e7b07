import type { MenuItem } from '@/cart/itemTypes';

import { filterItems } from '../list/attributes';

/** The dishes with this text in their names, in the order of the menu's numbers. */
export function findDishes(
  dishes: Readonly<Record<string, MenuItem>> = {},
  labels: readonly string[],
  text: string,
): MenuItem[] {
  const wanted = text.toLowerCase();
  const inOrder = Object.entries(dishes)
    .sort(([a], [b]) => a.localeCompare(b, 'en', { numeric: true }))
    .map(([, dish]) => dish);
  return filterItems(inOrder, labels).filter(({ name }) => name.toLowerCase().includes(wanted));
}
