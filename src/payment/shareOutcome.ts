import { onSessionEnd } from '@/core/session/sessionEnd';
import type { VerifyPaymentResult } from '@/core/store/paymentTypes';

import { nameOf, type Named } from './keptPayments';
import type { PaymentOutcome } from './paymentOutcome';

type OnPending = (result: VerifyPaymentResult) => void;

interface Question {
  outcome: Promise<PaymentOutcome>;
  /** Everybody who waits for the answer. */
  watchers: Set<OnPending>;
  latest?: VerifyPaymentResult;
}

/** Payments whose end somebody is finding out at this moment. */
const questions = new Map<string, Question>();
// Whoever signs in again asks anew: what a guest is told says nothing.
onSessionEnd(() => questions.clear());

export const isAskedAbout = (payment: Named): boolean => questions.has(nameOf(payment));

/** Finds out how a payment ends. Who `joins` waits with those who are at it already. */
export function shareOutcome(
  payment: Named,
  { onPending, joins = false }: { onPending?: OnPending; joins?: boolean },
  findOut: (onPending: OnPending) => Promise<PaymentOutcome>,
): Promise<PaymentOutcome> {
  const name = nameOf(payment);
  const known = joins ? questions.get(name) : undefined;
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
  const outcome = findOut(tell).finally(() => {
    if (questions.get(name) === question) questions.delete(name);
  });
  const question: Question = { outcome, watchers };
  questions.set(name, question);
  return outcome;
}
