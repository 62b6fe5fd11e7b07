import type { FoundRestaurant } from '@/compose/mentions/types';
import type { ListSearchRestaurant } from '@/lists/types';

import { addressOf, asEatery, mapEateries, type Eatery } from '../../data/eateries';
import { kilometres, roadKilometres, type Point } from '../../data/places';
import { restaurants } from '../../data/restaurants';
import type { Person } from '../../records/people';
import type { Sent } from '../../sent';
import type { World } from '../../world';
import { beginsIn } from '../textMatch';
import { trackStatus } from './visits';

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
  return [...found, ...named.filter((one) => suits(one, wanted))].sort(inOrder(wanted, here));
}

/** What only the map service knows. */
export function unknownEateries(world: World, query: string, here: Point): Eatery[] {
  const wanted = query.trim().toLowerCase();
  return mapEateries
    .filter((one) => !world.namedPlaces.has(one.id) && suits(one, wanted))
    .sort(inOrder(wanted, here));
}

/** A row for a mention, a list, or a place where somebody has been. */
type Hit = Omit<Sent<FoundRestaurant>, 'cuisines'> & Sent<ListSearchRestaurant>;

export function toHit(eatery: Eatery, here: Point, person: Person | null, isKnown = true): Hit {
  const { id } = eatery;
  return {
    id: isKnown ? id : null,
    restaurant_id: isKnown ? id : null,
    place_id: isKnown ? null : eatery.placeId,
    name: eatery.name,
    locality: eatery.locality.name,
    image_url: isKnown ? eatery.picture : '',
    status: trackStatus(person, id),
    cuisines: [...eatery.cuisines],
    merchant_id: eatery.restaurant?.id ?? null,
    chain_id: eatery.restaurant?.chainId ?? null,
    lat: eatery.lat,
    lon: eatery.lon,
    full_address: addressOf(eatery),
    cost_for_two: eatery.spend,
    distance: String(roadKilometres(eatery, here)),
  };
}
