import type { OrderingType } from '@/core/store/types';

import { Random } from '../random';
import type { Hours, Kitchen } from './kitchen';
import { kitchens } from './kitchens';
import { localities, type Locality } from './places';

/** Minutes after midnight; an end past 1440 lies in the next morning. */
type Shift = readonly [number, number];

export interface Restaurant {
  /** Of the merchant: what listings, menus, carts and orders call it. */
  id: number;
  /** What posts, lists and people's marks call it. */
  eateryId: number;
  name: string;
  chainId: number | null;
  kitchen: Kitchen;
  locality: Locality;
  address: string;
  lat: number;
  lon: number;
  phone: string;
  licence: string;
  spend: number;
  veg: boolean;
  /** How well people like it, 0 to 1: the recommended order. */
  appeal: number;
  prepMinutes: number;
  radiusKm: number;
  /** Shorter than the radius while riders are few. */
  reachKm: number;
  shifts: readonly Shift[];
  /** 0 is Sunday; null when open all week. */
  dayOff: number | null;
  modes: readonly OrderingType[];
  takesNow: boolean;
  takesPreOrder: boolean;
  offer: string;
  exclusive: boolean;
  isNew: boolean;
  gourmet: boolean;
}

/** Far from the merchants' numbers, so that nothing is found by the wrong one. */
const FIRST_EATERY_ID = 70_000;

const hour = (value: number) => value * 60;

const SHIFTS: Record<Hours, readonly (readonly Shift[])[]> = {
  breakfast: [
    [[hour(6.5), hour(22)]],
    [
      [hour(7), hour(12.5)],
      [hour(16), hour(21.5)],
    ],
  ],
  allDay: [[[hour(8), hour(23)]], [[hour(9), hour(22.5)]]],
  meals: [
    [
      [hour(12), hour(15.5)],
      [hour(19), hour(23)],
    ],
    [[hour(11.5), hour(23)]],
  ],
  evening: [[[hour(12), hour(23.5)]], [[hour(17), hour(23.5)]]],
  late: [[[hour(11), hour(24)]], [[hour(12), hour(25.5)]]],
};

const OFFERS = [
  '20% OFF',
  '₹100 OFF',
  '50% OFF',
  'Free delivery',
  '₹75 OFF',
  '15% OFF',
  '₹150 OFF',
  'Free delivery',
];

/** Outlets of the two chains of each kitchen. */
const OUTLETS = [4, 2] as const;

function build(
  kitchen: Kitchen,
  name: string,
  chainId: number | null,
  at: Locality,
  id: number,
): Restaurant {
  const random = new Random(`${name} ${at.city} ${id}`);
  // Outlets of a chain share these.
  const brand = new Random(name);
  const spend = Math.round(brand.between(...kitchen.spend) / 50) * 50;
  const radiusKm = Math.round(random.between(5, 11) * 2) / 2;
  const preOrderOnly = random.chance(0.05);
  const paused = !preOrderOnly && random.chance(0.03);
  const street = random.pick(at.streets);
  const modes: OrderingType[] = random.chance(0.85)
    ? ['delivery', 'take_away']
    : [random.chance(0.7) ? 'delivery' : 'take_away'];
  return {
    id,
    eateryId: FIRST_EATERY_ID + id,
    name,
    chainId,
    kitchen,
    locality: at,
    address: `${random.whole(2, 240)}, ${street}, ${at.name}, ${at.city} ${at.pincode}`,
    lat: Number((at.lat + random.between(-0.008, 0.008)).toFixed(6)),
    lon: Number((at.lon + random.between(-0.008, 0.008)).toFixed(6)),
    phone: `+91 80 4${random.whole(1000000, 9999999)}`,
    licence: `1${random.whole(1000000, 9999999)}${random.whole(100000, 999999)}`,
    spend,
    veg: kitchen.veg ?? false,
    appeal: random.next(),
    prepMinutes: random.whole(12, 28),
    radiusKm,
    reachKm: random.chance(0.08) ? 1.5 : radiusKm,
    shifts: random.pick(SHIFTS[kitchen.hours]),
    dayOff: random.chance(0.06) ? random.whole(1, 4) : null,
    modes,
    takesNow: !preOrderOnly && !paused,
    takesPreOrder: preOrderOnly || (!paused && random.chance(0.45)),
    offer: random.chance(0.5) ? random.pick(OFFERS) : '',
    exclusive: brand.chance(0.2),
    isNew: brand.chance(0.12),
    gourmet: spend >= 900 || brand.chance(0.06),
  };
}

