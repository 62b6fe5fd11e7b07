import type { ExploreMapMarker } from '@/explore/map/types';

import { findEatery, isChain, type Eatery } from '../../data/eateries';
import { cuisineId } from '../../data/kitchens';
import { kilometres, type Point } from '../../data/places';
import { isOn, list, text, type Query } from '../../http/query';
import { Refusal } from '../../http/refusal';
import { hash } from '../../random';
import type { Person } from '../../records/people';
import type { Sent } from '../../sent';
import type { World } from '../../world';
import { scoreFor } from '../social/opinions';

/** Where friends have been, or want to go. */
export interface FriendsPlace {
  eatery: Eatery;
  friends: Person[];
  /** What those who have been there give it on average; 0 while none of them tells. */
  score: number;
}

/** Further away nobody looks for something to eat. */
const AROUND_KM = 25;

function average(scores: readonly number[]): number {
  return scores.length > 0 ? scores.reduce((sum, one) => sum + one, 0) / scores.length : 0;
}

function placesOf(friends: readonly Person[], status: string): FriendsPlace[] {
  const byId = new Map<number, Person[]>();
  for (const friend of friends) {
    const ids =
      status === 'wishlist' ? friend.wishlist : friend.beenTo.map(({ eateryId }) => eateryId);
    for (const id of ids) byId.set(id, [...(byId.get(id) ?? []), friend]);
  }
  return [...byId].flatMap(([id, known]) => {
    const eatery = findEatery(id);
    if (!eatery || isChain(eatery)) return [];
    const score = average(known.flatMap((friend) => scoreFor(friend, id) ?? []));
    return [{ eatery, friends: known, score }];
  });
}

function suits({ eatery }: FriendsPlace, query: Query): boolean {
  const cuisines = list(query, 'cuisines').map(Number);
  return (
    (cuisines.length === 0 || eatery.cuisines.some((name) => cuisines.includes(cuisineId(name)))) &&
    (!isOn(query, 'pure_veg') || eatery.restaurant?.veg === true) &&
    (!isOn(query, 'on_app') || eatery.restaurant !== null)
  );
}

/** What the filters leave of friends' places around a point. With nothing at all it refuses, and says why. */
export function findPlaces(
  friends: readonly Person[],
  query: Query,
  centre: Point,
): FriendsPlace[] {
  const refuse = (error: string, error_code: string) =>
    new Refusal(422, error, { error, error_code });
  if (friends.length === 0) {
    throw refuse('Pin friends to see where they eat', 'no_pinned_friends');
  }
  const isWishlist = text(query, 'status') === 'wishlist';
  const near = placesOf(friends, text(query, 'status')).filter(
    ({ eatery }) => kilometres(eatery, centre) < AROUND_KM,
  );
  if (near.length === 0) {
    throw refuse(
      isWishlist ? 'Your friends want to go nowhere here' : 'Your friends haven’t been here yet',
      'no_tracked_restaurants_in_location',
    );
  }
  const found = near.filter((place) => suits(place, query));
  if (found.length === 0) {
    throw refuse('Your friends know no such place', 'no_restaurants_for_filters');
  }
  return found;
}

/** A piece of the map by its edges. */
export interface MapView {
  top: number;
  bottom: number;
  left: number;
  right: number;
}

const isIn = ({ lat, lon }: Point, { top, bottom, left, right }: MapView): boolean =>
  lat <= top && lat >= bottom && lon >= left && lon <= right;

/** The map from left to right is so many cells wide; each shows a few places, or how many there are. */
const CELLS = 4;
/** Most that stand side by side. */
const APART = 2;
/** So near, in degrees, every place stands for itself. */
const STREETS = 0.012;
/** Ids of clusters lie above those of places. */
const CLUSTERS = 1_000_000;

const colourOf = (score: number): string =>
  score > 7.5 ? '#19A427' : score > 3.5 ? '#F9A119' : score > 0 ? '#CB4E4E' : '#1B1B1B';

/** The first few of a group. */
export const toFaces = (friends: readonly Person[]) =>
  friends.slice(0, 3).map(({ id, displayName, imageUrl }) => ({
    id,
    display_name: displayName,
    image_url: imageUrl,
  }));

const toMarker = (
  { eatery, friends, score }: FriendsPlace,
  highlight: boolean,
): Sent<ExploreMapMarker> => ({
  id: eatery.id,
  lat: eatery.lat,
  lon: eatery.lon,
  is_cluster: false,
  restaurant_count: 1,
  highlight,
  color_code: colourOf(score),
  name: eatery.name,
  friends: toFaces(friends),
  total_friends: friends.length,
});

/**
 * What stands on a piece of the map. Cells have their places on the earth, not on the screen: a cluster
 * stays the same while the map is only moved.
 */
export function toMarkers(
  places: readonly FriendsPlace[],
  view: MapView,
): Sent<ExploreMapMarker>[] {
  const width = view.right - view.left;
  const cell = 2 ** Math.round(Math.log2(width / CELLS));
  const cells = new Map<string, FriendsPlace[]>();
  for (const place of places) {
    const [row, column] = [place.eatery.lat, place.eatery.lon].map((at) => Math.floor(at / cell));
    const key = `${row} ${column}`;
    cells.set(key, [...(cells.get(key) ?? []), place]);
  }
  return [...cells].flatMap(([key, inCell]) => {
    const [row = 0, column = 0] = key.split(' ').map(Number);
    const [best, ...others] = inCell.toSorted(
      (a, b) => b.friends.length - a.friends.length || b.score - a.score,
    );
    const middle = {
      lat: average(others.map(({ eatery }) => eatery.lat)),
      lon: average(others.map(({ eatery }) => eatery.lon)),
    };
    // Names need room beside them.
    const standsOut =
      (row + column) % 2 === 0 &&
      best!.friends.length > 1 &&
      Math.abs(best!.eatery.lat - middle.lat) > cell / 4;
    const rest = standsOut ? others : inCell;
    const markers = standsOut ? [toMarker(best!, true)] : [];
    if (rest.length <= APART || width < STREETS) {
      markers.push(...rest.map((place) => toMarker(place, false)));
    } else {
      markers.push({
        ...toMarker(best!, false),
        ...middle,
        id: CLUSTERS + (hash(`${cell} ${key}`) % 1e9),
        is_cluster: true,
        restaurant_count: rest.length,
      });
    }
    return markers.filter((marker) => isIn(marker, view));
  });
}

/** Whom somebody has pinned to their map. */
export const pinnedBy = (world: World, { pinned }: Person): Person[] =>
  pinned.flatMap((id) => world.personWithId(id) ?? []);
