import { viewer } from '@/core/session/viewer';

import { afterPayment } from './afterPayment';
import type { PaidCart } from './api';
import { keptPayments, type KeptPayment } from './keptPayments';
import { findPaidElsewhere } from './paidElsewhere';
import { cameToNothing, type PaymentOutcome } from './paymentOutcome';
import { paymentWorld } from './paymentWorld';
import { settlePayment, type Asked, type PaymentWorld } from './settlePayment';
import { dishesShown } from './shownOrder';
import { tellOfOrder } from './tellOfOrder';

interface Options extends Pick<Asked, 'onPending'> {
  /**
   * Nobody has to wait any more before they pay: the bank thinks, or only payments that came to nothing before
   * are still asked about.
   */
  onMayPay?: () => void;
  /** The backend refused the cart, or no longer has it: another device or tab may have paid for it. */
  isRefused?: boolean;
  world?: PaymentWorld;
}

/** What became of a payment. The person hears of an order wherever they are. */
async function ask(
  payment: KeptPayment,
  onPending?: Asked['onPending'],
  world = paymentWorld,
): Promise<PaymentOutcome> {
  const outcome = await settlePayment(world, payment, { onPending });
  if (outcome.kind === 'paid') {
    const cart = { merchantId: payment.merchant_id, cartId: payment.cart_id };
    tellOfOrder(cart, outcome.result, await afterPayment(cart, outcome));
  }
  return outcome;
}

/** All outcomes, or the first yes. */
const untilPaid = (ends: readonly Promise<PaymentOutcome>[]): Promise<PaymentOutcome[]> =>
  new Promise((resolve) => {
    for (const end of ends) void end.then((one) => one.kind === 'paid' && resolve([one]));
    void Promise.all(ends).then(resolve);
  });

/**
 * Finds out what became of the payments of a cart whose end nobody knows: nothing is paid or ordered by
 * asking. The person hears of an order wherever they are. Null when there is nothing to find out.
 */
export async function askAboutPayment(
  cart: PaidCart,
  { isRefused = false, onPending, onMayPay, world = paymentWorld }: Options = {},
): Promise<PaymentOutcome | null> {
  // Before the page forgets them.
  const dishes = dishesShown(cart.cartId);
  const known = await keptPayments(cart);
  const wait: Asked['onPending'] = (result) => {
    onPending?.(result);
    onMayPay?.();
  };
  const ends = known.map((payment) => ask(payment, wait, world));
  void Promise.all(ends.filter((_, index) => !known[index]!.is_over)).then(onMayPay);
  const outcomes = await untilPaid(ends);
  const paid = outcomes.find(({ kind }) => kind === 'paid');
  if (paid) return paid;
  const elsewhere = isRefused ? await findPaidElsewhere(world, cart, dishes) : null;
  if (elsewhere) {
    tellOfOrder(cart, elsewhere.result, await afterPayment(cart, elsewhere));
    return elsewhere;
  }
  // While one is open, another's no isn't what the person has to know.
  return outcomes.find((outcome) => !cameToNothing(outcome)) ?? outcomes.at(-1) ?? null;
}

/** Finds out whether a cart is paid after all. */
export const findEarlierPayment = async (cart: PaidCart, options?: Options): Promise<boolean> =>
  (await askAboutPayment(cart, options))?.kind === 'paid';

const RECENT_MS = 3_600_000;

/** Asks about the payments of a restaurant, or about all that were begun a moment ago, whichever cart is open. */
export async function findEarlierPayments(of?: Pick<PaidCart, 'merchantId'>): Promise<void> {
  const isWanted = ({ begun_at: at }: KeptPayment) =>
    of !== undefined || paymentWorld.now() - at < RECENT_MS;
  const known = viewer() ? await keptPayments(of) : [];
  await Promise.all(known.filter(isWanted).map((payment) => ask(payment)));
}
