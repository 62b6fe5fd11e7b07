import { apiEndpoints } from '@/core/net/endpoints';
import { listOf, needed, number, oneOf, record, text } from '@/core/net/records';
import { getRequestCall } from '@/core/net/requests';
import { adoptCart, untilCartBegins } from '@/core/session/merchantCarts';
import { storedList } from '@/core/session/storedList';
import type { ActiveOrderBumperItem, OrderingType } from '@/core/store/types';

declare module '@/core/store/types' {
  interface ActiveOrderBumperItem {
    /** Of the restaurant. */
    name?: string;
    image?: string;
    /** How far the order is. */
    message?: string;
  }
  interface ActiveOrderTarget {
    /** "order_status", "track_order" or "view_cart" */
    page?: string;
    merchant_id?: number;
    name?: string;
    ordering_type?: OrderingType;
  }
}

const readOrders = listOf(
  record({
    name: text,
    image: text,
    message: text,
    redirect_url: needed(
      record({
        id: needed(number),
        page: text,
        merchant_id: number,
        name: text,
        ordering_type: oneOf('delivery', 'take_away'),
      }),
    ),
  }),
);

/** Older orders are no longer under way: nobody names them again. */
const MOST_DISMISSED = 100;

/** What was dismissed on this device, in this run and before. */
const dismissed = storedList('bottomBumperItems', readOrders);

/** Orders under way, recent ones and open carts, without those that were dismissed before. Null without an answer. */
export async function fetchActiveOrders(
  dismissedInRun: readonly ActiveOrderBumperItem[],
  signal: AbortSignal,
): Promise<ActiveOrderBumperItem[] | null> {
  const hidden = dismissedInRun.length > 0 ? dismissedInRun : await dismissed.read();
  const isCurrent = untilCartBegins();
  const { data } = await getRequestCall(apiEndpoints.ACTIVE_ORDERS, {}, 'v1/', {
    read: readOrders,
    signal,
  });
  if (!data || signal.aborted) return null;
  // The menus show the dishes that wait there, too.
  for (const { redirect_url: target } of data) {
    if (target.page === 'view_cart' && target.merchant_id && isCurrent(target.merchant_id)) {
      void adoptCart(target.merchant_id, target.id);
    }
  }
  const ids = new Set(hidden.map(({ redirect_url: { id } }) => id));
  return data.filter(({ redirect_url: { id } }) => !ids.has(id));
}

/** Resolves to everything that was dismissed lately. */
export async function dismissOrders(
  orders: readonly ActiveOrderBumperItem[],
): Promise<ActiveOrderBumperItem[]> {
  let all = [...orders];
  // A full store forgets them after this run.
  await dismissed.change((before) => (all = [...before, ...orders].slice(-MOST_DISMISSED)));
  return all;
}
