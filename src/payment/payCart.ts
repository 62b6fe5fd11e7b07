import type { VerifyPaymentResult } from '@/core/store/paymentTypes';
import { strings } from '@/core/tables/strings';
import type { CheckoutFailure, CheckoutOptions } from '@/platform/paymentGateway/types';

import type { Answer, NoAnswer, PaidCart } from './api';
import { checkoutOptions, type PayWith } from './checkoutOptions';
import {
  forgetPayment,
  keepPayment,
  keptPayments,
  type KeptPayment,
  type Purchase,
} from './keptPayments';
import { newTotal } from './newTotal';
import { findPaidElsewhere, ordersNoted } from './paidElsewhere';
import { failed, isOver, notBegun, type PaymentOutcome } from './paymentOutcome';
import {
  DISH_RAN_OUT,
  NEW_PRICES,
  type PaymentOrder,
  type VerifyPaymentPayload,
} from './paymentTypes';
import {
  findEnd,
  isPressOver,
  settlePayment,
  type Asked,
  type PaymentWorld,
} from './settlePayment';
import { shareOutcome } from './shareOutcome';
import type { ShownOrder } from './shownOrder';

/** What a press on a button that pays has agreed to. */
export interface Payment extends PaidCart {
  /** Epoch milliseconds. */
  pressedAt: number;
  /** What the page showed. */
  amount: number | undefined;
  order: ShownOrder;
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

/** Why the backend made no order. The total of a cart can have changed since it was shown. */
function orderFailure(
  { amount, isQuick, payWith }: Payment,
  answer: NoAnswer,
): PaymentOutcome & { kind: 'failed' } {
  const { refusal } = answer;
  const code = Number(refusal?.error_code);
  const namesCode = isQuick || payWith === 'cash';
  const isNewTotal = code === NEW_PRICES || (code === DISH_RAN_OUT && namesCode);
  if (!isNewTotal) return code === DISH_RAN_OUT ? failed(refusal?.message) : notBegun(answer);
  const error = {
    ...(namesCode && { error_code: code }),
    description: refusal?.message,
    title: TOTAL_CHANGED,
    old_cart_amount: amount,
    new_cart_amount: refusal?.cart_info?.gross_amount,
  };
  return { kind: 'failed', error: { error } };
}

/** The backend makes no order, mostly because the total has changed, or because the cart is paid already. */
async function refusedOrder(
  world: PaymentWorld,
  payment: Payment,
  answer: NoAnswer,
): Promise<PaymentOutcome> {
  const failure = orderFailure(payment, answer);
  if (failure.error.state !== 'refused') return failure;
  return (await findPaidElsewhere(world, payment, payment.order.dishes)) ?? failure;
}

/** Why an order isn't what the person has agreed to; null when it is. */
async function totalFailure(
  world: PaymentWorld,
  payment: Payment,
  order: PaymentOrder,
): Promise<PaymentOutcome | null> {
  const total = await newTotal(world, { ...payment, isCash: payment.payWith === 'cash' }, order);
  if (total === 'agreed') return null;
  if (total === 'unknown') return failed(strings.lblSomethingWent);
  const amounts = { old_cart_amount: payment.amount, new_cart_amount: total };
  return { kind: 'failed', error: { error: { title: TOTAL_CHANGED, ...amounts } } };
}

const begunPayment = (payment: Payment, payload: VerifyPaymentPayload): KeptPayment => ({
  merchant_id: payment.merchantId,
  cart_id: payment.cartId ?? '',
  payload,
  pressed_at: payment.pressedAt,
  ...payment.order,
  purchase: payment.purchase,
});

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
  isWanted: () => boolean,
): Promise<{ kept: KeptPayment; failure?: CheckoutFailure } | null> {
  const withoutProof = (id: string) => ({
    razorpay_payment_id: id,
    razorpay_signature: '',
    razorpay_order_id: options.order_id,
  });
  const begun = begunPayment(payment, withoutProof(''));
  const { online: earlier } = await keptPayments(payment);
  await keepPayment(begun);
  let kept: KeptPayment;
  let failure: CheckoutFailure | undefined;
  try {
    const proof = await world.gateway.openCheckout(options, isWanted);
    if (!proof) {
      await forgetPayment(begun, earlier);
      return null;
    }
    kept = { ...begun, payload: proof };
  } catch (thrown) {
    failure = (thrown ?? {}) as CheckoutFailure;
    const hasPaymentId = !payment.isQuick || 'upiApp' in payment.payWith;
    const paymentId = hasPaymentId ? paymentIdIn(failure) : '';
    kept = { ...begun, payload: withoutProof(paymentId), has_failed: true };
  }
  await keepPayment(kept);
  return { kept, ...(!payment.isQuick && { failure }) };
}

