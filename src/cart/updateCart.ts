import { sameId } from '@/core/sameId';
import { dropCart } from '@/core/session/merchantCarts';
import { setCart, setCartId } from '@/core/store/cartSlice';
import { store } from '@/core/store/store';
import { AlertType } from '@/core/tables/enums';
import { strings } from '@/core/tables/strings';
import { showToastMessage } from '@/core/util/toast';
import { confirmCartBy } from '@/payment/isAgreedCart';

import { putCart, type CartReply, type CartUpdate, type Order } from './cartRequests';
import type { CartInfo } from './cartTypes';
import { cartSettled, changeCart, presentOrder, readCartAgain } from './changeCart';
import { addressRefusal, forgetTold, putAddress } from './deliveryAddress';

/** What becomes of the cart on the screen when the backend refuses to change it. */
const AFTER_REFUSAL = {
  /** The menu begins a new cart with the next dish. */
  forget: ({ merchantId, cartId }: Order) => {
    if (cartId !== null) void dropCart(merchantId, cartId);
    store.dispatch(setCart({}));
    store.dispatch(setCartId(null));
  },
  /** The cart page says that nothing is in it. */
  empty: () => store.dispatch(setCart({ cart_items: [] })),
  /** Both, for changes that are made on either page. */
  restart: (order: Order) => {
    AFTER_REFUSAL.forget(order);
    AFTER_REFUSAL.empty();
  },
  keep: () => undefined,
};

type AfterRefusal = keyof typeof AFTER_REFUSAL;

/**
 * Only a clear no takes the cart away. It stays as it is after trouble on the way, and while the backend
 * is still at work on it.
 */
function settle(
  reply: CartReply | null,
  afterRefusal: AfterRefusal,
  order: Order,
): CartInfo | null {
  if (!reply || reply.cart) return reply?.cart ?? null;
  const isHere = sameId(store.getState().cartReducer.activeMerchant, order.merchantId);
  if (!reply.isOpen && !reply.refusal?.cart_operations_in_progress && isHere) {
    AFTER_REFUSAL[afterRefusal](order);
  }
  return null;
}

/**
 * Changes what the cart says besides its dishes: mode, slot, address, note to the kitchen. When that is
 * refused, the cart itself can be fine all the same: the person is told why, and loses no dish. Resolves
 * to the cart as it is then.
 */
export async function updateCart(
  update: CartUpdate,
  afterRefusal: AfterRefusal,
  order: Order = presentOrder(),
): Promise<CartInfo | null> {
  const reply = await changeCart({
    order,
    send: async (present) => {
      if (present.cartId === null) return null;
      return 'address_id' in update
        ? putAddress(present, update.address_id)
        : putCart(present, update);
    },
  });
  if (!reply || reply.cart || reply.refusal?.cart_operations_in_progress) {
    return settle(reply, afterRefusal, order);
  }
  const tell = () => {
    const message = reply.refusal?.message ?? whatFailed(update);
    showToastMessage({ type: AlertType.Error, message });
  };
  if (reply.isOpen) {
    // The reply was lost, but the change may have been made all the same.
    const { found = null } = reply;
    if (isMissing(update, found)) tell();
    return found;
  }
  const cart = (await readCartAgain(order))?.cart;
  if (!cart) return settle(reply, afterRefusal, order);
  tell();
  return cart;
}

const whatFailed = (update: CartUpdate): string =>
  'cooking_instructions' in update && update.cooking_instructions
    ? 'Your note to the chef could not be saved. It is still in its field.'
    : strings.lblSomethingWent;

/** Whether a wish of the person isn't in the cart, for all that anybody knows after a lost reply. */
function isMissing(update: CartUpdate, cart: CartInfo | null): boolean {
  if ('cooking_instructions' in update) {
    return (cart?.cooking_instructions ?? '') !== update.cooking_instructions;
  }
  return (
    'pre_order_time' in update && (update.pre_order_time !== '') !== Boolean(cart?.schedule_time)
  );
}

/** The cart as the backend has it now, delivered to the saved address in use. */
export async function refreshCart(): Promise<CartInfo | null> {
  const order = presentOrder();
  const reply = await readCartAgain(order);
  return settle(reply, 'empty', order);
}

// Another device may have changed the cart since it was shown, or told it another address.
confirmCartBy(async () => {
  forgetTold();
  const isKnown = (await refreshCart()) !== null && (await cartSettled());
  return isKnown || (addressRefusal(presentOrder().cartId) ?? false);
});

/** Leaves a cart that is gone, such as one that was ordered from another phone. */
export async function leaveMissingCart(order: Order): Promise<void> {
  if (order.cartId === null) return;
  settle(await readCartAgain(order), 'restart', order);
}
