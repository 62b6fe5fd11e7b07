import { apiEndpoints, pathTo } from '@/core/net/endpoints';
import { getRequestCall } from '@/core/net/requests';
import type { ReadResult } from '@/core/net/results';
import type { Id } from '@/core/store/types';

import { readOrderSummary, type OrderSummary } from './summaryTypes';

/** One order with its bill, or what the backend says instead. */
export const askForOrder = (orderId: Id, signal?: AbortSignal): Promise<ReadResult<OrderSummary>> =>
  getRequestCall(pathTo(apiEndpoints.ORDERS, orderId, 'order_summary'), {}, 'v1/', {
    read: readOrderSummary,
    signal,
  });

/** One order with its bill; null when it can't be had. */
export const fetchOrderSummary = async (
  orderId: Id,
  signal?: AbortSignal,
): Promise<OrderSummary | null> => (await askForOrder(orderId, signal)).data;
