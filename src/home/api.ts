/*
 * Asks the backend for the restaurant categories at the session's coordinates and hands the marks
 * of their restaurants on before returning them.
 */
import { expectMarks } from '@/core/marks/marks';
import { apiEndpoints } from '@/core/net/endpoints';
import { listOf } from '@/core/net/records';
import { getRequestCall } from '@/core/net/requests';
import { globalSession } from '@/core/session/globalSession';
import type { OrderingType } from '@/core/store/types';
import { merchantMarks } from '@/listings/merchantMarks';

import { readCategory, type MerchantCategory } from './types';

/** The categories around the active location, or null when they can't be had. */
export async function fetchCategories(
  orderType: OrderingType,
  signal: AbortSignal,
): Promise<MerchantCategory[] | null> {
  const { latitude: lat, longitude: lon } = globalSession;
  // Obtained before the request goes out and called only once the reply is there, so this line has
  // to stay above the await.
  const keep = expectMarks();
  const { data } = await getRequestCall(
    apiEndpoints.GET_CATEGORY,
    { lat, lon, order_type: orderType },
    'v1/',
    { read: listOf(readCategory), signal },
  );
  // Restaurants of all categories go in as one list: categories of 3 and 4 give 7 entries. Without
  // data no marks are kept.
  if (data) keep({ restaurants: merchantMarks(data.flatMap(({ merchants }) => merchants)) });
  return data;
}
