import { hash } from '../random';
import { kitchens } from './kitchens';
import { coverPicture, tablePicture } from './pictures';
import type { Locality } from './places';
import { outletsOf, restaurantOfEatery, restaurants, type Restaurant } from './restaurants';
import { readAbout, readLines } from './textFiles';

/** Where people eat: a restaurant that one can order from, or any other place in town. */
export interface Eatery {
  /** Never that of the merchant: `restaurant` has it. */
  id: number;
  name: string;
  kitchen: string;
  /** Empty where the platform doesn't know them. */
  cuisines: readonly string[];
  locality: Locality;
  /** Null where the platform doesn't know it. */
  spend: number | null;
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
/** A chain has the number of its first outlet in town, and this. */
const CHAIN = 10_000;

/** What the platform lacks of a place follows from its number, divided by eleven. It knows what merchants cook. */
const leaves = (id: number, ...rests: readonly number[]): boolean => rests.includes(id % 11);

/** What was missing has been added by people, and the moderators agreed. */
export const isCompleted = ({ id }: Eatery): boolean => leaves(id, 9);

/** Nobody has told the platform more than its name. */
export const isBare = ({ id, restaurant }: Eatery): boolean => !restaurant && leaves(id, 10);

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
    const id = FIRST_ID + index;
    return {
      id,
      name,
      kitchen: kitchen.key,
      cuisines: leaves(id, 8, 9, 10) ? [] : kitchen.cuisines,
      spend: leaves(id, 7, 9, 10) ? null : kitchen.spend[0],
      locality,
      lat: locality.lat + ((hash(name) % 90) - 45) / 9000,
      lon: locality.lon + ((hash(name) % 70) - 35) / 7000,
      appeal: (hash(name) % 100) / 100,
      picture: tablePicture(kitchen, id, name),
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
  spend: leaves(restaurant.eateryId, 7, 9) ? null : restaurant.spend,
  locality: restaurant.locality,
  lat: restaurant.lat,
  lon: restaurant.lon,
  appeal: restaurant.appeal,
  picture: coverPicture(restaurant),
  placeId: null,
  restaurant,
});

export const addressOf = ({ restaurant, locality }: Eatery): string =>
  restaurant?.address ?? `${locality.streets[0]}, ${locality.name}, ${locality.city}`;

const ALL_OUTLETS = 'All outlets';
export const isChain = ({ locality }: Eatery): boolean => locality.name === ALL_OUTLETS;

/** All outlets of a chain in its town as one place, which posts and lists can name, too. */
export function chainOf(restaurant: Restaurant): Eatery | undefined {
  const first = outletsOf(restaurant)[0]!;
  if (first.chainId === null) return undefined;
  const locality = { ...first.locality, name: ALL_OUTLETS };
  const id = first.eateryId + CHAIN;
  return { ...asEatery(first), id, locality, picture: coverPicture(first, id) };
}

export function findEatery(id: number): Eatery | undefined {
  const restaurant = restaurantOfEatery(id);
  if (restaurant) return asEatery(restaurant);
  const outlet = restaurantOfEatery(id - CHAIN);
  const chain = outlet && chainOf(outlet);
  return chain?.id === id ? chain : onMap[id - FIRST_ID];
}

export const eateryAt = (placeId: string): Eatery | undefined =>
  onMap.find((one) => one.placeId === placeId);

export const mapEateries = onMap;
