import { id, listOf, needed, record, type Read } from '@/core/net/records';
import { sameId } from '@/core/sameId';
import type { Id } from '@/core/store/types';

import { storedList } from './storedList';

const readEntries = listOf(record({ merchant_id: needed(id), cart_id: needed(id) }));
type Entries = Read<typeof readEntries>;

const isOf =
  (merchantId: Id) =>
  ({ merchant_id: of }: Entries[number]): boolean =>
    sameId(of, merchantId);

const carts = storedList('merchant_cart_map', readEntries);
/** The last cart of each restaurant that became an order. */
const ordered = storedList('ordered_carts', readEntries);

/** The cart takes the place of those that its restaurant has. */
const put = (known: Entries, merchantId: Id, cartId: Id): Entries => [
  ...known.filter((cart) => !isOf(merchantId)(cart)),
  { merchant_id: merchantId, cart_id: cartId },
];

/**
 * The cart that the backend keeps for this device at a restaurant, or null. Of several, the one
 * that was used last.
 */
export async function cartAt(merchantId: Id): Promise<Id | null> {
  return (await carts.read()).findLast(isOf(merchantId))?.cart_id ?? null;
}

/** Remembers the cart for the restaurant, in place of the ones before it. */
export const rememberCart = (merchantId: Id, cartId: Id): Promise<void> =>
  carts.change((known) => put(known, merchantId, cartId));

/** Orders leave carts behind that are older than they are: the numbers of carts grow. */
const isLeftBehind = (known: Entries, merchantId: Id, cartId: Id): boolean =>
  known.some((cart) => isOf(merchantId)(cart) && Number(cartId) <= Number(cart.cart_id));

/**
 * By restaurant: a count of first dishes, as it was when the last one there was answered. Infinity while it is
 * on its way.
 */
const begun = new Map<string, number>();
let answered = 0;

/** For a first dish. Other carts come after the one that it begins. */
export async function whileCartBegins<Outcome>(
  merchantId: Id,
  work: () => Promise<Outcome>,
): Promise<Outcome> {
  begun.set(String(merchantId), Infinity);
  try {
    return await work();
  } finally {
    begun.set(String(merchantId), (answered += 1));
  }
}

/**
 * For a list of the account's carts that is asked for now: the answer turns false for a restaurant where a
 * cart has begun since, which that list lacks.
 */
export function untilCartBegins(): (merchantId: Id) => boolean {
  const at = answered;
  return (merchantId) => (begun.get(String(merchantId)) ?? 0) <= at;
}

/**
 * A cart that the account has from another device, or from before a sign-out. One begun here comes first,
 * and one that an order left behind waits until somebody opens it. Resolves to the cart that the restaurant
 * has then.
 */
export async function adoptCart(merchantId: Id, cartId: Id): Promise<Id | null> {
  if (!isLeftBehind(await ordered.read(), merchantId, cartId)) {
    await carts.change((known) =>
      known.some(isOf(merchantId)) ? known : put(known, merchantId, cartId),
    );
  }
  return cartAt(merchantId);
}

/** A cart that is gone goes with the older ones of its restaurant. A newer one stays. */
export const dropCart = (merchantId: Id, cartId: Id): Promise<void> =>
  carts.change((known) => {
    const place = known.findIndex((cart) => isOf(merchantId)(cart) && sameId(cart.cart_id, cartId));
    return known.filter((cart, index) => index > place || !isOf(merchantId)(cart));
  });

/** A cart that is ordered goes with the older ones, and none of those comes back by itself. */
export async function forgetCart(merchantId: Id, cartId: Id): Promise<void> {
  await ordered.change((known) =>
    isLeftBehind(known, merchantId, cartId) ? known : put(known, merchantId, cartId),
  );
  await dropCart(merchantId, cartId);
}
