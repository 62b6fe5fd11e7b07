import { sameId } from '@/core/sameId';

import type { Order } from './cartRequests';

/** The cart over which a payment lies. What was agreed to is what is paid: presses change nothing in it. */
let beingPaid: Order | null = null;

export const isBeingPaid = ({ merchantId, cartId }: Order): boolean =>
  sameId(beingPaid?.merchantId, merchantId) && sameId(beingPaid?.cartId, cartId);

/** Returns what frees the cart again. */
export function coverCart(order: Order): () => void {
  beingPaid = order;
  return () => {
    if (beingPaid === order) beingPaid = null;
  };
}
