import { sameId } from '@/core/sameId';
import { cartAt } from '@/core/session/merchantCarts';
import { store } from '@/core/store/store';
import type { Id } from '@/core/store/types';

import { cartToJoin } from './accountCart';
import type { Order } from './cartRequests';
import { successorOf } from './successors';

/** The cart that is open at a restaurant, if the person is still there. */
function openAt(merchantId: Id): Id | null {
  const { activeMerchant, cartId } = store.getState().cartReducer;
  return sameId(activeMerchant, merchantId) ? cartId : null;
}

/**
 * The cart that a press goes to by now: also one that was begun, or opened, since. `joins` as in a change of
 * the cart.
 */
export async function cartFor({ merchantId, cartId }: Order, joins: boolean): Promise<Id | null> {
  if (cartId !== null) return successorOf(cartId);
  const known = openAt(merchantId) ?? (await (joins ? cartToJoin : cartAt)(merchantId));
  return known ?? openAt(merchantId);
}
