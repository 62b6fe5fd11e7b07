/*
 * Asks the backend which dishes go well with a cart and leaves out those the cart already has. The
 * fetched record is keyed by dish id, and the filter compares these keys with the cart's lines
 * without sending anything itself.
 */
import { apiEndpoints, pathTo } from '@/core/net/endpoints';
import { mapOf } from '@/core/net/records';
import { getRequestCall } from '@/core/net/requests';

import type { Order } from '../cartRequests';
import type { CartInfo } from '../cartTypes';
import { readMenuItem, type MenuItem } from '../itemTypes';

/** Dishes by their ids. */
export type Upsells = Readonly<Record<string, MenuItem>>;

/** What goes well with a cart. */
export async function fetchUpsells({ merchantId, cartId, orderingType }: Order): Promise<Upsells> {
  const { data } = await getRequestCall(
    pathTo(apiEndpoints.GET_LISTING, 'cart_upsells'),
    { merchant_id: merchantId, cart_id: cartId, ordering_type: orderingType },
    'v1/',
    { read: mapOf(readMenuItem) },
  );
  return data ?? {};
}

/** The upsells that the cart doesn't have yet. */
export function missingIn(
  { cart_items: lines = [] }: Partial<CartInfo>,
  upsells: Upsells,
): Upsells {
  // Object keys are strings, so the ids are compared as strings: a line with item_id 11 hides the
  // key '11'.
  const there = new Set(lines.map(({ item_id: id }) => String(id)));
  return Object.fromEntries(Object.entries(upsells).filter(([id]) => !there.has(id)));
}
