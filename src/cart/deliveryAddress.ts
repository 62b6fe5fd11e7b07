import { AppState } from 'react-native';

import { onSessionEnd } from '@/core/session/sessionEnd';
import { store } from '@/core/store/store';
import type { Id } from '@/core/store/types';

import { fetchCart, putCart, type CartReply, type Order } from './cartRequests';
import type { CartInfo } from './cartTypes';

/**
 * A cart goes to the saved address that it was told last, whatever address a reading of it names. It
 * is told once, and again for as long as no reply has confirmed it.
 */
const told = new Map<string, Id>();
/** The backend's words against the address that a cart was told last. */
const refusals = new Map<string, string | undefined>();

export const addressRefusal = (cartId: Id | null): string | undefined =>
  refusals.get(String(cartId));

/** Another tab or phone may have told it another one meanwhile. */
export const forgetTold = (): void => told.clear();
onSessionEnd(forgetTold);
AppState.addEventListener('change', (state) => {
  if (state === 'active') forgetTold();
});

const wanted = (): Id | undefined => store.getState().addressReducer.activeLocation[0]?.id;

/** Whether a cart still has to be told the address that the person sees. */
export function isAddressOwed({ cart_id: cartId, order_type: mode }: Partial<CartInfo>): boolean {
  const addressId = wanted();
  return mode === 'delivery' && addressId !== undefined && told.get(String(cartId)) !== addressId;
}

export async function putAddress(order: Order, addressId: Id): Promise<CartReply> {
  const cartId = String(order.cartId);
  // Without a reply nobody knows which one it has.
  told.delete(cartId);
  const reply = await putCart(order, { address_id: addressId });
  if (reply.cart) told.set(cartId, addressId);
  refusals.set(cartId, reply.cart ? undefined : reply.refusal?.message);
  return reply;
}

/** Reads a cart, delivered to the address that the person sees by now. `known` is what it was before. */
export async function readDelivered(order: Order, known?: CartInfo): Promise<CartReply> {
  if (!known || !isAddressOwed(known)) {
    const reply = await fetchCart(order, wanted());
    if (!reply.cart || !isAddressOwed(reply.cart)) return reply;
  }
  const reply = await putAddress(order, wanted()!);
  // Deleted on another phone, for one: the dishes are there all the same.
  return reply.cart || !reply.refusal ? reply : fetchCart(order);
}
