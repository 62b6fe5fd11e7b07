/*
 * Finds eateries whose name or cuisine matches a query and shapes them as search hits.
 * world.namedPlaces splits the map's eateries between the two searches, so naming a place moves it
 * from the unknown to the known ones. The isKnown flag given to toHit has to agree with the search
 * that an eatery came from.
 */
import type { FoundRestaurant } from '@/compose/mentions/types';

import { asEatery, mapEateries, type Eatery } from '../data/eateries';
import { kilometres, type Point } from '../data/places';
import { restaurants } from '../data/restaurants';
import type { Person } from '../records';
import type { Sent } from '../sent';
import type { World } from '../world';
import { beginsIn } from './textMatch';

/**
 * Expects a wanted text that is already trimmed and in lower case, as both searches prepare it.
 */
const suits = ({ name, cuisines }: Pick<Eatery, 'name' | 'cuisines'>, wanted: string): boolean =>
  beginsIn(name, wanted) || cuisines.some((cuisine) => beginsIn(cuisine, wanted));

/** Names before cuisines, then what is near. */
const inOrder =
  (wanted: string, here: Point) =>
  (a: Eatery, b: Eatery): number =>
    Number(beginsIn(b.name, wanted)) - Number(beginsIn(a.name, wanted)) ||
    kilometres(a, here) - kilometres(b, here);

/** What the platform knows: its restaurants, and places that somebody has named. */
export function knownEateries(world: World, query: string, here: Point): Eatery[] {
  const wanted = query.trim().toLowerCase();
  const named = mapEateries.filter(({ id }) => world.namedPlaces.has(id));
  const found = restaurants
    .filter(({ name, kitchen: { cuisines } }) => suits({ name, cuisines }, wanted))
    .map(asEatery);
  // The sort works in place, but on a new array, so the shared lists keep their order.
  return [...found, ...named.filter((one) => suits(one, wanted))].sort(inOrder(wanted, here));
}

/** What only the map service knows. */
export function unknownEateries(world: World, query: string, here: Point): Eatery[] {
  const wanted = query.trim().toLowerCase();
  return mapEateries
    .filter((one) => !world.namedPlaces.has(one.id) && suits(one, wanted))
    .sort(inOrder(wanted, here));
}

export function toHit(
  eatery: Eatery,
  here: Point,
  person: Person | null,
  isKnown = true,
): Sent<FoundRestaurant> {
  const { id } = eatery;
  // Having been there wins over the wishlist when an id is in both.
  const status = person?.beenTo.includes(id)
    ? 'been_to'
    : person?.wishlist.includes(id)
      ? 'wishlist'
      : null;
  // A hit carries either its id or its placeId, never both. The distance is the computed
  // kilometres times 1.3 with one decimal: 2 km becomes 26 / 10, sent as "2.6".
  return {
    id: isKnown ? id : null,
    restaurant_id: isKnown ? id : null,
    place_id: isKnown ? null : eatery.placeId,
    name: eatery.name,
    locality: eatery.locality.name,
    image_url: isKnown ? eatery.picture : '',
    status,
    cuisines: eatery.cuisines.join(', '),
    distance: String(Math.round(kilometres(eatery, here) * 13) / 10),
  };
}
