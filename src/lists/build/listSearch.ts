import { apiEndpoints } from '@/core/net/endpoints';
import { getRequestCall } from '@/core/net/requests';
import type { Id } from '@/core/store/types';

import { readListSearch } from '../types';

/** Restaurants that the backend knows, or places of the map service that it hasn't met yet. */
export async function searchForList(
  text: string,
  scope: { list_id: Id | '' } | { from_places: true },
  signal: AbortSignal,
) {
  const { data } = await getRequestCall(
    `${apiEndpoints.FEED_RESTAURANT_LIST}${encodeURIComponent(text)}`,
    { page_no: 1, ...scope },
    'v1/',
    { read: readListSearch, signal },
  );
  return data;
}
