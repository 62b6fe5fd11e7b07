/*
 * Asks the backend for the explore filters, the markers in a region of the map, and the pages of
 * the friends' list. The filters come back as data or null. The other two give what was found, a
 * zeroState when the backend refuses with a reason, or null for other failures, so a caller has to
 * rule out null before it looks at zeroState. The list also hands on the status of its restaurants
 * as marks.
 */
import { expectMarks } from '@/core/marks/marks';
import { statusMarks } from '@/core/marks/statusMarks';
import { apiEndpoints } from '@/core/net/endpoints';
import { text } from '@/core/net/records';
import { getRequestCall } from '@/core/net/requests';
import type { ApiError } from '@/core/net/results';
import { activePoint } from '@/core/session/activePoint';
import { readSortsAndFilters, type SortsAndFilters } from '@/listings/filters/filterTypes';
import type { MapRegion } from '@/platform/map/types';

import { filterParams, type ExploreFilterSelection } from './exploreSelection';
import {
  readExploreMarkers,
  readExplorePage,
  type ExploreMapMarker,
  type ExploreRestaurant,
  type ExploreZeroState,
} from './types';

/** What was found, the reason why there is nothing, or null when the backend can't be asked. */
type Explored<Found> = { found: Found; zeroState?: never } | { zeroState: ExploreZeroState } | null;

const NOTHING_TO_SHOW = 422;

/**
 * A 422 alone counts as an answer with a reason. Anything else, such as a 500, becomes null, which
 * lets the caller keep what it already shows.
 */
const reasonOf = ({ status, data }: ApiError): { zeroState: ExploreZeroState } | null =>
  status === NOTHING_TO_SHOW
    ? { zeroState: { error: text(data?.error), error_code: text(data?.error_code) } }
    : null;

/** Friends in common have no place among the filters yet. */
export async function fetchExploreFilters(): Promise<SortsAndFilters | null> {
  const { data } = await getRequestCall(apiEndpoints.EXPLORE_FILTERS, {}, 'v1/', {
    read: readSortsAndFilters,
  });
  // A failed request stays null and does not become an empty set: useExploreFilters shows an error
  // for the one and opens the choices for the other.
  return data && { ...data, filters: data.filters.filter(({ id }) => id !== 'common_with_me') };
}

/**
 * A region is a centre with its full spans, so each edge lies half a span away: latitude 12 with a
 * delta of 4 gives a top of 14 and a bottom of 10.
 */
function cornersOf({ latitude, longitude, latitudeDelta, longitudeDelta }: MapRegion) {
  const [top, bottom] = [latitude + latitudeDelta / 2, latitude - latitudeDelta / 2];
  const [left, right] = [longitude - longitudeDelta / 2, longitude + longitudeDelta / 2];
  return {
    'map_view[top_left][lat]': top,
    'map_view[top_left][lon]': left,
    'map_view[top_right][lat]': top,
    'map_view[top_right][lon]': right,
    'map_view[bottom_right][lat]': bottom,
    'map_view[bottom_right][lon]': right,
    'map_view[bottom_left][lat]': bottom,
    'map_view[bottom_left][lon]': left,
  };
}

/** What stands in a piece of the map. */
export async function fetchExploreMarkers(
  selection: ExploreFilterSelection,
  region: MapRegion,
  signal: AbortSignal,
): Promise<Explored<ExploreMapMarker[]>> {
  const { status, data, message } = await getRequestCall(
    apiEndpoints.EXPLORE_FRIENDS,
    { ...activePoint(), ...filterParams(selection), ...cornersOf(region) },
    'v1/',
    { read: readExploreMarkers, signal },
  );
  // This status is a plain success flag, unlike the numeric one inside message that reasonOf
  // compares.
  return status ? { found: data } : reasonOf(message);
}

interface ListQuery {
  selection: ExploreFilterSelection;
  sortBy: string | undefined;
  page: number;
}

/** The restaurants of friends page by page, around the active location. */
export async function fetchExploreList(
  { selection, sortBy, page }: ListQuery,
  signal: AbortSignal,
): Promise<Explored<{ restaurants: ExploreRestaurant[]; hasNextPage: boolean }>> {
  // Obtained before the request starts, but called only when a page has arrived: a refused or
  // failed page marks nothing.
  const keep = expectMarks();
  // The active point is sent under both pairs of names, so moving the map has no effect on the
  // list.
  const { lat, lon } = activePoint();
  const { status, data, message } = await getRequestCall(
    apiEndpoints.EXPLORE_FRIENDS_LIST,
    {
      ...{ lat, lon, map_lat: lat, map_lon: lon, page_no: page, sort_by: sortBy },
      ...filterParams(selection),
    },
    'v1/',
    { read: readExplorePage, signal },
  );
  if (!status) return reasonOf(message);
  const { results, has_next_page } = data;
  keep({
    restaurants: results.map(({ id, list_type }) => ({
      restaurant_id: id,
      ...statusMarks(list_type),
    })),
  });
  return { found: { restaurants: results, hasNextPage: has_next_page } };
}
