import type { VerifyPaymentResult } from '@/core/store/paymentTypes';
import type { CheckoutFailure, CheckoutOptions } from '@/platform/paymentGateway/types';

import type { Answer, PaidCart } from './api';
import { checkoutOptions, type PayWith } from './checkoutOptions';
import { newTotal } from './newTotal';
import {
  DISH_RAN_OUT,
  NEW_PRICES,
  type PaymentOrder,
  type VerifyPaymentPayload,
} from './paymentTypes';
import { failed, settlePayment, type PaymentOutcome, type PaymentWorld } from './settlePayment';
import {
  forgetPayment,
  paidPayment,
  rememberPayment,
  unansweredPayment,
  type Purchase,
} from './unansweredPayments';

export interface Payment extends PaidCart {
  /** What the cart page showed. */
  amount: number | undefined;
  /** In one touch the gateway is readied only once there is an order. */
  customerId: string | (() => Promise<Answer<string>>);
  payWith: PayWith | 'cash';
  /** In one touch from the cart page, rather than from the page with all ways to pay. */
  isQuick: boolean;
  /** What is reported once it is paid. */
  purchase: Purchase;
}

export interface Watcher {
  /** Before each order, which can come after an earlier payment was asked about. */
  onOrder?: () => void;
  /** Asked before the checkout opens: nobody wants it over the page that they went on to. */
  hasLeft?: () => boolean;
  /** Just before the checkout opens, which waits for it. */
  onCheckout?: (options: CheckoutOptions) => void | Promise<void>;
  /** From here on the person waits for the backend. */
  onVerifying?: () => void;
  onPending?: (result: VerifyPaymentResult) => void;
}

const AFTER_CHECKOUT_MS = 1000;

const TOTAL_CHANGED = 'Cart total updated';

/** Why no order could be made. The total of a cart can have changed since it was shown. */
function orderFailure(
  { amount, isQuick, payWith }: Payment,
  { refusal }: Answer<PaymentOrder> & { data: null },
): PaymentOutcome {
  const code = Number(refusal?.error_code);
  const namesCode = isQuick || payWith === 'cash';
  const isNewTotal = code === NEW_PRICES || (code === DISH_RAN_OUT && namesCode);
  if (!isNewTotal) return failed(refusal?.message);
  const error = {
    ...(namesCode && { error_code: code }),
    description: refusal?.message,
    title: TOTAL_CHANGED,
    old_cart_amount: amount,
    new_cart_amount: refusal?.cart_info?.gross_amount,
  };
  return { kind: 'failed', error: { error } };
}

/** What a checkout leaves behind that ended without a proof. */
const abandonedCheckout = (orderId: string, paymentId = ''): VerifyPaymentPayload => ({
  razorpay_payment_id: paymentId,
  razorpay_signature: '',
  razorpay_order_id: orderId,
});

/** The payment that a failed checkout names, as far as it names one. */
function paymentIdIn({ description }: CheckoutFailure): string {
  try {
    return JSON.parse(description ?? '')?.error?.metadata?.payment_id ?? '';
  } catch {
    return '';
  }
}

/** Asked once a cart is refused: another tab may have paid for it since this one showed it. */
async function findPaidElsewhere(
  world: PaymentWorld,
  payment: PaidCart,
): Promise<(PaymentOutcome & { kind: 'paid' }) | null> {
  const payload = await paidPayment(payment);
  if (!payload) return null;
  const outcome = await settlePayment(world, payment, payload, { isEarlier: true });
  return outcome.kind === 'paid' ? outcome : null;
}

async function checkOut(
  world: PaymentWorld,
  payment: Payment & { payWith: PayWith },
  order: PaymentOrder,
  customerId: string,
  watcher: Watcher,
): Promise<{ payload: VerifyPaymentPayload; failure?: CheckoutFailure } | null> {
  const options = checkoutOptions(order, customerId, payment.payWith);
  await rememberPayment(payment, abandonedCheckout(order.order_id), payment.purchase);
  await watcher.onCheckout?.(options);
  try {
    const payload = await world.gateway.openCheckout(options, () => !watcher.hasLeft?.());
    if (payload) return { payload };
    await forgetPayment(payment);
    return null;
  } catch (thrown) {
    const failure = (thrown ?? {}) as CheckoutFailure;
    const hasPaymentId = !payment.isQuick || 'upiApp' in payment.payWith;
    const paymentId = hasPaymentId ? paymentIdIn(failure) : '';
    return {
      payload: abandonedCheckout(order.order_id, paymentId),
      ...(!payment.isQuick && { failure }),
    };
  }
}

/**
 * The one way to pay for a cart: an order at the gateway, its checkout, and the backend's word. A
 * payment of the same cart whose end nobody knows is asked about first. Never throws.
 */
export async function payCart(
  world: PaymentWorld,
  payment: Payment,
  watcher: Watcher = {},
): Promise<PaymentOutcome> {
  const asked = { onPending: watcher.onPending, canAskAgain: !payment.isQuick };
  const earlier = await unansweredPayment(payment);
  if (earlier) {
    watcher.onVerifying?.();
    const outcome = await settlePayment(world, payment, earlier, { ...asked, isEarlier: true });
    const isOver = outcome.kind === 'failed' && !outcome.error.isUndecided;
    if (!isOver) return outcome;
  }

  const { payWith } = payment;
  const isCash = payWith === 'cash';
  watcher.onOrder?.();
  if (isCash) watcher.onVerifying?.();
  const answer = await world.createPaymentOrder(payment, { isCash });
  if (!answer.data) {
    return (await findPaidElsewhere(world, payment)) ?? orderFailure(payment, answer);
  }
  const order = answer.data;
  // Who has gone on can't be told of a new total either.
  if (!isCash && watcher.hasLeft?.()) return { kind: 'left' };
  const total = newTotal({ ...payment, isCash }, order);
  if (total !== undefined) {
    const amounts = { old_cart_amount: payment.amount, new_cart_amount: total };
    return { kind: 'failed', error: { error: { title: TOTAL_CHANGED, ...amounts } } };
  }
  if (isCash) {
    const { order_id: id, callback_url, amount } = order;
    const payload = { payment_order_id: id, callback_url, amount, payment_gateway: 'offline' };
    await rememberPayment(payment, payload, payment.purchase);
    return settlePayment(world, payment, payload, asked);
  }

  const { customerId } = payment;
  const customer = typeof customerId === 'string' ? { data: customerId } : await customerId();
  if (customer.data === null) return failed(customer.refusal?.message);
  if (watcher.hasLeft?.()) return { kind: 'left' };
  const end = await checkOut(world, { ...payment, payWith }, order, customer.data, watcher);
  if (!end) return { kind: 'left' };
  watcher.onVerifying?.();
  await world.wait(AFTER_CHECKOUT_MS);
  return settlePayment(world, payment, end.payload, { ...asked, failure: end.failure });
}