async function payOnline(
  world: PaymentWorld,
  payment: Payment & { payWith: PayWith },
  watcher: Watcher,
  asked: Asked,
): Promise<PaymentOutcome> {
  watcher.onOrder?.();
  const answer = await world.createPaymentOrder(payment);
  if (!answer.data) return refusedOrder(world, payment, answer);
  const order = answer.data;
  const isWanted = () => !watcher.hasLeft?.() && !isPressOver(world, payment.pressedAt);
  // Who has gone on can't be told of a new total either.
  if (!isWanted()) return { kind: 'left' };
  const failure = await totalFailure(world, payment, order);
  if (failure) return failure;

  const { customerId } = payment;
  const customer = typeof customerId === 'string' ? { data: customerId } : await customerId();
  if (customer.data === null) return notBegun(customer);
  if (!isWanted()) return { kind: 'left' };
  const options = checkoutOptions(order, customer.data, payment.payWith);
  await watcher.onCheckout?.(options);
  const end = await checkOut(world, payment, options, isWanted);
  if (!end) return { kind: 'left' };
  watcher.onVerifying?.();
  await world.wait(AFTER_CHECKOUT_MS);
  return settlePayment(world, end.kept, { ...asked, failure: end.failure });
}

/** Both requests for an order in cash may place it, so it is kept from before the first. */
async function orderInCash(
  world: PaymentWorld,
  payment: Payment,
  watcher: Watcher,
  asked: Asked,
): Promise<PaymentOutcome> {
  let { cash: earlier } = await keptPayments(payment);
  if (
    earlier &&
    earlier.payload.payment_order_id !== undefined &&
    earlier.terms === payment.order.terms
  ) {
    // The same once more: no second order can come of it.
    const again = { ...earlier, pressed_at: payment.pressedAt };
    await keepPayment(again);
    const outcome = await findEnd(world, again, asked);
    if (!isOver(outcome)) return outcome;
    earlier = undefined;
  }
  watcher.onOrder?.();
  watcher.onVerifying?.();
  const orders = await world.fetchOrders();
  const begun: KeptPayment = {
    ...begunPayment(payment, { payment_gateway: 'offline' }),
    orders_before: orders?.map(({ id }) => id) ?? earlier?.orders_before ?? ordersNoted(payment),
  };
  if (isPressOver(world, payment.pressedAt)) return { kind: 'left' };
  await keepPayment(begun);
  const answer = await world.createPaymentOrder(payment, { isCash: true });
  if (!answer.data) {
    if (!answer.isRefused) return findEnd(world, begun, asked);
    await forgetPayment(begun, earlier);
    return refusedOrder(world, payment, answer);
  }
  const failure = await totalFailure(world, payment, answer.data);
  if (failure) return failure;
  const { order_id: id, callback_url, amount } = answer.data;
  const ordered = {
    ...begun,
    payload: { ...begun.payload, payment_order_id: id, callback_url, amount },
  };
  await keepPayment(ordered);
  return findEnd(world, ordered, asked);
}

/** Whether another payment may follow one that was begun before. */
function mayFollow(outcome: PaymentOutcome, earlier: KeptPayment): boolean {
  const { state } = outcome.kind === 'failed' ? outcome.error : {};
  return (
    isOver(outcome) || state === 'unordered' || (state === 'unsure' && earlier.is_told === true)
  );
}

/** Once nobody could say whether a cart is ordered, the person decides: their next press counts. */
async function noteTold(cart: PaidCart, outcome: PaymentOutcome): Promise<PaymentOutcome> {
  if (outcome.kind === 'failed' && outcome.error.state === 'unsure') {
    const { cash } = await keptPayments(cart);
    if (cash) await keepPayment({ ...cash, is_told: true });
  }
  return outcome;
}

/** For a press on VERIFY PAYMENT: asks once more about a payment that nobody could be asked about. */
export async function askOnceMore(
  world: PaymentWorld,
  { payment, failure, isLater }: PaymentOutcome & { kind: 'unreachable' },
  onPending?: Asked['onPending'],
): Promise<PaymentOutcome> {
  const asked = { onPending, failure, isLater, canAskAgain: true };
  const cart = { merchantId: payment.merchant_id, cartId: payment.cart_id };
  return noteTold(cart, await settlePayment(world, payment, asked));
}

/**
 * The one way to pay for a cart: an order at the gateway, its checkout, and the backend's word; or an order in
 * cash. What came of an earlier payment of the same cart is found out first. Only a press on a button that
 * says so may call this. Never throws.
 */
export async function payCart(
  world: PaymentWorld,
  payment: Payment,
  watcher: Watcher = {},
): Promise<PaymentOutcome> {
  const asked = { onPending: watcher.onPending, canAskAgain: !payment.isQuick };
  const { online, cash } = await keptPayments(payment);
  for (const earlier of [online, cash]) {
    if (!earlier) continue;
    watcher.onVerifying?.();
    const outcome = await settlePayment(world, earlier, { ...asked, isLater: true });
    if (!mayFollow(outcome, earlier)) return noteTold(payment, outcome);
  }
  const { payWith } = payment;
  if (payWith !== 'cash') return payOnline(world, { ...payment, payWith }, watcher, asked);
  // Who presses again while the order is on its way waits for the same end.
  const order = begunPayment(payment, { payment_gateway: 'offline' });
  const outcome = await shareOutcome(order, { ...asked, joins: true }, (onPending) =>
    orderInCash(world, payment, watcher, { ...asked, onPending }),
  );
  return noteTold(payment, outcome);
}
