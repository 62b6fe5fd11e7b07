import { sameId } from '@/core/sameId';
import type { Id } from '@/core/store/types';

import { cartToJoin } from './accountCart';
import type { Order } from './cartRequests';
import { newestCart } from './keptCart';
import { successorOf } from './successors';

/** The cart that a press goes to by now. */
export async function cartFor(
  { merchantId, cartId }: Order,
  { isNewer, joins }: { isNewer: boolean; joins: boolean },
): Promise<Id | null> {
  if (cartId !== null) return successorOf(cartId);
  const newest = newestCart();
  if (isNewer && sameId(newest?.merchant_id, merchantId)) return newest!.cart_id;
  return joins ? cartToJoin(merchantId) : null;
}
