import { cuisineId, cuisineNames, kitchens } from '../data/kitchens';
import { picture } from '../data/pictures';
import type { Cuisine } from '../types/listings';

/** Each with a dish of the kitchen that knows it best. */
export const cuisineList: readonly Cuisine[] = cuisineNames.map((name) => {
  const kitchen =
    kitchens.find(({ cuisines }) => cuisines[0] === name) ??
    kitchens.find(({ cuisines }) => cuisines.includes(name))!;
  const dish = kitchen.dishes[kitchen.cuisines.indexOf(name)]!;
  return { id: cuisineId(name), name, image: picture('dishes', dish[0]) };
});
