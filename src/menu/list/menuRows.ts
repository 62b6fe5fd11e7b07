import type { RestaurantMenu } from '../menuTypes';
import { filterItems, filterSubCategories, type DishEntry, type SubCategory } from './attributes';

/** A category in the order of the menu. */
export type CategoryEntry = RestaurantMenu['brands'][number]['categories'][number];

export interface CategoryRow {
  type: 'category';
  item: CategoryEntry;
  expanded: boolean;
  /** What the filters leave of the category's own dishes. */
  items: DishEntry[];
  /** Those of its parts in which they leave any. */
  categories: SubCategory[];
}

/** A dish is the menu's own record, so that it is known again in the next list. */
export type MenuRow =
  | { type: 'header' }
  | { type: 'space' }
  | CategoryRow
  | ({ type: 'sub_category' } & SubCategory)
  | (DishEntry & { type?: undefined });

export interface MenuRows {
  recyclerData: MenuRow[];
  /** Where the categories begin. */
  categoriesIndexes: number[];
  /** Names for the rows: a dish can stand in several categories. */
  keys: string[];
}

/** The whole menu as one list. A closed category keeps the titles of its parts. */
export function listMenu(
  order: readonly CategoryEntry[],
  categories: RestaurantMenu['categories'],
  selectedAttr: readonly string[],
  collapsed: ReadonlySet<string>,
): MenuRows {
  const recyclerData: MenuRow[] = [];
  const keys: string[] = [];
  const categoriesIndexes: number[] = [];
  const add = (key: string, row: MenuRow) => {
    recyclerData.push(row);
    keys.push(key);
  };
  const addDishes = (within: string, dishes: readonly DishEntry[]) =>
    dishes.forEach((dish) => add(`${within} ${dish.pos_item_id}`, dish));

  add('header', { type: 'header' });
  add('space', { type: 'space' });
  for (const entry of order) {
    const { pos_category_id: id } = entry;
    const category = categories[id];
    const items = filterItems(category?.items ?? [], selectedAttr);
    const parts = filterSubCategories(category?.sub_category ?? [], selectedAttr);
    if (items.length + parts.length === 0) continue;

    const expanded = !collapsed.has(id);
    categoriesIndexes.push(recyclerData.length);
    add(`category ${id}`, { type: 'category', item: entry, expanded, items, categories: parts });
    if (expanded) addDishes(id, items);
    parts.forEach((part, place) => {
      const within = `${id}/${place}`;
      add(`part ${within}`, { ...part, type: 'sub_category' });
      if (expanded) addDishes(within, part.items);
    });
    add(`space ${id}`, { type: 'space' });
  }
  return { recyclerData, categoriesIndexes, keys };
}
