import type { VerifyPaymentResult } from '@/core/store/paymentTypes';
import { strings } from '@/core/tables/strings';
import type { CheckoutFailure, PaymentGateway } from '@/platform/paymentGateway/types';

import type { createPaymentOrder, fetchOrders, fetchTotal, NoAnswer, verifyPayment } from './api';
import { forgetPayment, isCash, type KeptPayment } from './keptPayments';
import { orderOf } from './orderOf';
import { failed, type PaymentOutcome } from './paymentOutcome';
import { shareOutcome } from './shareOutcome';

/** What a payment needs of the world, so that tests can hold the clock and the bank. */
export interface PaymentWorld {
  /** Epoch milliseconds. */
  now: () => number;
  wait: (ms: number) => Promise<void>;
  isOnline: () => boolean;
  createPaymentOrder: typeof createPaymentOrder;
  verifyPayment: typeof verifyPayment;
  fetchOrders: typeof fetchOrders;
  fetchTotal: typeof fetchTotal;
  gateway: Pick<PaymentGateway, 'start' | 'openCheckout'>;
}

export interface Asked {
  onPending?: (result: VerifyPaymentResult) => void;
  failure?: CheckoutFailure;
  /**
   * Nobody has just pressed a button that pays: an order in cash is only looked for. A no to a payment
   * from before is no news, and nobody waits for another.
   */
  isLater?: boolean;
  /** The person is on a page where they can ask again, once they are online. */
  canAskAgain?: boolean;
}

const PENDING_MS = 5000;
const RETRY_MS = 2000;
const CHECKS = 3;
/** So long after it a press still stands for an order. A phone may have slept since. */
const PRESS_COUNTS_MS = 10 * 60_000;

export const isPressOver = ({ now }: PaymentWorld, pressedAt: number): boolean =>
  now() - pressedAt > PRESS_COUNTS_MS;

/** With cash the question whether the order stands is what places it. */
const mayVerify = (world: PaymentWorld, payment: KeptPayment, { isLater }: Asked): boolean =>
  !isCash(payment.payload) ||
  (!isLater &&
    payment.payload.payment_order_id !== undefined &&
    !isPressOver(world, payment.pressed_at));

/**
 * What counts as a no. A checkout that has told of a failure itself needs no more than the backend's
 * words; after any other a backend in trouble has said nothing about the money.
 */
const isNo = (payment: KeptPayment, answer: NoAnswer): boolean =>
  answer.isRefused || (payment.has_failed === true && answer.refusal?.error_message !== undefined);

/** Whether an order in cash has been placed, without placing one. */
async function look(
  world: PaymentWorld,
  payment: KeptPayment,
  { canAskAgain, isLater }: Asked,
  reason?: string,
): Promise<PaymentOutcome> {
  const orders = await world.fetchOrders();
  if (!orders && canAskAgain && !world.isOnline()) return { kind: 'unreachable', payment, isLater };
  const order = orderOf(payment, orders);
  if (order === 'unknown') return failed(reason, 'unsure');
  if (order === null) return failed(reason, 'unordered');
  return { kind: 'paid', result: { order_id: order }, payload: payment.payload };
}

/**
 * Asks the backend whether the money has come, until it says yes or no. An order in cash is looked for among
 * the person's orders once its press is over. Pending answers count among the three checks after which a
 * failure is final.
 */
export async function findEnd(
  world: PaymentWorld,
  payment: KeptPayment,
  asked: Asked = {},
): Promise<PaymentOutcome> {
  const { onPending, failure, isLater, canAskAgain } = asked;
  const { payload, merchant_id: merchantId } = payment;
  for (let check = 1; ; check += 1) {
    if (!mayVerify(world, payment, asked)) return look(world, payment, asked);
    const answer = await world.verifyPayment(merchantId, payload);
    if (answer.data) {
      const result = answer.data;
      if (!result.payment_pending) return { kind: 'paid', result, payload };
      onPending?.(result);
      if (!(Number(result.time_left) > 0)) {
        if (isCash(payload)) return look(world, payment, asked);
        return failed(strings.lblPaymentNotVerified, 'undecided');
      }
      await world.wait(PENDING_MS);
      continue;
    }
    if (canAskAgain && !world.isOnline()) {
      return { kind: 'unreachable', payment, failure, isLater };
    }
    if (check >= CHECKS || (isLater && answer.isRefused)) {
      const words = answer.refusal?.error_message;
      const isRefused = isNo(payment, answer);
      if (!isRefused && isCash(payload)) return look(world, payment, asked, words);
      // An earlier one may still be open at the bank, in another tab for one.
      if (isRefused && !isLater) await forgetPayment(payment);
      const reason = words ?? strings.lblPaymentNotVerified;
      const outcome = failed(reason, isRefused ? undefined : 'undecided');
      return { ...outcome, refused: { payload, reason, failure } };
    }
    await world.wait(RETRY_MS);
  }
}

/** The same. Who asks later, while somebody does already, waits for the same answer. */
export const settlePayment = (
  world: PaymentWorld,
  payment: KeptPayment,
  asked: Asked = {},
): Promise<PaymentOutcome> =>
  shareOutcome(payment, { ...asked, joins: asked.isLater }, (onPending) =>
    findEnd(world, payment, { ...asked, onPending }),
  );
