import { apiEndpoints, pathTo } from '@/core/net/endpoints';
import { getRequestCall } from '@/core/net/requests';
import type { Page } from '@/core/paging/page';

import { readOrderFilters, readOrderHistoryPage, type OrderHistoryItem } from '../historyTypes';

/** What the list of orders can be narrowed to. */
export async function fetchOrderFilters(signal: AbortSignal): Promise<string[]> {
  const path = pathTo(apiEndpoints.ORDER_HISTORY, 'order_history_filters');
  const { data } = await getRequestCall(path, {}, 'v1/', { read: readOrderFilters, signal });
  return data ?? [];
}

/** A page of the orders with this status; the empty one stands for all. */
export async function fetchOrders(
  status: string,
  page: number,
  signal: AbortSignal,
): Promise<Page<OrderHistoryItem> | null> {
  const { data } = await getRequestCall(
    apiEndpoints.ORDER_HISTORY,
    { order_status: status, page_no: page },
    'v1/',
    { read: readOrderHistoryPage, signal },
  );
  return data && { items: data.orders, hasNextPage: page < data.total_pages };
}
