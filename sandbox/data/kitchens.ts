import type { Kitchen } from './kitchen';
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

export const cuisineNames: readonly string[] = [
  ...new Set([
    ...kitchens.map((kitchen) => kitchen.cuisines[0]),
    ...kitchens.flatMap((k) => k.cuisines),
  ]),
];

export const cuisineId = (name: string): number => cuisineNames.indexOf(name) + 1;
