import { sameId } from '@/core/sameId';
import { setCart } from '@/core/store/cartSlice';
import { store } from '@/core/store/store';
import { confirmCartBy } from '@/payment/isAgreedCart';

import { isNo } from './cartRequests';
import type { CartInfo } from './cartTypes';
import { cartSettled, presentOrder, readCartAgain, whyUnsettled } from './changeCart';
import { forgetTold } from './deliveryAddress';

/**
 * The cart as the backend has it now, delivered to the saved address in use. Once a cart is gone, its page
 * says that nothing is in it.
 */
export async function refreshCart(): Promise<CartInfo | null> {
  const order = presentOrder();
  const reply = await readCartAgain(order);
  const isOpen = sameId(store.getState().cartReducer.cartId, order.cartId);
  if (isNo(reply) && isOpen) store.dispatch(setCart({ cart_items: [] }));
  return reply?.cart ?? null;
}

// Another device may have changed the cart since it was shown, or told it another address.
confirmCartBy(async () => {
  forgetTold();
  return (await cartSettled(refreshCart)) || whyUnsettled();
});
