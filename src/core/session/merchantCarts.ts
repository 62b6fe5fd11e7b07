import { id, listOf, needed, record, type Read } from '@/core/net/records';
import type { Id } from '@/core/store/types';
import { keyValueStore } from '@/platform/keyValueStore';

const KEY = 'merchant_cart_map';

const readEntries = listOf(record({ merchant_id: needed(id), cart_id: needed(id) }));
type Entries = Read<typeof readEntries>;

/** Ids come as numbers and as texts: the same restaurant can stand here in both ways. */
const isOf =
  (merchantId: Id) =>
  ({ merchant_id: of }: Entries[number]): boolean =>
    String(of) === String(merchantId);

/** What can't be read counts as nothing, and the next change replaces it. */
async function storedCarts(): Promise<Entries> {
  try {
    return readEntries(JSON.parse((await keyValueStore.get(KEY)) ?? '[]')) ?? [];
  } catch {
    return [];
  }
}

let lastChange: Promise<unknown> = Promise.resolve();

/** One change after the other, so that none writes over another. Never rejects. */
function change(update: (carts: Entries) => Entries): Promise<void> {
  const next = lastChange
    .then(storedCarts)
    .then((carts) => keyValueStore.set(KEY, JSON.stringify(update(carts))))
    .catch(() => undefined);
  lastChange = next;
  return next;
}

/**
 * The cart that the backend keeps for this device at a restaurant, or null. Of several, the one
 * that was used last.
 */
export async function cartAt(merchantId: Id): Promise<Id | null> {
  const change = lastChange;
  await change;
  const carts = await storedCarts();
  // A cart that was begun meanwhile counts, too.
  if (change !== lastChange) return cartAt(merchantId);
  return carts.findLast(isOf(merchantId))?.cart_id ?? null;
}

/** Remembers the cart for the restaurant, in place of the ones before it. */
export const rememberCart = (merchantId: Id, cartId: Id): Promise<void> =>
  change((carts) => [
    ...carts.filter((cart) => !isOf(merchantId)(cart)),
    { merchant_id: merchantId, cart_id: cartId },
  ]);

/** A cart that the account has from another device, or from before a sign-out. One begun here comes first. */
export const adoptCart = (merchantId: Id, cartId: Id): Promise<void> =>
  change((carts) =>
    carts.some(isOf(merchantId)) ? carts : [...carts, { merchant_id: merchantId, cart_id: cartId }],
  );

/** Once it is paid, nothing of it is left to be ordered. A newer cart of the restaurant stays. */
export const forgetCart = (merchantId: Id, cartId: Id): Promise<void> =>
  change((carts) =>
    carts.filter((cart) => !isOf(merchantId)(cart) || String(cart.cart_id) !== String(cartId)),
  );
