import { fetchCart, postRepeat } from '@/cart/cartRequests';
import type { CartInfo } from '@/cart/cartTypes';
import { changeCart, presentOrder } from '@/cart/changeCart';
import { noteRemovals } from '@/cart/removals';
import type { Id } from '@/core/store/types';

/**
 * Orders the same again: into the cart of the open menu, or, where no menu is open, into the one
 * that `merchantId` has. Resolves to what was said of it; null if it didn't work.
 */
export async function repeatOrder(orderId: Id, merchantId?: Id): Promise<CartInfo | null> {
  const isElsewhere = merchantId !== undefined;
  let repeated: CartInfo | null = null;
  await changeCart({
    order: isElsewhere ? { ...presentOrder(), merchantId, cartId: null } : undefined,
    joins: !isElsewhere,
    isNew: isElsewhere,
    // The order takes the place of what is in the cart.
    isMeant: () => true,
    send: async (order) => {
      const reply = await postRepeat(orderId, isElsewhere ? undefined : order);
      if (!reply.cart) return reply;
      repeated = reply.cart;
      // The menu that opens next reads the whole cart itself.
      if (isElsewhere) return reply;
      noteRemovals(reply.cart, () => true);
      const whole = await fetchCart({ ...order, cartId: reply.cart.cart_id });
      return whole.cart ? whole : reply;
    },
  });
  return repeated;
}
