import type { VerifyPaymentResult } from '@/core/store/paymentTypes';
import { strings } from '@/core/tables/strings';
import type { CheckoutFailure, PaymentGateway } from '@/platform/paymentGateway/types';

import type { createPaymentOrder, fetchOrders, fetchTotal, NoAnswer, verifyPayment } from './api';
import type { Press } from './beginPress';
import { forgetPayment, isCash, notePayment, type KeptPayment } from './keptPayments';
import { orderOf } from './orderOf';
import { cameToNothing, failed, type PaymentOutcome } from './paymentOutcome';
import { isAskedAbout, shareOutcome } from './shareOutcome';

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
   * Missing when nobody has just pressed a button that pays: an order in cash is only looked for. A no to a
   * payment from before is no news, and nobody waits for another.
   */
  press?: Press;
  /** The person is on a page where they can ask again, once they are online. */
  canAskAgain?: boolean;
}

const PENDING_MS = 5000;
const RETRY_MS = 2000;
const CHECKS = 3;
/** The backend may still be at work on an order in cash whose answer got lost. */
const LOOK_MS = 10_000;
/** So long a bank can change its no into a yes. */
const BANK_DECIDES_MS = 24 * 3_600_000;

/** With cash the question whether the order stands is what places it. */
const mayVerify = ({ payload }: KeptPayment, { press }: Asked): boolean =>
  !isCash(payload) ||
  (press !== undefined && payload.payment_order_id !== undefined && !press.isOver());

/**
 * Whether a payment has come to nothing, as far as anybody knows. After a checkout that has told of a failure
 * itself, any words of the backend will do, and after an earlier no even silence. Otherwise a backend in trouble
 * has said nothing about the money.
 */
const comesToNothing = ({ has_failed, is_over }: KeptPayment, answer: NoAnswer): boolean =>
  answer.isRefused ||
  is_over === true ||
  (has_failed === true && answer.words?.error_message !== undefined);

/** A no ends an order in cash at once, and a payment once its bank can't say otherwise any more. */
const noteEnd = (world: PaymentWorld, payment: KeptPayment, { isRefused }: NoAnswer) =>
  isRefused && (isCash(payment.payload) || world.now() - payment.begun_at > BANK_DECIDES_MS)
    ? forgetPayment(payment)
    : notePayment(payment, { is_over: true });

/** Whether an order in cash has been placed, without placing one. */
async function look(
  world: PaymentWorld,
  payment: KeptPayment,
  { canAskAgain, press }: Asked,
  reason?: string,
): Promise<PaymentOutcome> {
  const since = press && !press.isOver() ? world.now() : payment.begun_at;
  const until = since + LOOK_MS;
  for (;;) {
    const orders = await world.fetchOrders();
    if (!orders && canAskAgain && !world.isOnline()) return { kind: 'unreachable', payment, press };
    const order = orderOf(payment, orders);
    if (order !== null && order !== 'unknown') {
      return { kind: 'paid', result: { order_id: order }, payload: payment.payload };
    }
    if (world.now() >= until) {
      return failed(reason, order === null ? 'unordered' : 'unsure');
    }
    await world.wait(RETRY_MS);
  }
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
  const { onPending, failure, press, canAskAgain } = asked;
  const { payload, merchant_id: merchantId } = payment;
  for (let check = 1; ; check += 1) {
    if (!mayVerify(payment, asked)) return look(world, payment, asked);
    const answer = await world.verifyPayment(merchantId, payload);
    if (answer.data) {
      const result = answer.data;
      if (!result.payment_pending) return { kind: 'paid', result, payload };
      if (payment.is_over) {
        payment = { ...payment, is_over: false };
        await notePayment(payment, { is_over: false });
      }
      onPending?.(result);
      if (!(Number(result.time_left) > 0)) {
        if (isCash(payload)) return look(world, payment, asked);
        return failed(strings.lblPaymentNotVerified, 'undecided');
      }
      await world.wait(PENDING_MS);
      continue;
    }
    if (canAskAgain && !world.isOnline()) {
      return { kind: 'unreachable', payment, failure, press };
    }
    if (check >= CHECKS || (!press && answer.isRefused)) {
      const words = answer.words?.error_message;
      const isOver = comesToNothing(payment, answer);
      if (!isOver && isCash(payload)) return look(world, payment, asked, words);
      if (isOver) await noteEnd(world, payment, answer);
      const reason = words ?? strings.lblPaymentNotVerified;
      const outcome = failed(reason, isOver ? undefined : 'undecided');
      return { ...outcome, lastCheck: { payload, reason, failure } };
    }
    await world.wait(RETRY_MS);
  }
}

/** Finds out how a payment ends. Who asks later, while somebody does already, waits for the same answer. */
export async function settlePayment(
  world: PaymentWorld,
  payment: KeptPayment,
  asked: Asked = {},
): Promise<PaymentOutcome> {
  const joins = !asked.press;
  const isLater = joins && isAskedAbout(payment);
  const outcome = await shareOutcome(payment, { ...asked, joins }, (onPending) =>
    findEnd(world, payment, { ...asked, onPending }),
  );
  // The bank may have changed its mind since they were told no.
  return isLater && cameToNothing(outcome) ? findEnd(world, payment, asked) : outcome;
}
