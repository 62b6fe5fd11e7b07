import { apiEndpoints, pathTo } from '@/core/net/endpoints';
import { getRequestCall } from '@/core/net/requests';
import type { Id } from '@/core/store/types';

import { readOrderTrackingStatus, type OrderTrackingStatus } from '../trackingTypes';

/** Null when no answer comes. */
export async function fetchOrderStatus(
  orderId: Id,
  signal: AbortSignal,
): Promise<OrderTrackingStatus | null> {
  const path = pathTo(apiEndpoints.ORDERS, orderId, 'new_order_status');
  const { data } = await getRequestCall(path, {}, 'v1/', { read: readOrderTrackingStatus, signal });
  return data;
}
