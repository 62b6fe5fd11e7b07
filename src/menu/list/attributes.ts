import type { MenuCategory } from '../menuTypes';

export type DishEntry = MenuCategory['items'][number];
export type SubCategory = MenuCategory['sub_category'][number];

/** What a menu can be narrowed to, in the order in which the dishes are then grouped. */
const ATTRIBUTES = { Vegetarian: 'veg', 'Non-vegetarian': 'non-veg', 'Includes Egg': 'egg' };

/** The marks of dishes that labels stand for. Other labels stand for none. */
export const marksOf = (labels: readonly string[]): string[] =>
  Object.entries(ATTRIBUTES)
    .filter(([label]) => labels.includes(label))
    .map(([, mark]) => mark);

/** Dishes with any of these labels, grouped by them; without a label all of them as they are. */
export function filterItems<Dish extends { item_attribute?: string }>(
  dishes: Dish[],
  labels: readonly string[],
): Dish[] {
  if (labels.length === 0) return dishes;
  return marksOf(labels).flatMap((mark) =>
    dishes.filter(({ item_attribute: attribute }) => attribute === mark),
  );
}

/** The parts of a category in which any dish is left. */
export const filterSubCategories = (
  parts: readonly SubCategory[],
  labels: readonly string[],
): SubCategory[] =>
  parts
    .map((part) => ({ ...part, items: filterItems(part.items, labels) }))
    .filter(({ items }) => items.length > 0);
