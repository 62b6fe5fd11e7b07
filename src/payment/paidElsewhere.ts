import { onPersonLeft } from '@/core/session/person';
import { viewer } from '@/core/session/viewer';
import type { Id } from '@/core/store/types';

import type { PaidCart, PlacedOrder } from './api';
import { orderOf } from './orderOf';
import type { PaymentOutcome } from './paymentOutcome';
import { paymentWorld } from './paymentWorld';
import type { PaymentWorld } from './settlePayment';

/** By restaurant: the orders that there were while its cart could still be read. */
const noted = new Map<string, { cartId: string; orders: Id[] }>();
onPersonLeft(() => noted.clear());

const idsOf = (orders: readonly PlacedOrder[]): Id[] => orders.map(({ id }) => id);

/** To be called when a cart has just been read: what is ordered later may be this cart. */
export async function noteOrders(
  { merchantId, cartId }: PaidCart,
  world: PaymentWorld = paymentWorld,
): Promise<void> {
  if (cartId === null || !viewer()) return;
  const orders = await world.fetchOrders();
  if (orders) noted.set(String(merchantId), { cartId: String(cartId), orders: idsOf(orders) });
}

/** Missing when nobody has noted any, or not for this cart. */
export function ordersNoted({ merchantId, cartId }: PaidCart): Id[] | undefined {
  const note = noted.get(String(merchantId));
  return note?.cartId === String(cartId) ? note.orders : undefined;
}

/** An order that is known of is none that another device has made. */
export const forgetNotes = ({ merchantId }: PaidCart): void =>
  void noted.delete(String(merchantId));

/**
 * Asked once the backend refuses a cart, which another device or tab may have paid for. Null when nothing
 * says so.
 */
export async function findPaidElsewhere(
  world: PaymentWorld,
  cart: PaidCart,
  dishes: string,
): Promise<(PaymentOutcome & { kind: 'paid' }) | null> {
  const before = ordersNoted(cart);
  if (!before) return null;
  const wanted = { merchant_id: cart.merchantId, dishes, orders_before: before };
  const order = orderOf(wanted, await world.fetchOrders());
  if (order === null || order === 'unknown') return null;
  return { kind: 'paid', result: { order_id: order }, payload: {} };
}
