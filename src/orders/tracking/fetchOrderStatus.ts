import { apiEndpoints, pathTo } from '@/core/net/endpoints';
import { getRequestCall } from '@/core/net/requests';
import { whyMissing } from '@/core/net/results';
import type { Id } from '@/core/store/types';

import { readOrderTrackingStatus, type OrderTrackingStatus } from '../trackingTypes';

/** "gone" when there is no such order, or it is somebody else's; null when no answer comes. */
export async function fetchOrderStatus(
  orderId: Id,
  signal: AbortSignal,
): Promise<OrderTrackingStatus | 'gone' | null> {
  const path = pathTo(apiEndpoints.ORDERS, orderId, 'new_order_status');
  const { data, message } = await getRequestCall(path, {}, 'v1/', {
    read: readOrderTrackingStatus,
    signal,
  });
  return data ?? whyMissing(message);
}
