import { fetchCart, postRepeat } from '@/cart/cartRequests';
import type { CartInfo } from '@/cart/cartTypes';
import { changeCart } from '@/cart/changeCart';
import type { Id } from '@/core/store/types';

/** Fills the cart with an earlier order. Resolves to what was said of it; null if it didn't work. */
export async function repeatOrder(orderId: Id): Promise<CartInfo | null> {
  let repeated: CartInfo | null = null;
  await changeCart({
    send: async (order) => {
      const reply = await postRepeat(order, orderId);
      if (!reply.cart) return reply;
      repeated = reply.cart;
      const whole = await fetchCart({ ...order, cartId: reply.cart.cart_id });
      return whole.cart ? whole : reply;
    },
  });
  return repeated;
}
