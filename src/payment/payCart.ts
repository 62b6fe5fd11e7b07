import type { PaymentError, VerifyPaymentResult } from '@/core/store/paymentTypes';
import { strings } from '@/core/tables/strings';
import type {
  CheckoutFailure,
  CheckoutOptions,
  PaymentGateway,
} from '@/platform/paymentGateway/types';

import type { Answer, createPaymentOrder, PaidCart, verifyPayment } from './api';
import { checkoutOptions, type PayWith } from './checkoutOptions';
import type { PaymentOrder, VerifyPaymentPayload } from './paymentTypes';
import {
  forgetPayment,
  keepPaidPayment,
  paidPayment,
  rememberPayment,
  unansweredPayment,
} from './unansweredPayments';

/** What a payment needs of the world, so that tests can hold the clock and the bank. */
export interface PaymentWorld {
  wait: (ms: number) => Promise<void>;
  isOnline: () => boolean;
  createPaymentOrder: typeof createPaymentOrder;
  verifyPayment: typeof verifyPayment;
  gateway: Pick<PaymentGateway, 'start' | 'openCheckout'>;
}

export interface Payment extends PaidCart {
  /** What the cart page showed. */
  amount: number | undefined;
  /** In one touch the gateway is readied only once there is an order. */
  customerId: string | (() => Promise<Answer<string>>);
  payWith: PayWith | 'cash';
  /** In one touch from the cart page, rather than from the page with all ways to pay. */
  isQuick: boolean;
}

export type PaymentOutcome =
  | {
      kind: 'paid';
      result: VerifyPaymentResult;
      payload: VerifyPaymentPayload;
      /** In another tab, which has told analytics. */
      isPaidElsewhere?: boolean;
    }
  | {
      kind: 'failed';
      error: PaymentError;
      /** The total is another one by now: the cart has to be read again. */
      isPriceChanged?: boolean;
      /** Set when the backend was asked three times, for analytics. */
      refused?: { payload: VerifyPaymentPayload; reason: string; failure?: CheckoutFailure };
    }
  /** Nobody could be reached. The money may have gone: ask again with this. */
  | { kind: 'unreachable'; payload: VerifyPaymentPayload; failure?: CheckoutFailure }
  /** The person went away before there was anything to pay. */
  | { kind: 'left' };

export interface Watcher {
  /** Before each order, which can come after an earlier payment was asked about. */
  onOrder?: () => void;
  /** Asked once the order is there: nobody wants a checkout over the page that they went on to. */
  hasLeft?: () => boolean;
  /** Just before the checkout opens, which waits for it. */
  onCheckout?: (options: CheckoutOptions) => void | Promise<void>;
  /** From here on the person waits for the backend. */
  onVerifying?: () => void;
  onPending?: (result: VerifyPaymentResult) => void;
}

const AFTER_CHECKOUT_MS = 1000;
const PENDING_MS = 5000;
const RETRY_MS = 2000;
const CHECKS = 3;

const failed = (description?: string): PaymentOutcome => ({
  kind: 'failed',
  error: { error: { description } },
});

/** Why no order could be made. The total of a cart can have changed since it was shown. */
function orderFailure(
  { amount, isQuick, payWith }: Payment,
  { refusal }: Answer<PaymentOrder> & { data: null },
): PaymentOutcome {
  const code = Number(refusal?.error_code);
  const namesCode = isQuick || payWith === 'cash';
  if (code !== 20 && !(code === 21 && namesCode)) {
    return { ...failed(refusal?.message), ...(code === 21 && { isPriceChanged: true }) };
  }
  const error = {
    ...(namesCode && { error_code: code }),
    description: refusal?.message,
    title: 'Cart total updated',
    old_cart_amount: amount,
    new_cart_amount: refusal?.cart_info?.gross_amount,
  };
  return { kind: 'failed', error: { error }, isPriceChanged: true };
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

interface Asked extends Pick<Watcher, 'onPending'> {
  failure?: CheckoutFailure;
  /** A payment from before: a no to it is no news, and nobody waits for another. */
  isEarlier?: boolean;
}

/**
 * Asks the backend whether the money has come, until it says yes or no. Pending answers count among
 * the three checks after which a failure is final.
 */
export async function settlePayment(
  world: PaymentWorld,
  payment: PaidCart & Pick<Payment, 'isQuick'>,
  payload: VerifyPaymentPayload,
  { onPending, failure, isEarlier }: Asked = {},
): Promise<PaymentOutcome> {
  for (let check = 1; ; check += 1) {
    const answer = await world.verifyPayment(payment.merchantId, payload);
    if (answer.data) {
      const result = answer.data;
      if (!result.payment_pending) {
        await keepPaidPayment(payment);
        return { kind: 'paid', result, payload };
      }
      onPending?.(result);
      if (!(Number(result.time_left) > 0)) return failed(strings.lblPaymentNotVerified);
      await world.wait(PENDING_MS);
      continue;
    }
    if (!payment.isQuick && !world.isOnline()) return { kind: 'unreachable', payload, failure };
    if (check >= CHECKS || (isEarlier && answer.refusal)) {
      const reason = answer.refusal?.error_message ?? strings.lblPaymentNotVerified;
      // Without any reply the question stays open: it is asked again before the cart can be paid.
      if (answer.refusal) await forgetPayment(payment);
      return { ...failed(reason), refused: { payload, reason, failure } } as PaymentOutcome;
    }
    await world.wait(RETRY_MS);
  }
}

/** Asked once a cart is refused: another tab may have paid for it since this one showed it. */
export async function findPaidElsewhere(
  world: PaymentWorld,
  payment: PaidCart & Pick<Payment, 'isQuick'>,
): Promise<(PaymentOutcome & { kind: 'paid' }) | null> {
  const payload = await paidPayment(payment);
  if (!payload) return null;
  const outcome = await settlePayment(world, payment, payload, { isEarlier: true });
  return outcome.kind === 'paid' ? { ...outcome, isPaidElsewhere: true } : null;
}

async function checkOut(
  world: PaymentWorld,
  payment: PaidCart & { payWith: PayWith; isQuick: boolean },
  order: PaymentOrder,
  customerId: string,
  watcher: Watcher,
): Promise<{ payload: VerifyPaymentPayload; failure?: CheckoutFailure }> {
  const options = checkoutOptions(order, customerId, payment.payWith);
  await rememberPayment(payment, abandonedCheckout(order.order_id));
  await watcher.onCheckout?.(options);
  try {
    return { payload: await world.gateway.openCheckout(options) };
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
  const earlier = await unansweredPayment(payment);
  if (earlier) {
    watcher.onVerifying?.();
    const outcome = await settlePayment(world, payment, earlier, {
      ...watcher,
      isEarlier: true,
    });
    const isOver = outcome.kind === 'failed' && (await unansweredPayment(payment)) === null;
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
  if (isCash) {
    const { order_id: id, callback_url, amount } = order;
    const payload = { payment_order_id: id, callback_url, amount, payment_gateway: 'offline' };
    await rememberPayment(payment, payload);
    return settlePayment(world, payment, payload, watcher);
  }

  const { customerId } = payment;
  const customer = typeof customerId === 'string' ? { data: customerId } : await customerId();
  if (customer.data === null) return failed(customer.refusal?.message);
  if (watcher.hasLeft?.()) return { kind: 'left' };
  const { payload, failure } = await checkOut(
    world,
    { ...payment, payWith },
    order,
    customer.data,
    watcher,
  );
  watcher.onVerifying?.();
  await world.wait(AFTER_CHECKOUT_MS);
  return settlePayment(world, payment, payload, { ...watcher, failure });
}
