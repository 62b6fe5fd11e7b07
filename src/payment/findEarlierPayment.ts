import { afterPayment } from './afterPayment';
import type { PaidCart } from './api';
import { findPaidElsewhere } from './payCart';
import { paymentWorld } from './paymentWorld';
import { settlePayment, type Asked, type PaymentOutcome, type PaymentWorld } from './settlePayment';
import { tellOfOrder } from './tellOfOrder';
import { unansweredPayment } from './unansweredPayments';

interface Options extends Pick<Asked, 'onPending'> {
  isRefused?: boolean;
  world?: PaymentWorld;
}

/**
 * Asks about a payment of the cart that was cut off, until its end is known; without one it asks
 * nothing. The person then hears of a paid order wherever they are. Resolves to whether it is paid. For
 * a cart that the backend refused or no longer has, a payment in another tab counts too.
 */
export async function findEarlierPayment(
  cart: PaidCart,
  { isRefused = false, onPending, world = paymentWorld }: Options = {},
): Promise<boolean> {
  const payload = await unansweredPayment(cart);
  let outcome: PaymentOutcome | null = null;
  if (payload) {
    const asked = { ...cart, isQuick: true };
    outcome = await settlePayment(world, asked, payload, { isEarlier: true, onPending });
  } else if (isRefused) {
    outcome = await findPaidElsewhere(world, cart);
  }
  if (outcome?.kind !== 'paid') return false;
  const isNews = await afterPayment(cart, outcome);
  tellOfOrder(cart, outcome.result, isNews);
  return true;
}
