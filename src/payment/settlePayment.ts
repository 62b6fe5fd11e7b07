import type { PaymentError, VerifyPaymentResult } from '@/core/store/paymentTypes';
import { strings } from '@/core/tables/strings';
import type { CheckoutFailure, PaymentGateway } from '@/platform/paymentGateway/types';

import type { createPaymentOrder, PaidCart, verifyPayment } from './api';
import type { VerifyPaymentPayload } from './paymentTypes';
import { forgetPayment, keepPaidPayment } from './unansweredPayments';

/** What a payment needs of the world, so that tests can hold the clock and the bank. */
export interface PaymentWorld {
  wait: (ms: number) => Promise<void>;
  isOnline: () => boolean;
  createPaymentOrder: typeof createPaymentOrder;
  verifyPayment: typeof verifyPayment;
  gateway: Pick<PaymentGateway, 'start' | 'openCheckout'>;
}

export type PaymentOutcome =
  | { kind: 'paid'; result: VerifyPaymentResult; payload: VerifyPaymentPayload }
  | {
      kind: 'failed';
      error: PaymentError;
      /** Set when the backend was asked whether it is paid, for analytics. */
      refused?: { payload: VerifyPaymentPayload; reason: string; failure?: CheckoutFailure };
    }
  /** Nobody could be reached. The money may have gone: ask again with this. */
  | { kind: 'unreachable'; payload: VerifyPaymentPayload; failure?: CheckoutFailure }
  /** The person went away before there was anything to pay. */
  | { kind: 'left' };

export interface Asked {
  onPending?: (result: VerifyPaymentResult) => void;
  failure?: CheckoutFailure;
  /** A payment from before: a no to it is no news, and nobody waits for another. */
  isEarlier?: boolean;
  /** The person is on a page where they can ask again, once they are online. */
  canAskAgain?: boolean;
}

const PENDING_MS = 5000;
const RETRY_MS = 2000;
const CHECKS = 3;

export const failed = (description?: string): PaymentOutcome & { kind: 'failed' } => ({
  kind: 'failed',
  error: { error: { description } },
});

/** Nobody said no: the payment stays unanswered, and is asked about before the cart can be paid. */
const undecided = (description: string): PaymentOutcome & { kind: 'failed' } => ({
  kind: 'failed',
  error: { error: { description }, isUndecided: true },
});

/** Pending answers count among the three checks after which a failure is final. */
async function ask(
  world: PaymentWorld,
  payment: PaidCart,
  payload: VerifyPaymentPayload,
  { onPending, failure, isEarlier, canAskAgain }: Asked,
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
      if (!(Number(result.time_left) > 0)) return undecided(strings.lblPaymentNotVerified);
      await world.wait(PENDING_MS);
      continue;
    }
    if (canAskAgain && !world.isOnline()) return { kind: 'unreachable', payload, failure };
    if (check >= CHECKS || (isEarlier && answer.refusal)) {
      const reason = answer.refusal?.error_message ?? strings.lblPaymentNotVerified;
      // An earlier one may still be open at the bank, in another tab for one.
      if (answer.refusal && !isEarlier) await forgetPayment(payment);
      const outcome = answer.refusal ? failed(reason) : undecided(reason);
      return { ...outcome, refused: { payload, reason, failure } };
    }
    await world.wait(RETRY_MS);
  }
}

interface Question {
  outcome: Promise<PaymentOutcome>;
  /** Everybody who waits for the answer. */
  watchers: Set<NonNullable<Asked['onPending']>>;
  latest?: VerifyPaymentResult;
}

/** Those under way, by the number of the order at the gateway. */
const questions = new Map<string, Question>();

/**
 * Asks the backend whether the money has come, until it says yes or no. Who asks about an earlier
 * payment while somebody does already waits for the same answer.
 */
export function settlePayment(
  world: PaymentWorld,
  payment: PaidCart,
  payload: VerifyPaymentPayload,
  { onPending, ...asked }: Asked = {},
): Promise<PaymentOutcome> {
  const order = String(payload.razorpay_order_id ?? payload.payment_order_id);
  const known = asked.isEarlier ? questions.get(order) : undefined;
  if (known) {
    if (onPending) known.watchers.add(onPending);
    if (known.latest) onPending?.(known.latest);
    return known.outcome;
  }
  const watchers: Question['watchers'] = new Set(onPending && [onPending]);
  const tell = (result: VerifyPaymentResult) => {
    question.latest = result;
    watchers.forEach((watcher) => watcher(result));
  };
  const outcome = ask(world, payment, payload, { ...asked, onPending: tell }).finally(() => {
    if (questions.get(order) === question) questions.delete(order);
  });
  const question: Question = { outcome, watchers };
  questions.set(order, question);
  return outcome;
}
