import { expectMarks } from '@/core/marks/marks';
import { apiEndpoints } from '@/core/net/endpoints';
import { getRequestCall } from '@/core/net/requests';
import { globalSession } from '@/core/session/globalSession';
import type { OrderingType } from '@/core/store/types';
import { merchantMarks } from '@/listings/merchantMarks';

import {
  readResults,
  readSuggestions,
  type SearchedFrom,
  type SearchResults,
  type SearchSuggestion,
} from './searchTypes';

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
  entity: SearchedFrom,
  signal: AbortSignal,
): Promise<SearchSuggestion[] | null> {
  const { data } = await getRequestCall(
    apiEndpoints.GET_SEARCH_SUGGESTION,
    { ...queryFor(text, orderType), entity },
    'v2/',
    { read: readSuggestions, signal },
  );
  return data && data.suggestions;
}

export async function fetchSearchResults(
  text: string,
  orderType: OrderingType,
  signal: AbortSignal,
): Promise<SearchResults | null> {
  const keep = expectMarks();
  const { data } = await getRequestCall(
    apiEndpoints.SEARCH_RESULT,
    queryFor(text, orderType),
    'v2/',
    { read: readResults, signal },
  );
  if (data) keep({ restaurants: merchantMarks(data.merchants) });
  return data;
}
