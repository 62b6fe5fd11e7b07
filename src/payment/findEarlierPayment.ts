import { afterPayment } from './afterPayment';
import type { PaidCart } from './api';
import { keptPayments } from './keptPayments';
import { findPaidElsewhere } from './paidElsewhere';
import { isOver, type PaymentOutcome } from './paymentOutcome';
import { paymentWorld } from './paymentWorld';
import { settlePayment, type Asked, type PaymentWorld } from './settlePayment';
import { dishesShown } from './shownOrder';
import { tellOfOrder } from './tellOfOrder';

interface Options extends Pick<Asked, 'onPending'> {
  /** The backend refused the cart, or no longer has it: another device or tab may have paid for it. */
  isRefused?: boolean;
  world?: PaymentWorld;
}

async function findOut(
  cart: PaidCart,
  { isRefused = false, onPending, world = paymentWorld }: Options,
): Promise<PaymentOutcome | null> {
  // Before the page forgets them.
  const dishes = dishesShown(cart.cartId);
  const { online, cash } = await keptPayments(cart);
  let last: PaymentOutcome | null = null;
  for (const payment of [cash, online]) {
    if (!payment) continue;
    const outcome = await settlePayment(world, payment, { isLater: true, onPending });
    if (outcome.kind === 'paid') return outcome;
    // While one of two is open, the other's no isn't what the person has to know.
    if (!last || !isOver(outcome)) last = outcome;
  }
  return (isRefused ? await findPaidElsewhere(world, cart, dishes) : null) ?? last;
}

/**
 * Finds out what became of the payments of a cart whose end nobody knows: nothing is paid or ordered by
 * asking. The person hears of an order wherever they are. Null when there is nothing to find out.
 */
export async function askAboutPayment(
  cart: PaidCart,
  options: Options = {},
): Promise<PaymentOutcome | null> {
  const outcome = await findOut(cart, options);
  if (outcome?.kind === 'paid') {
    tellOfOrder(cart, outcome.result, await afterPayment(cart, outcome));
  }
  return outcome;
}

/** The same, for who only wants to know whether the cart is paid. */
export const findEarlierPayment = async (cart: PaidCart, options?: Options): Promise<boolean> =>
  (await askAboutPayment(cart, options))?.kind === 'paid';
