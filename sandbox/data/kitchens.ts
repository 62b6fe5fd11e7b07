/*
 * Joins four lists of kitchens and derives from them, at load, the numbering of cuisines and a
 * lookup of dishes by name.
 */
import type { Dish, Kitchen } from './kitchen';
import { coastalAndWestern } from './kitchens-coast';
import { northernAndStreet } from './kitchens-north';
import { southernAndRice } from './kitchens-south';
import { worldAndSweet } from './kitchens-world';

export const kitchens: readonly Kitchen[] = [
  ...southernAndRice,
  ...northernAndStreet,
  ...coastalAndWestern,
  ...worldAndSweet,
];

/**
 * Each kitchen's own cuisine comes before all the secondary ones, and the Set keeps a name where
 * it first stands. Moving a kitchen can therefore renumber cuisines.
 */
export const cuisineNames: readonly string[] = [
  ...new Set([
    ...kitchens.map((kitchen) => kitchen.cuisines[0]),
    ...kitchens.flatMap((k) => k.cuisines),
  ]),
];

/**
 * When kitchens share a dish name, the last one's entry wins.
 */
const dishes = new Map(
  kitchens.flatMap((kitchen) => kitchen.dishes).map((dish) => [dish[0], dish]),
);

export function findDish(name: string): Dish {
  const dish = dishes.get(name);
  if (!dish) throw new Error(`No kitchen cooks "${name}"`);
  return dish;
}

/**
 * Counts from 1, so an unknown name gives 0.
 */
export const cuisineId = (name: string): number => cuisineNames.indexOf(name) + 1;
