import { sameId } from '@/core/sameId';
import { onSessionEnd } from '@/core/session/sessionEnd';
import { useAppSelector } from '@/core/store/hooks';
import type { Id } from '@/core/store/types';
import { createWatched, useWatched } from '@/platform/watched';

import type { CartInfo } from './cartTypes';

/** Dishes that went out of a cart because they can't be had, until the person has read so. */
const removals = createWatched<{ cartId: Id; names: readonly string[] } | null>(null);

export const forgetRemovals = (): void => removals.put(null);
onSessionEnd(forgetRemovals);

/** Those that a reply names; null when it took none out. */
export function removedBy({ autoremoved_items, message }: CartInfo): string[] | null {
  if (!autoremoved_items) return null;
  return Array.isArray(message) ? message : [];
}

/** Part of every reply: no other one tells of them. */
export function noteRemovals(cart: CartInfo): void {
  const names = removedBy(cart);
  if (!names) return;
  const unread = removals.current();
  const before = sameId(unread?.cartId, cart.cart_id) ? unread!.names : [];
  removals.put({ cartId: cart.cart_id, names: [...new Set([...before, ...names])] });
}

/** Those of the open cart, for the page of it that is in front; null when there is nothing to tell. */
export function useRemovals(): readonly string[] | null {
  const removed = useWatched(removals);
  const cartId = useAppSelector(({ cartReducer }) => cartReducer.cartId);
  return removed && sameId(removed.cartId, cartId) ? removed.names : null;
}
