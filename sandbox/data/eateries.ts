import { hash } from '../random';
import { kitchens } from './kitchens';
import { coversOf, coverPicture, dishPicture } from './pictures';
import type { Locality } from './places';
import { restaurantOfEatery, restaurants, type Restaurant } from './restaurants';
import { readAbout, readLines } from './textFiles';

/** Where people eat: a restaurant that one can order from, or any other place in town. */
export interface Eatery {
  /** Never that of the merchant: `restaurant` has it. */
  id: number;
  name: string;
  kitchen: string;
  cuisines: readonly string[];
  locality: Locality;
  spend: number;
  lat: number;
  lon: number;
  /** 0 to 1 */
  appeal: number;
  picture: string;
  /** What the map service calls it. The platform doesn't know it until somebody names it. */
  placeId: string | null;
  /** Null where nobody can order. */
  restaurant: Restaurant | null;
}

const FIRST_ID = 9001;

/** Quarters with restaurants. */
export const quarters: readonly Locality[] = [
  ...new Set(restaurants.map(({ locality }) => locality)),
];

const onMap: readonly Eatery[] = readLines('places')
  .map(readAbout)
  .flatMap(({ kitchens: [key], text }) => text.split('; ').map((name) => ({ key, name })))
  .map(({ key, name }, index) => {
    const kitchen = kitchens.find((one) => one.key === key)!;
    const locality = quarters[hash(name) % quarters.length]!;
    const pictures = [...coversOf(kitchen), ...kitchen.dishes.slice(0, 3).map(dishPicture)];
    return {
      id: FIRST_ID + index,
      name,
      kitchen: kitchen.key,
      cuisines: kitchen.cuisines,
      locality,
      spend: kitchen.spend[0],
      lat: locality.lat + ((hash(name) % 90) - 45) / 9000,
      lon: locality.lon + ((hash(name) % 70) - 35) / 7000,
      appeal: (hash(name) % 100) / 100,
      picture: pictures[hash(name) % pictures.length]!,
      // They hold dashes and underscores, as the real ones do.
      placeId: `ChIJ${hash(name).toString(36)}-_${index}`,
      restaurant: null,
    };
  });

export const asEatery = (restaurant: Restaurant): Eatery => ({
  id: restaurant.eateryId,
  name: restaurant.name,
  kitchen: restaurant.kitchen.key,
  cuisines: restaurant.kitchen.cuisines,
  locality: restaurant.locality,
  spend: restaurant.spend,
  lat: restaurant.lat,
  lon: restaurant.lon,
  appeal: restaurant.appeal,
  picture: coverPicture(restaurant),
  placeId: null,
  restaurant,
});

export const addressOf = ({ restaurant, locality }: Eatery): string =>
  restaurant?.address ?? `${locality.streets[0]}, ${locality.name}, ${locality.city}`;

export function findEatery(id: number): Eatery | undefined {
  const restaurant = restaurantOfEatery(id);
  return restaurant ? asEatery(restaurant) : onMap[id - FIRST_ID];
}

export const eateryAt = (placeId: string): Eatery | undefined =>
  onMap.find((one) => one.placeId === placeId);

export const mapEateries = onMap;
