import {
  flag,
  id,
  listOf,
  needed,
  number,
  or,
  personName,
  record,
  text,
  type Read,
} from '@/core/net/records';
import { ratedFields } from '@/restaurant/types';

/** A restaurant on the map, or several that stand too close to each other. */
export interface ExploreMapMarker extends Read<typeof readMarker> {}
const readMarker = record({
  /** Of a restaurant it is the one that its page takes. */
  id: needed(id),
  lat: needed(number),
  lon: needed(number),
  is_cluster: or(flag, false),
  restaurant_count: or(number, 0),
  /** Stands out, with its name and the friends who know it. */
  highlight: or(flag, false),
  color_code: or(text, ''),
  name: or(text, ''),
  friends: or(
    listOf(record({ id: needed(id), display_name: or(personName, ''), image_url: text })),
    [],
  ),
  total_friends: or(number, 0),
});
export const readExploreMarkers = listOf(readMarker);

export interface ExploreRestaurant extends Read<typeof readExploreRestaurant> {}
const readExploreRestaurant = record(ratedFields);
export const readExplorePage = record({
  results: needed(listOf(readExploreRestaurant)),
  has_next_page: or(flag, false),
});

/** Why there is nothing to show. An empty record stands for no reason at all. */
export interface ExploreZeroState {
  error?: string;
  /** "no_pinned_friends", "no_tracked_restaurants_in_location", or anything else. */
  error_code?: string;
}
