import { sameId } from '@/core/sameId';
import { dropCart, rememberCart } from '@/core/session/merchantCarts';
import { onSessionEnd } from '@/core/session/sessionEnd';
import { setCart, setCartId, setOrderingType } from '@/core/store/cartSlice';
import { openOrdersChange } from '@/core/store/homeSlice';
import { store } from '@/core/store/store';
import type { Id } from '@/core/store/types';

import type { Order } from './cartRequests';
import type { CartInfo, CartLine } from './cartTypes';
import { noteRemovals } from './removals';
import { noteSuccessor, successorOf } from './successors';
import { endGranted, passOn, wishOf, type Wish } from './wishes';

/** The cart of the last reply. */
let newest: CartInfo | null = null;
onSessionEnd(() => {
  newest = null;
});

const cartState = () => store.getState().cartReducer;

/** A cart as its last reply had it; undefined when it isn't known. */
export const knownCart = (cartId: Id | null): CartInfo | undefined =>
  [newest, cartState().cart as Partial<CartInfo>].find((one): one is CartInfo =>
    sameId(one?.cart_id, cartId),
  );

/** A mode that isn't owed to the open cart is the one that the cart has. */
export function followMode(): void {
  const { cart, cartId, activeMerchant: merchantId, orderingType } = cartState();
  const mode = sameId(cart.cart_id, cartId) ? cart.ordering_type : undefined;
  const isOwed = wishOf('mode', { merchantId, cartId }) !== undefined;
  if (mode && mode !== orderingType && !isOwed) store.dispatch(setOrderingType(mode));
}

/**
 * Keeps the cart of a reply, in the store unless the person has gone on to another one. `order` is what the
 * press was about. A cart that it didn't name is the one to go on with at its restaurant: only now is it
 * certain that there is one.
 */
export function takeCart(
  cart: CartInfo,
  { merchantId, cartId: named }: Order,
  isMeant?: (line: CartLine) => boolean,
): void {
  const { activeMerchant, cartId: openId } = cartState();
  const { cart_id: cartId } = cart;
  const isNamed = sameId(cartId, named);
  const isHere = sameId(activeMerchant, merchantId);
  if (isHere && isNamed && (openId === null || !sameId(successorOf(openId), cartId))) return;

  if (!sameId(cartId, newest?.cart_id)) void rememberCart(merchantId, cartId);
  newest = cart;
  noteRemovals(cart, isMeant);
  if (isHere) {
    store.dispatch(setCart(cart));
    store.dispatch(setCartId(cartId));
    followMode();
  }
  // Home shows open carts.
  if (!isNamed) store.dispatch(openOrdersChange());
}

/**
 * A dish that named a cart that is gone has begun another, which takes its place. `before` was wished when the
 * dish left.
 */
export function noteBegun(cart: CartInfo, present: Order, before: readonly Wish[]): void {
  const { merchantId, cartId } = present;
  if (sameId(cartId, cart.cart_id)) return;
  if (cartId !== null) {
    noteSuccessor(cartId, cart.cart_id);
    passOn(present, knownCart(cartId));
  }
  endGranted({ merchantId, cartId: cart.cart_id }, cart, before);
}

/** Leaves a cart that is gone, such as one that was ordered from another phone. The next dish begins another. */
export function leaveCart(order: Order): void {
  const { merchantId, cartId } = order;
  if (cartId === null) return;
  void dropCart(merchantId, cartId);
  if (!sameId(cartState().cartId, cartId)) return;
  passOn(order, knownCart(cartId));
  store.dispatch(setCart({ cart_items: [] }));
  store.dispatch(setCartId(null));
}