interface Served {
  /** Places further out, which are not served yet. */
  without: readonly string[];
  namesPerKitchen: number;
  housesPerLocality: number;
}

const SERVED: Record<string, Served> = {
  Bengaluru: {
    without: ['Devanahalli', 'Nelamangala', 'Bidadi'],
    namesPerKitchen: 6,
    housesPerLocality: 3,
  },
  Mumbai: { without: ['Vasai', 'Panvel'], namesPerKitchen: 10, housesPerLocality: 7 },
};

function openCity(city: string, firstId: number): Restaurant[] {
  const { without, namesPerKitchen, housesPerLocality } = SERVED[city]!;
  const served = localities.filter((place) => place.city === city && !without.includes(place.name));
  const opened: Restaurant[] = [];
  const open = (kitchen: Kitchen, name: string, chainId: number | null, place: Locality) =>
    opened.push(build(kitchen, name, chainId, place, firstId + opened.length));

  let turn = 0;
  kitchens.forEach((kitchen, row) => {
    kitchen.names.slice(0, namesPerKitchen).forEach((name, column) => {
      const outlets = OUTLETS[column] ?? 1;
      const chainId = outlets > 1 ? 501 + row * 2 + column : null;
      for (let outlet = 0; outlet < outlets; outlet++) {
        // Steps of seven spread the outlets of a chain and the kitchens of a locality.
        open(kitchen, name, chainId, served[(turn += 7) % served.length]!);
      }
    });
  });
  served.forEach((place, row) => {
    for (let house = 0; house < housesPerLocality; house++) {
      const kitchen = kitchens[(row * housesPerLocality + house * 5) % kitchens.length]!;
      open(kitchen, `${place.name} ${kitchen.house}`, null, place);
    }
  });
  return opened;
}

export const restaurants: readonly Restaurant[] = [
  ...openCity('Bengaluru', 1001),
  ...openCity('Mumbai', 2001),
];

const byId = new Map(restaurants.map((restaurant) => [restaurant.id, restaurant]));
const byEateryId = new Map(restaurants.map((restaurant) => [restaurant.eateryId, restaurant]));

export const findRestaurant = (id: number): Restaurant | undefined => byId.get(id);
export const restaurantOfEatery = (eateryId: number): Restaurant | undefined =>
  byEateryId.get(eateryId);

export const isSameChain = (a: Restaurant, b: Restaurant): boolean =>
  a === b || (a.chainId !== null && a.chainId === b.chainId);

/** The outlets of a restaurant in its town, itself among them. */
export const outletsOf = (restaurant: Restaurant): Restaurant[] =>
  restaurants.filter(
    (one) => isSameChain(one, restaurant) && one.locality.city === restaurant.locality.city,
  );

/** Dishes are numbered within their restaurant, so that an id leads back to both. */
export const dishId = (restaurant: Restaurant, index: number): number =>
  restaurant.id * 1000 + index + 1;

/** Dearer places ask more for the same dish. */
export function priceAt({ kitchen, spend }: Restaurant, price: number): number {
  const [low, high] = kitchen.spend;
  const usual = price * (0.9 + (0.25 * (spend - low)) / (high - low));
  if (price <= 50) return price;
  return usual < 100 ? Math.round(usual / 5) * 5 : Math.round(usual / 10) * 10 - 1;
}
