/*
 * Asks the backend for suggestions, for search results and for a single dish. Each function passes
 * a reader that shapes the reply and a signal by which the caller can cancel. The two searches
 * share the same basic query of text, place and ordering type. Fetching results also hands the
 * marks of the merchants found to the marks store before returning.
 */
import { readMenuItem, type MenuItem } from '@/cart/itemTypes';
import { expectMarks } from '@/core/marks/marks';
import { apiEndpoints, pathTo } from '@/core/net/endpoints';
import { record } from '@/core/net/records';
import { getRequestCall } from '@/core/net/requests';
import { activePoint } from '@/core/session/activePoint';
import type { OrderingType, PreOrderFilter } from '@/core/store/types';
import { merchantMarks } from '@/listings/merchantMarks';

import {
  readResults,
  readSuggestions,
  type FoundDish,
  type SearchedFrom,
  type SearchResults,
  type SearchSuggestion,
} from './searchTypes';

/**
 * order_type is spread last, so it wins over a key of the same name from activePoint.
 */
const queryFor = (text: string, orderType: OrderingType) => ({
  search_query: text,
  ...activePoint(),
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
  // Null data is returned as it is, so a failure stays distinct from an empty list of suggestions.
  return data && data.suggestions;
}

export async function fetchSearchResults(
  text: string,
  orderType: OrderingType,
  preOrder: PreOrderFilter | null,
  signal: AbortSignal,
): Promise<SearchResults | null> {
  // keep is obtained before the request goes out and called only if data came back, so a failure
  // leaves the marks alone.
  const keep = expectMarks();
  // A null preOrder spreads to nothing. When given, its keys come after the shared ones and
  // replace any with the same name.
  const { data } = await getRequestCall(
    apiEndpoints.SEARCH_RESULT,
    { ...queryFor(text, orderType), ...preOrder },
    'v2/',
    { read: readResults, signal },
  );
  if (data) keep({ restaurants: merchantMarks(data.merchants) });
  return data;
}

/** All that its sheet shows. */
export async function fetchDish(
  { pos_item_id, merchant }: FoundDish,
  orderType: OrderingType,
  signal: AbortSignal,
): Promise<MenuItem | null> {
  const { data } = await getRequestCall(
    pathTo(apiEndpoints.GET_LISTING, 'menu_item'),
    { merchant_id: merchant.id, ordering_type: orderType, pos_item_id },
    'v1/',
    { read: record({ items: readMenuItem }), signal },
  );
  // Both a failed request and a reply without the item end as null.
  return data?.items ?? null;
}
