import { apiEndpoints } from '@/core/net/endpoints';
import { getRequestCall, type QueryParams } from '@/core/net/requests';
import type { ReadResult } from '@/core/net/results';
import { globalSession } from '@/core/session/globalSession';
import type { OrderingType } from '@/core/store/types';

import type { SortsAndFilters } from './filterTypes';
import type { ListingPage } from './merchantTypes';
import type { SearchResults, SearchSuggestion } from './searchTypes';

/** A page of the restaurants around the active location. `query` adds filters, sort and slot. */
export async function fetchListing(
  query: QueryParams & { page_no: number },
  signal?: AbortSignal,
): Promise<ReadResult<ListingPage>> {
  const { latitude: lat, longitude: lon } = globalSession;
  const result = await getRequestCall<Partial<ListingPage> | null>(
    apiEndpoints.GET_LISTING,
    { lat, lon, order_type: 'delivery', ...query },
    'v1/',
    { signal },
  );
  if (!result.status) return result;
  const { merchants, has_next_page, current_page, ...more } = result.data ?? {};
  return {
    ...result,
    data: {
      ...more,
      merchants: merchants ?? [],
      has_next_page: has_next_page === true,
      current_page: current_page ?? query.page_no,
    },
  };
}

/** What the lists of restaurants can be sorted and narrowed by; null when that isn't known. */
export async function fetchSortsAndFilters(signal?: AbortSignal): Promise<SortsAndFilters | null> {
  const { data } = await getRequestCall<Partial<SortsAndFilters> | null>(
    apiEndpoints.GET_HOME_FILTER,
    {},
    'v1/',
    { signal },
  );
  return data && { sorts: data.sorts ?? [], filters: data.filters ?? [] };
}

const queryFor = (text: string, orderType: OrderingType) => ({
  search_query: text,
  lat: globalSession.latitude,
  lon: globalSession.longitude,
  order_type: orderType,
});

/** Null stands for a failure, here and below. */
export async function fetchSuggestions(
  text: string,
  orderType: OrderingType,
  signal: AbortSignal,
): Promise<SearchSuggestion[] | null> {
  const { status, data } = await getRequestCall<{ suggestions?: SearchSuggestion[] } | null>(
    apiEndpoints.GET_SEARCH_SUGGESTION,
    { ...queryFor(text, orderType), entity: 'food' },
    'v2/',
    { signal },
  );
  return status ? (data?.suggestions ?? []) : null;
}

export async function fetchSearchResults(
  text: string,
  orderType: OrderingType,
  signal: AbortSignal,
): Promise<SearchResults | null> {
  const { status, data } = await getRequestCall<Partial<SearchResults> | null>(
    apiEndpoints.SEARCH_RESULT,
    queryFor(text, orderType),
    'v2/',
    { signal },
  );
  return status ? { merchants: data?.merchants ?? [] } : null;
}
