import type { MediaItem } from '@/compose/useMediaUploader';
import {
  anyRecord,
  flag,
  id,
  listOf,
  needed,
  number,
  or,
  record,
  text,
  type Read,
  type Reader,
} from '@/core/net/records';
import { readFeedPost, type FeedPost } from '@/core/store/socialTypes';
import type { Id } from '@/core/store/types';
import type { WholeMentions } from '@/core/text/mentions';
import type { Verdict } from '@/ui/rating/ratings';

/** The person's lists, and how many restaurants are on their wishlist. */
export interface UserLists {
  lists: FeedPost[];
  wishlistCount: number;
}

/** One array: lists, then a last element with the count. Without that there is nothing to show. */
export const readUserLists: Reader<UserLists | undefined> = (sent) => {
  const wishlist = Array.isArray(sent) ? anyRecord(sent.at(-1)) : undefined;
  return (
    wishlist && {
      lists: listOf(readFeedPost)((sent as unknown[]).slice(0, -1))!,
      wishlistCount: number(wishlist.count) ?? 0,
    }
  );
};

/** Puts a restaurant on the wishlist, or takes it off. */
export interface WishlistUpdate {
  place_id?: string;
  entity_id: Id;
  entity_class: 'Restaurant' | 'Merchant' | 'Google Place';
  event_type: 'add' | 'remove';
}

/** Tells that somebody has been to a restaurant. */
export type BeenToSubmission =
  | {
      restaurant_id: Id;
      /** Of a place that the map service knows. */
      place_id?: string;
      comment: string;
      rating: Verdict;
      media_data: MediaItem[];
    }
  /** For restaurants that the person has ordered from. */
  | { restaurant_id: Id; restaurant_name: string; rating: Verdict };

export type BeenToResult = Read<typeof readBeenToResult>;
export const readBeenToResult = record({
  /** The backend's own, also for a place of the map service. */
  restaurant_id: id,
  /** The record was refused, whatever the status of the reply. */
  message: text,
  liked_been_to_count: or(number, 0),
  /** The comparative game can find a score for it. */
  eligible_for_restaurant_review: flag,
  past_ordered_restaurants: or(
    listOf(record({ id: needed(id), name: or(text, ''), lat: number, lon: number })),
    [],
  ),
  been_to_count_left_for_review: number,
  /** What it knows of the restaurant counts more than what a row said. */
  name: text,
  location: text,
  lat: number,
  lon: number,
});

/** One side of a round. */
export type ComparedRestaurant = Read<typeof readComparedRestaurant>;
const readComparedRestaurant = record({
  restaurant_id: needed(id),
  restaurant_name: or(text, ''),
  location: or(text, ''),
});

/** Two restaurants to choose from, or the score that the choices led to. */
export type ComparativeRound = Read<typeof readComparativeRound>;
export const readComparativeRound = record({
  left: readComparedRestaurant,
  right: readComparedRestaurant,
  /** From 0 to 10, once `score_generated` says so. */
  score: number,
  score_generated: or(flag, false),
});

/**
 * Makes a list, or changes one. A field that is left out stays as it is, but `list_mentions` replaces
 * all that the list holds: start from the list's own.
 */
export interface ListPostBody {
  post_type: 'list';
  body: string;
  description?: string;
  lat?: number;
  lon?: number;
  tag_names: string[];
  is_public?: boolean;
  list_mentions: WholeMentions;
}

export const readListsPage = record({
  posts: or(listOf(readFeedPost), []),
  total_results: or(number, 0),
  has_next_page: or(flag, false),
});

/** A restaurant to put in a list, or a place of the map service. */
export type ListSearchRestaurant = Read<typeof readListSearchRestaurant>;
export const readListSearchRestaurant = record({
  restaurant_id: id,
  place_id: text,
  name: needed(text),
  locality: text,
  image_url: text,
  merchant_id: id,
  chain_id: id,
  lat: number,
  lon: number,
  full_address: text,
  cuisines: listOf(text),
  cost_for_two: id,
});
export const readListSearch = record({
  restaurants: or(listOf(readListSearchRestaurant), []),
  /** Only a clear no allows to ask for places of the map service, too. */
  from_places: flag,
  has_next_page: or(flag, false),
});

/** A row that can be saved and marked as visited. */
export interface TrackableRestaurant {
  /** Of the restaurant; of a place that isn't known as one yet its `place_id`. */
  id: Id;
  restaurant_id?: Id;
  place_id?: string;
  name: string;
  location?: string;
  /** Kilometres. */
  distance?: number | string;
  cuisines?: string | string[];
  merchant_id?: Id;
  chain_id?: Id;
  lat?: number;
  lon?: number;
}
