/*
 * Resolves the places that the app sends with a list to eateries, and later dresses the stored
 * result for a viewer. On the way in, each entry goes through the lookup for its kind, and its
 * dishes are kept under the eatery's id; the keys of that map then become the list's restaurants.
 * On the way out the same ids fetch notes and dishes again, so eatery ids tie both directions
 * together.
 */
import { anyRecord, listOf } from '@/core/net/records';
import {
  readListDish,
  readMentionsData,
  readWholeMentions,
  type ListDish,
  type MentionsData,
} from '@/core/text/mentions';

import type { Eatery } from '../../data/eateries';
import { findRestaurant } from '../../data/restaurants';
import { Refusal } from '../../http/refusal';
import type { Person } from '../../records/people';
import type { ListDetails, Post } from '../../records/posts';
import type { Sent } from '../../sent';
import type { World } from '../../world';
import { toMentioned } from '../restaurants/eateries';
import { knownEatery, namePlace } from '../restaurants/namedPlaces';

/** The kinds of restaurants that the app puts in a list, and how each is found by its key. */
const KINDS: Record<string, (world: World, key: string, entry: unknown) => Eatery | undefined> = {
  // A key that starts with temp_ is not looked up itself: the place comes from the entry's
  // place_id.
  Restaurant: (world, key, entry) =>
    key.startsWith('temp_')
      ? namePlace(world, anyRecord(entry)?.place_id)
      : knownEatery(world, key),
  Merchant: (world, key) => knownEatery(world, findRestaurant(Number(key))?.eateryId),
  'Google Place': namePlace,
};

/**
 * The nulls come first, so that the spread replaces just the fields that the dish has.
 */
const toDish = (dish: ListDish): Sent<ListDish> => ({
  item_name: null,
  name: null,
  item_configured_for: null,
  type: null,
  ...dish,
});

/**
 * Either mark is enough. Items and custom items are stored as one array, and this is what splits
 * them again for the viewer.
 */
const isCustom = (dish: Pick<Sent<ListDish>, 'item_configured_for' | 'type'>): boolean =>
  dish.item_configured_for === 'custom_items' || dish.type === 'RestaurantItem';

/** What a list holds once the app has saved it. Everything ends up as a restaurant of the platform. */
export function gather(
  world: World,
  form: { description?: string; list_mentions?: unknown },
  before?: Post,
): { restaurants: readonly number[]; list: ListDetails } {
  // A saved list lends what the form leaves out. Notes are carried over on both paths below.
  const list = before?.list ?? { description: '', notes: new Map(), dishes: new Map(), tags: null };
  const description = form.description ?? list.description;
  if (form.list_mentions === undefined) {
    return { restaurants: before?.restaurants ?? [], list: { ...list, description } };
  }
  const mentions = readWholeMentions(form.list_mentions);
  if (!mentions) throw new Refusal(422, 'list_mentions holds no restaurants.');
  const dishes: ListDetails['dishes'] = new Map();
  for (const [kind, find] of Object.entries(KINDS)) {
    for (const [key, entry] of Object.entries(mentions[kind] ?? {})) {
      const eatery = find(world, key, entry);
      if (!eatery) throw new Refusal(422, `We know no ${kind} "${key}".`);
      const { items, custom_items: custom } = anyRecord(entry) ?? {};
      const picked = [items, custom].flatMap((sent) => listOf(readListDish)(sent) ?? []);
      // Two keys can lead to one eatery, such as a Restaurant and a Merchant; their dishes are
      // joined, not replaced. An entry without dishes still sets an empty array, for the key alone
      // puts the place in the list.
      dishes.set(eatery.id, [...(dishes.get(eatery.id) ?? []), ...picked.map(toDish)]);
    }
  }
  const tags = readMentionsData(mentions)?.Tag ?? null;
  return { restaurants: [...dishes.keys()], list: { ...list, description, dishes, tags } };
}

export function mentionsOfList(
  restaurants: readonly number[],
  { notes, dishes, tags }: ListDetails,
  viewer: Person | null,
): Sent<MentionsData> {
  const entries = restaurants.flatMap((id) => {
    const named = toMentioned(id, viewer);
    const picked = dishes.get(id) ?? [];
    return named
      ? {
          ...named,
          restaurant_notes: notes.get(id) ?? null,
          items: picked.filter((dish) => !isCustom(dish)),
          custom_items: picked.filter(isCustom),
        }
      : [];
  });
  // When no restaurant could be resolved, this is null and not an empty object.
  return {
    Restaurant: entries.length ? Object.fromEntries(entries.map((one) => [one.id, one])) : null,
    Tag: tags,
  };
}
