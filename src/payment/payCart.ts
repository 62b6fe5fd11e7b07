import type { PaidCart } from './api';
import { findPaidAfterAll } from './findPaidAfterAll';
import { isCash, keptPayments, nameOf, notePayment, type KeptPayment } from './keptPayments';
import { orderInCash } from './orderInCash';
import { cameToNothing, type PaymentOutcome } from './paymentOutcome';
import { payOnline } from './payOnline';
import { begunPayment, type Payment, type Watcher } from './pressedPayment';
import { settlePayment, type Asked, type PaymentWorld } from './settlePayment';
import { shareOutcome } from './shareOutcome';

/** Whether another payment may follow one that was begun before. */
function mayFollow(outcome: PaymentOutcome, earlier: KeptPayment): boolean {
  const { state } = outcome.kind === 'failed' ? outcome.error : {};
  return (
    cameToNothing(outcome) ||
    state === 'unordered' ||
    (state === 'unsure' && earlier.is_told === true)
  );
}

/** Once nobody could say whether a cart is ordered, the person decides: their next press counts. */
async function noteTold(cart: PaidCart, outcome: PaymentOutcome): Promise<PaymentOutcome> {
  if (outcome.kind === 'failed' && outcome.error.state === 'unsure') {
    const cash = (await keptPayments(cart)).find(({ payload }) => isCash(payload));
    if (cash) await notePayment(cash, { is_told: true });
  }
  return outcome;
}

/** For a press on VERIFY PAYMENT: asks once more about a payment that nobody could be asked about. */
export async function askOnceMore(
  world: PaymentWorld,
  { payment, failure, press }: PaymentOutcome & { kind: 'unreachable' },
  onPending?: Asked['onPending'],
): Promise<PaymentOutcome> {
  const asked = { onPending, failure, press, canAskAgain: true };
  const cart = { merchantId: payment.merchant_id, cartId: payment.cart_id };
  return noteTold(cart, await settlePayment(world, payment, asked));
}

/** What holds a payment back: an earlier one of the same cart is paid, or may still be. Null when nothing does. */
async function findObstacle(
  world: PaymentWorld,
  payment: Payment,
  { onVerifying }: Watcher,
  asked: Asked,
): Promise<PaymentOutcome | null> {
  const over = (await keptPayments(payment)).filter(({ is_over: isOver }) => isOver);
  const paid = await findPaidAfterAll(world, over);
  if (paid) return paid;
  const wasAsked = (earlier: KeptPayment) => over.some((one) => nameOf(one) === nameOf(earlier));
  for (const earlier of await keptPayments(payment)) {
    if (earlier.is_over && wasAsked(earlier)) continue;
    onVerifying?.(false);
    const outcome = await settlePayment(world, earlier, asked);
    if (!mayFollow(outcome, earlier)) return noteTold(payment, outcome);
  }
  return null;
}

/**
 * The one way to pay for a cart: an order at the gateway, its checkout, and the backend's word; or an order in
 * cash. What came of earlier payments of the same cart is found out first. Only a press on a button that
 * says so may call this. Never throws.
 */
export async function payCart(
  world: PaymentWorld,
  payment: Payment,
  watcher: Watcher = {},
): Promise<PaymentOutcome> {
  const { press, payWith } = payment;
  const asked = { onPending: watcher.onPending, canAskAgain: !payment.isQuick };
  press.stopClock();
  const obstacle = await findObstacle(world, payment, watcher, asked);
  if (obstacle) return obstacle;
  if (press.isOver()) return { kind: 'left' };
  press.runClock();
  if (payWith !== 'cash') {
    return payOnline(world, { ...payment, payWith }, watcher, { ...asked, press });
  }
  // Who presses again while the order is on its way waits for the same end.
  const order = begunPayment(world, payment, { payment_gateway: 'offline' });
  const outcome = await shareOutcome(order, { ...asked, joins: true }, (onPending) =>
    orderInCash(world, payment, watcher, { ...asked, press, onPending }),
  );
  return noteTold(payment, outcome);
}
