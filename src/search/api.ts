import { apiEndpoints } from '@/core/net/endpoints';
import { getRequestCall } from '@/core/net/requests';
import { globalSession } from '@/core/session/globalSession';
import type { OrderingType } from '@/core/store/types';

import type { SearchResults, SearchSuggestion } from './searchTypes';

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
