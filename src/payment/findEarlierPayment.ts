import { afterPayment } from './afterPayment';
import type { PaidCart } from './api';
import { paymentWorld } from './paymentWorld';
import { settlePayment, type Asked, type PaymentWorld } from './settlePayment';
import { tellOfOrder } from './tellOfOrder';
import { paidPayment, unansweredPayment } from './unansweredPayments';

interface Options extends Pick<Asked, 'onPending'> {
  /** The backend refused the cart, or no longer has it. */
  isRefused?: boolean;
  world?: PaymentWorld;
}

/**
 * Asks about a payment of the cart that was cut off, until its end is known; without one it asks
 * nothing. The person then hears of a paid order wherever they are. Resolves to whether it is paid. For
 * a refused cart a payment in another tab counts too.
 */
export async function findEarlierPayment(
  cart: PaidCart,
  { isRefused = false, onPending, world = paymentWorld }: Options = {},
): Promise<boolean> {
  const payload = (await unansweredPayment(cart)) ?? (isRefused ? await paidPayment(cart) : null);
  if (!payload) return false;
  const outcome = await settlePayment(world, cart, payload, { isEarlier: true, onPending });
  if (outcome.kind !== 'paid') return false;
  const isNews = await afterPayment(cart, outcome);
  tellOfOrder(cart, outcome.result, isNews);
  return true;
}
