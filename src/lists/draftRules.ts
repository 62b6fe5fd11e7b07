import type { PlaceDetails } from '@/compose/mentions/types';
import type { DraftRestaurant, FeedPost, ListDraft } from '@/core/store/socialTypes';
import type { Id } from '@/core/store/types';

import { readListSearchRestaurant, type ListPostBody, type ListSearchRestaurant } from './types';

/** What a list is while it is made or edited. Each function answers with a changed copy. */

/** The backend drops a blank tag; some of its versions want one where there is none. */
const tagsToSend = (tags: readonly string[]): string[] => {
  const named = tags.filter((tag) => tag.trim());
  return named.length > 0 ? named : [''];
};

export function newDraft(name: string): ListDraft {
  const content = { body: name.trim(), description: '', is_public: false, restaurants: [] };
  return { ...content, begunWith: content, tag_names: tagsToSend([]), otherMentions: {} };
}

export function draftOfList(list: FeedPost): ListDraft {
  const { Restaurant = {}, ...otherMentions } = list.list_mentions ?? {};
  const restaurants = Object.entries(Restaurant).map(([key, sent]): DraftRestaurant => {
    const entry = sent as DraftRestaurant['entry'];
    return { key, entry, ...(entry.place_id ? { placeId: String(entry.place_id) } : {}) };
  });
  const { slug, body, description = '', is_public = false, lat, lon } = list;
  const content = { body, description, is_public, restaurants };
  const tag_names = tagsToSend(list.tag_names);
  return { ...content, begunWith: content, slug, lat, lon, tag_names, otherMentions };
}

/** A restaurant by its own id, a place of the map service by that, or something that has both. */
export interface RestaurantRef {
  restaurant_id?: Id;
  place_id?: string;
}

const TEMPORARY = 'temp_';
const isWaiting = ({ key }: DraftRestaurant): boolean => key.startsWith(TEMPORARY);

/** The restaurant as a draft has it. A place and the restaurant that it has become are one. */
export const findRestaurant = (
  restaurants: readonly DraftRestaurant[],
  { restaurant_id: id, place_id: placeId }: RestaurantRef,
): DraftRestaurant | undefined =>
  restaurants.find((one) =>
    id !== undefined && !isWaiting(one)
      ? one.key === String(id)
      : placeId !== undefined && one.placeId === placeId,
  );

/** As the search has it, to be drawn or picked anew. */
export const toSearchRow = (one: DraftRestaurant): ListSearchRestaurant => ({
  ...readListSearchRestaurant({ ...one.entry, name: one.entry.name ?? '' })!,
  restaurant_id: isWaiting(one) ? undefined : one.key,
  place_id: one.placeId,
});

/**
 * Puts it at the end. A place waits there under a key of its own until `withFoundPlace`. One that was
 * in the list before comes back with its notes and dishes.
 */
export function withRestaurant(draft: ListDraft, row: ListSearchRestaurant): ListDraft {
  const { restaurant_id: id, place_id: placeId, ...shown } = row;
  if (findRestaurant(draft.restaurants, row) || (id === undefined && placeId === undefined)) {
    return draft;
  }
  const earlier = findRestaurant(draft.begunWith.restaurants, row);
  if (earlier) return { ...draft, restaurants: [...draft.restaurants, earlier] };
  const entry = {
    ...shown,
    type: 'Restaurant',
    items: [],
    custom_items: [],
    ...(id === undefined ? { place_id: placeId } : { id, restaurant_id: id }),
  };
  const key = id === undefined ? TEMPORARY + placeId : String(id);
  const added = { key, entry, ...(placeId === undefined ? {} : { placeId }) };
  return { ...draft, restaurants: [...draft.restaurants, added] };
}

/** The key is that of `findRestaurant`; of a saved list's restaurant its id as a text. */
export const withoutRestaurant = (draft: ListDraft, key: string): ListDraft => ({
  ...draft,
  restaurants: draft.restaurants.filter((one) => one.key !== key),
});

/**
 * The restaurant that a place has become, or null when there is none: then the place leaves. One that
 * was taken out while it was looked up stays out.
 */
export function withFoundPlace(
  draft: ListDraft,
  placeId: string,
  found: PlaceDetails | null,
): ListDraft {
  const temp_key = TEMPORARY + placeId;
  if (!draft.restaurants.some(({ key }) => key === temp_key)) return draft;
  const isKnown =
    found && findRestaurant(draft.restaurants, { restaurant_id: found.restaurant_id });
  return {
    ...draft,
    restaurants: draft.restaurants.flatMap((one) => {
      if (one.key !== temp_key) return one;
      if (!found || isKnown) return [];
      const { restaurant_id: id, merchant_id, chain_id } = found;
      const entry = { ...one.entry, id, restaurant_id: id, merchant_id, chain_id, temp_key };
      return { ...one, key: String(id), entry };
    }),
  };
}

/** The saved list with what was put in and taken out since the draft began. */
export function withChangesOf(saved: ListDraft, draft: ListDraft): ListDraft {
  const isIn = (all: readonly DraftRestaurant[], { key }: DraftRestaurant) =>
    all.some((one) => one.key === key);
  const { restaurants, begunWith } = draft;
  const wasIn = (one: DraftRestaurant) => isIn(begunWith.restaurants, one);
  const kept = saved.restaurants.filter((one) => isIn(restaurants, one) || !wasIn(one));
  const added = restaurants.filter((one) => !wasIn(one) && !isIn(kept, one));
  return { ...saved, restaurants: [...kept, ...added] };
}

/** The saved list with what its owner has said about it since the draft began. */
export function withSettingsOf(saved: ListDraft, draft: ListDraft): ListDraft {
  const { body, description, is_public, isVisibilityChosen, begunWith } = draft;
  return {
    ...saved,
    ...(body !== begunWith.body && { body }),
    ...(description !== begunWith.description && { description }),
    ...(isVisibilityChosen && { is_public }),
  };
}

export const hasOtherSettings = ({ begunWith, ...draft }: ListDraft): boolean =>
  (['body', 'description', 'is_public'] as const).some(
    (field) => draft[field] !== begunWith[field],
  );

/** Whether restaurants were put in or taken out since the draft began. */
export function hasOtherRestaurants({ restaurants, begunWith }: ListDraft): boolean {
  const earlier = new Set(begunWith.restaurants.map(({ key }) => key));
  return restaurants.length !== earlier.size || restaurants.some(({ key }) => !earlier.has(key));
}

/** Whether a place still waits for its restaurant: the list can't be saved before. */
export const isDraftWaiting = ({ restaurants }: ListDraft): boolean => restaurants.some(isWaiting);

/** All but the description, which only the settings of a list change. */
export const bodyOfDraft = (draft: ListDraft): ListPostBody => ({
  post_type: 'list',
  body: draft.body,
  lat: draft.lat,
  lon: draft.lon,
  tag_names: draft.tag_names,
  is_public: draft.is_public,
  list_mentions: {
    ...draft.otherMentions,
    Restaurant: Object.fromEntries(draft.restaurants.map(({ key, entry }) => [key, entry])),
  },
});
