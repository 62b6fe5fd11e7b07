/*
 * Flattens a list draft into analytics events: ids and names become joined strings, restaurants
 * and dishes become counts. Neither function waits for its event, so a caller goes on at once.
 */
import { combinedEvents } from '@/core/analytics/combinedEvents';
import type { ListDraft } from '@/core/store/socialTypes';
import { getRestaurantIdsAndRestaurantNames } from '@/core/text/mentions';

import { toSearchRow } from '../draftRules';
import type { ListPostBody } from '../types';

/** Tells how the making of a list goes on; `settings` are those that are about to be sent. */
export function listEventUtility(
  event: 'list_restaurants_confirmed' | 'list_settings_added',
  draft: ListDraft,
  settings?: ListPostBody,
): void {
  const { restaurants } = draft;
  // Without `settings` the spread adds nothing, so the event then has four fields. A point that
  // isn't known leaves Post_location as just the comma and space.
  void combinedEvents(event, {
    Post_title: draft.body,
    Merchant_names: restaurants.map((one) => toSearchRow(one).name).join(','),
    Merchant_IDs: restaurants.map(({ key }) => key).join(','),
    Merchant_count: restaurants.length,
    ...(settings && {
      List_description: settings.description,
      Post_privacy: settings.is_public ? 'Public' : 'Private',
      Post_tags: settings.tag_names.join(','),
      Post_location: `${settings.lat ?? ''}, ${settings.lon ?? ''}`,
    }),
  });
}

export function reportSelection({ body, restaurants }: ListDraft): void {
  const merchants = restaurants.map((one) => ({ id: one.key, name: toSearchRow(one).name }));
  const { ids, names } = getRestaurantIdsAndRestaurantNames({ merchants });
  // Only an array of items counts. Entries with two items, with none and with one give an
  // Items_count of 3.
  const dishes = restaurants.flatMap(({ entry: { items } }) => (Array.isArray(items) ? items : []));
  void combinedEvents('list_items_updated', {
    Post_title: body,
    Merchant_ID: ids,
    Chain_ID: '',
    Merchant_name: names,
    Items_count: dishes.length,
  });
}
