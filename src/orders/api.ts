import { apiEndpoints, pathTo } from '@/core/net/endpoints';
import { getRequestCall } from '@/core/net/requests';
import type { Id } from '@/core/store/types';

import { readOrderSummary, type OrderSummary } from './summaryTypes';

/** One order with its bill; null when it can't be had. */
export async function fetchOrderSummary(orderId: Id): Promise<OrderSummary | null> {
  const path = pathTo(apiEndpoints.ORDERS, orderId, 'order_summary');
  const { data } = await getRequestCall(path, {}, 'v1/', { read: readOrderSummary });
  return data;
}
