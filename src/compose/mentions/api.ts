/*
 * Fetches what can be offered for a mention: restaurants, places of the map service and tags, all
 * brought into one shape of suggestion. The restaurant searches share a path: a request, the marks
 * of its rows handed to the marks store, then the rows turned into suggestions. A null result
 * means that no data came, which differs from a page without items. The signal goes along with
 * each search, and two of them also check it before they report results as shown.
 */
import { combinedEvents } from '@/core/analytics/combinedEvents';
import { expectMarks } from '@/core/marks/marks';
import { statusMarks } from '@/core/marks/statusMarks';
import { apiEndpoints, pathTo, type EndpointPath } from '@/core/net/endpoints';
import { flag, listOf, or, record } from '@/core/net/records';
import { getRequestCall, type QueryParams } from '@/core/net/requests';
import type { Page } from '@/core/paging/page';
import { activePoint } from '@/core/session/activePoint';
import { getRestaurantIdsAndRestaurantNames } from '@/core/text/mentions';

import {
  readFoundRestaurant,
  readPlaceDetails,
  readTag,
  type FoundRestaurant,
  type MentionSuggestion,
  type PlaceDetails,
} from './types';

export interface FoundPage extends Page<MentionSuggestion> {
  /** They are places of the map service. */
  isFromPlaces: boolean;
}

/**
 * Missing fields fall back to an empty list and `false`, so an answer without `has_next_page`
 * counts as the last page.
 */
const readFound = record({
  restaurants: or(listOf(readFoundRestaurant), []),
  from_places: or(flag, false),
  has_next_page: or(flag, false),
});

/**
 * Returns a list so that `flatMap` drops a row without any id. A row with place "gp_1" and no
 * `restaurant_id` becomes the place "gp_1"; with `restaurant_id` 40 it becomes restaurant 40,
 * unless the whole answer is from places, when "gp_1" wins again.
 */
function suggestionOf(
  { id: ownId, locality, ...row }: FoundRestaurant,
  isFromPlaces: boolean,
): MentionSuggestion[] {
  const isGPlace = !!row.place_id && (isFromPlaces || row.restaurant_id === undefined);
  const id = isGPlace ? row.place_id : (row.restaurant_id ?? ownId);
  return id === undefined ? [] : [{ ...row, id, isGPlace, location: locality }];
}

/**
 * Built from the raw rows, as a mark needs all the ids of a restaurant and not just the one that
 * its suggestion ends up with.
 */
const foundMarks = (rows: readonly FoundRestaurant[]) => ({
  restaurants: rows.map(({ restaurant_id, place_id, merchant_id, status }) => ({
    restaurant_id,
    place_id,
    merchant_id,
    ...statusMarks(status),
  })),
});

const shownProperties = (query: string, rows: readonly MentionSuggestion[]) => {
  const { ids, names } = getRestaurantIdsAndRestaurantNames({ merchants: rows });
  return { Search_text: query, Merchant_IDs: ids, Merchant_names: names };
};

export interface RestaurantSearch {
  /** Leaves out places of the map service, which otherwise follow from the second page on. */
  onlyMorsleMerchants?: boolean;
  setRole?: boolean;
}

export async function searchRestaurants(
  query: string,
  page: number,
  { onlyMorsleMerchants = false, setRole = false }: RestaurantSearch,
  signal: AbortSignal,
): Promise<FoundPage | null> {
  // Page 1 always asks for restaurants of the platform; from page 2 on places are asked for,
  // unless the caller leaves them out.
  const params = {
    query,
    page_no: page,
    ...activePoint(),
    from_places: !onlyMorsleMerchants && page > 1,
    role: setRole ? 'member' : null,
  };
  const found = await search(params, signal);
  if (found && !signal.aborted) {
    void combinedEvents('mention_search_results_shown', shownProperties(query, found.items));
  }
  // Also returned after an abort, so a caller has to check its own signal before using it.
  return found;
}

/** For a comment: the restaurants that the platform knows, then places of the map service. */
export async function searchForComment(
  query: string,
  page: number,
  signal: AbortSignal,
): Promise<FoundPage | null> {
  const isFirst = page === 1;
  // Places have a count of their own: the caller's page 2 is their page 1. For the first page this
  // is `false`, which spreads to nothing and leaves only the query.
  const places = !isFirst && { page_no: 1, from_places: true };
  const found = await search({ query, ...places }, signal);
  // Overrides the answer's own flag: after the first page there is always one more, the places,
  // and after that none.
  return found && { ...found, hasNextPage: isFirst };
}

/** For an answer on a page of its own: only restaurants that the platform knows, and no further pages. */
export async function searchForAnswer(
  query: string,
  signal: AbortSignal,
): Promise<Page<MentionSuggestion> | null> {
  // `expectMarks` is called before the request and its result only once the rows are in; keep that
  // order here and in the other fetches.
  const keep = expectMarks();
  const { data } = await getRequestCall(
    pathTo(apiEndpoints.COMMENTS, 'search_restaurant'),
    { query },
    'v1/',
    { read: listOf(readFoundRestaurant), signal },
  );
  if (data) keep(foundMarks(data));
  // This answer has no flag for places, so only a row with a `place_id` and no `restaurant_id` is
  // taken for one.
  return data && { items: data.flatMap((row) => suggestionOf(row, false)), hasNextPage: false };
}

const search = (params: QueryParams, signal: AbortSignal): Promise<FoundPage | null> =>
  fetchFound(apiEndpoints.FEED_RESTAURANT_DETAILS, 'v1/', params, signal);

/** What to offer before anything is typed. */
export const fetchSuggestedRestaurants = (
  page: number,
  signal: AbortSignal,
): Promise<FoundPage | null> =>
  fetchFound(
    apiEndpoints.SUGGESTED_RESTAURANTS,
    'v2/',
    { page_no: page, ...activePoint() },
    signal,
  );

/**
 * Common to the search and to the restaurants suggested up front, which differ in path, version
 * and params but are answered in the same form.
 */
async function fetchFound(
  path: EndpointPath,
  version: 'v1/' | 'v2/',
  params: QueryParams,
  signal: AbortSignal,
): Promise<FoundPage | null> {
  const keep = expectMarks();
  const { data } = await getRequestCall(path, params, version, { read: readFound, signal });
  if (!data) return null;
  keep(foundMarks(data.restaurants));
  return {
    items: data.restaurants.flatMap((row) => suggestionOf(row, data.from_places)),
    hasNextPage: data.has_next_page,
    isFromPlaces: data.from_places,
  };
}

export async function searchTags(
  query: string,
  signal: AbortSignal,
): Promise<Page<MentionSuggestion> | null> {
  const { data } = await getRequestCall(apiEndpoints.SEARCH_TAGs, { search_query: query }, 'v2/', {
    read: listOf(readTag),
    signal,
  });
  // Results of an abandoned search were not seen, so they are not reported as shown.
  if (data && !signal.aborted) {
    void combinedEvents('hashtag_search_results_shown', shownProperties(query, data));
  }
  return data && { items: data, hasNextPage: false };
}

/**
 * Takes no signal, so a lookup can't be called off; `createPlaces` limits how long anybody waits
 * for it instead.
 */
export async function fetchPlaceDetails(placeId: string): Promise<PlaceDetails | null> {
  const keep = expectMarks();
  const { data } = await getRequestCall(apiEndpoints.PLACE_DETAILS, { place_id: placeId }, 'v1/', {
    read: readPlaceDetails,
  });
  // What was marked as a place is marked as the restaurant, too.
  if (data) keep({ restaurants: [{ place_id: placeId, restaurant_id: data.restaurant_id }] });
  return data;
}
