import { sameId } from '@/core/sameId';
import { onPersonLeft } from '@/core/session/person';
import { useAppSelector } from '@/core/store/hooks';
import type { Id } from '@/core/store/types';
import { createWatched, useWatched } from '@/platform/watched';

import type { CartInfo, CartLine } from './cartTypes';
import { isAutoAdded, lineOf } from './dishCounts';

/** Dishes that went out of a cart because they can't be had, until the person has read so. */
const removals = createWatched<{ cartId: Id; names: readonly string[] } | null>(null);

export const forgetRemovals = (): void => removals.put(null);

/**
 * Only one reply names them. Where one got lost: what the cart held before, without the lines that may
 * have gone because the person wanted it.
 */
const unheard = new Map<string, CartLine[]>();

onPersonLeft(() => {
  forgetRemovals();
  unheard.clear();
});

type Choice = (line: CartLine) => boolean;

/** `before` is the cart as it was last known, `isMeant` says which lines the request may have taken out. */
export function noteLostReply(before: CartInfo, isMeant: Choice = () => false): void {
  const cartId = String(before.cart_id);
  const lines = unheard.get(cartId) ?? before.cart_items?.filter((line) => !isAutoAdded(line));
  unheard.set(cartId, lines?.filter((line) => !isMeant(line)) ?? []);
}

/** Names of the dishes that went out with a reply that got lost. */
function takeUnheard(cart: CartInfo, isMeant: Choice): string[] {
  if (!cart.cart_items) return [];
  const cartId = String(cart.cart_id);
  const lines = unheard.get(cartId) ?? [];
  unheard.delete(cartId);
  return lines.filter((line) => !isMeant(line) && !lineOf(cart, line)).map(({ name }) => name);
}

/** The dishes that the backend took out of the cart, by the reply; null when it took none. */
export function removedBy({ autoremoved_items, message }: CartInfo): string[] | null {
  if (!autoremoved_items) return null;
  return Array.isArray(message) ? message : [];
}

/** Part of every reply: no other one tells of them. */
export function noteRemovals(cart: CartInfo, isMeant: Choice = () => false): void {
  const missing = takeUnheard(cart, isMeant);
  const named = removedBy(cart);
  if (!named && missing.length === 0) return;
  const names = [...missing, ...(named ?? [])];
  const unread = removals.current();
  const before = sameId(unread?.cartId, cart.cart_id) ? unread!.names : [];
  removals.put({ cartId: cart.cart_id, names: [...new Set([...before, ...names])] });
}

/** The dishes that the open cart has lost, for its page that is in front; null when there is nothing to tell. */
export function useRemovals(): readonly string[] | null {
  const removed = useWatched(removals);
  const cartId = useAppSelector(({ cartReducer }) => cartReducer.cartId);
  return removed && sameId(removed.cartId, cartId) ? removed.names : null;
}
