/*
 * Takes an online payment from the backend's order through the gateway's checkout to the final
 * answer of settlePayment. Before the checkout opens, a refusal, a changed total, a missing
 * customer or a press that is over ends it. From then on the payment is kept, and even a failed
 * checkout is asked about, since money may have moved all the same.
 */
import type { CheckoutFailure, CheckoutOptions } from '@/platform/paymentGateway/types';

import { checkoutOptions, type PayWith } from './checkoutOptions';
import { forgetPayment, keepPayment, type KeptPayment } from './keptPayments';
import { refusedOrder, totalFailure } from './orderFailure';
import { notBegun, type PaymentOutcome } from './paymentOutcome';
import { begunPayment, type Payment, type Watcher } from './pressedPayment';
import { settlePayment, type Asked, type PaymentWorld } from './settlePayment';

const AFTER_CHECKOUT_MS = 1000;

/** The payment that a failed checkout names, as far as it names one. */
function paymentIdIn({ description }: CheckoutFailure): string {
  try {
    return JSON.parse(description ?? '')?.error?.metadata?.payment_id ?? '';
  } catch {
    return '';
  }
}

/** Null when the checkout never opened. All that it has told is kept before anything else happens. */
async function checkOut(
  world: PaymentWorld,
  payment: Payment & { payWith: PayWith },
  options: CheckoutOptions,
): Promise<{ kept: KeptPayment; failure?: CheckoutFailure } | null> {
  const withoutProof = (id: string) => ({
    razorpay_payment_id: id,
    razorpay_signature: '',
    razorpay_order_id: options.order_id,
  });
  // Kept with the order id alone before the checkout opens: if the app is closed in there, this
  // record is all that a later question has to go by.
  const begun = begunPayment(world, payment, withoutProof(''));
  await keepPayment(begun);
  let kept: KeptPayment;
  let failure: CheckoutFailure | undefined;
  try {
    const proof = await world.gateway.openCheckout(options, payment.press.commit);
    if (!proof) {
      await forgetPayment(begun);
      return null;
    }
    kept = { ...begun, payload: proof };
  } catch (thrown) {
    failure = (thrown ?? {}) as CheckoutFailure;
    // A quick payment with a saved method takes no id from the failure; one with a UPI app does,
    // as does any that isn't quick.
    const hasPaymentId = !payment.isQuick || 'upiApp' in payment.payWith;
    const paymentId = hasPaymentId ? paymentIdIn(failure) : '';
    kept = { ...begun, payload: withoutProof(paymentId), has_failed: true };
  }
  // Replaces what was kept at the start, now with the proof or the mark of failure, before anybody
  // waits or asks.
  await keepPayment(kept);
  return { kept, ...(!payment.isQuick && { failure }) };
}

/** Pays at the gateway: an order there, its checkout, and the backend's word. */
export async function payOnline(
  world: PaymentWorld,
  payment: Payment & { payWith: PayWith },
  watcher: Watcher,
  asked: Asked,
): Promise<PaymentOutcome> {
  const { press, customerId } = payment;
  press.stopClock();
  watcher.onOrder?.();
  const answer = await world.createPaymentOrder(payment);
  if (!answer.data) return refusedOrder(world, payment, answer);
  const order = answer.data;
  // Who has gone on can't be told of a new total either.
  if (press.isOver()) return { kind: 'left' };
  const failure = await totalFailure(world, payment, order);
  if (failure) return failure;

  const customer = typeof customerId === 'string' ? { data: customerId } : await customerId();
  if (customer.data === null) return notBegun(customer);
  // Fetching the customer can take a while, so the press may have ended since the check above.
  if (press.isOver()) return { kind: 'left' };
  const options = checkoutOptions(order, customer.data, payment.payWith);
  await watcher.onCheckout?.(options);
  const end = await checkOut(world, payment, options);
  if (!end) return { kind: 'left' };
  watcher.onVerifying?.(false);
  await world.wait(AFTER_CHECKOUT_MS);
  return settlePayment(world, end.kept, { ...asked, failure: end.failure });
}
