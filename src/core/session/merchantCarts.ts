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

/**
 * The cart that the backend keeps for this device at a restaurant, or null. Of several, the one
 * that was used last.
 */
export async function cartAt(merchantId: Id): Promise<Id | null> {
  return (await carts.read()).findLast(isOf(merchantId))?.cart_id ?? null;
}

/** Remembers the cart for the restaurant, in place of the ones before it. */
export const rememberCart = (merchantId: Id, cartId: Id): Promise<void> =>
  carts.change((known) => [
    ...known.filter((cart) => !isOf(merchantId)(cart)),
    { merchant_id: merchantId, cart_id: cartId },
  ]);

/** A cart that the account has from another device, or from before a sign-out. One begun here comes first. */
export const adoptCart = (merchantId: Id, cartId: Id): Promise<void> =>
  carts.change((known) =>
    known.some(isOf(merchantId)) ? known : [...known, { merchant_id: merchantId, cart_id: cartId }],
  );

/** Once it is paid, nothing of it is left to be ordered. A newer cart of the restaurant stays. */
export const forgetCart = (merchantId: Id, cartId: Id): Promise<void> =>
  carts.change((known) =>
    known.filter((cart) => !isOf(merchantId)(cart) || !sameId(cart.cart_id, cartId)),
  );
