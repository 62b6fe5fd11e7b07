import { sameId } from '@/core/sameId';

import { forgetPayment, isCash, keepPayment, keptPayments, type KeptPayment } from './keptPayments';
import { refusedOrder, totalFailure } from './orderFailure';
import { ordersNoted } from './paidElsewhere';
import { cameToNothing, failed, type PaymentOutcome } from './paymentOutcome';
import { begunPayment, type Payment, type Watcher } from './pressedPayment';
import { findEnd, type Asked, type PaymentWorld } from './settlePayment';

/**
 * The order comes to another total than was agreed, mostly because another tab has changed the cart. The first
 * request may have placed it all the same.
 */
async function otherTotal(
  world: PaymentWorld,
  { merchant_id: merchantId, orders_before: before, payload }: KeptPayment,
  failure: PaymentOutcome,
): Promise<PaymentOutcome> {
  const orders = await world.fetchOrders();
  if (!orders || !before) return failed(undefined, 'unsure');
  const order = orders.find(
    ({ id, merchant_id: of }) => sameId(of, merchantId) && !before.some((one) => sameId(one, id)),
  );
  return order ? { kind: 'paid', result: { order_id: order.id }, payload } : failure;
}

/** Both requests for an order in cash may place it, so it is kept from before the first. */
export async function orderInCash(
  world: PaymentWorld,
  payment: Payment,
  watcher: Watcher,
  asked: Asked,
): Promise<PaymentOutcome> {
  const { press } = payment;
  watcher.onVerifying?.(true);
  let earlier = (await keptPayments(payment)).find(({ payload }) => isCash(payload));
  if (
    earlier &&
    earlier.payload.payment_order_id !== undefined &&
    earlier.terms === payment.order.terms
  ) {
    // The same once more: no second order can come of it.
    if (!press.commit()) return { kind: 'left' };
    const again = { ...earlier, begun_at: world.now() };
    await keepPayment(again);
    const outcome = await findEnd(world, again, asked);
    if (!cameToNothing(outcome)) return outcome;
    earlier = undefined;
  }
  watcher.onOrder?.();
  const orders = await world.fetchOrders();
  const begun: KeptPayment = {
    ...begunPayment(world, payment, { payment_gateway: 'offline' }),
    orders_before: orders?.map(({ id }) => id) ?? earlier?.orders_before ?? ordersNoted(payment),
  };
  if (!press.commit()) return { kind: 'left' };
  await keepPayment(begun);
  const answer = await world.createPaymentOrder(payment, { isCash: true });
  if (!answer.data) {
    if (!answer.isRefused) return findEnd(world, begun, asked);
    await forgetPayment(begun, earlier);
    return refusedOrder(world, payment, answer);
  }
  const failure = await totalFailure(world, payment, answer.data);
  if (failure) return otherTotal(world, begun, failure);
  const { order_id: id, callback_url, amount } = answer.data;
  const ordered = {
    ...begun,
    payload: { ...begun.payload, payment_order_id: id, callback_url, amount },
  };
  await keepPayment(ordered);
  return findEnd(world, ordered, asked);
}
