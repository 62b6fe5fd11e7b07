import type { PaymentError, VerifyPaymentResult } from '@/core/store/paymentTypes';
import type { CheckoutFailure } from '@/platform/paymentGateway/types';

import type { NoAnswer } from './api';
import type { Press } from './beginPress';
import type { KeptPayment } from './keptPayments';
import type { VerifyPaymentPayload } from './paymentTypes';

export type PaymentOutcome =
  | { kind: 'paid'; result: VerifyPaymentResult; payload: VerifyPaymentPayload }
  | {
      kind: 'failed';
      error: PaymentError;
      /** How the backend was asked whether it is paid, and what came of it, for analytics. */
      lastCheck?: { payload: VerifyPaymentPayload; reason: string; failure?: CheckoutFailure };
    }
  /** Nobody could be reached. The money may have gone: ask again with this, in the same way. */
  | { kind: 'unreachable'; payment: KeptPayment; failure?: CheckoutFailure; press?: Press }
  /** The person went away before there was anything to pay. */
  | { kind: 'left' };

type Failed = PaymentOutcome & { kind: 'failed' };

export const failed = (description?: string, state?: PaymentError['state']): Failed => ({
  kind: 'failed',
  error: { error: { description }, ...(state && { state }) },
});

/** The backend didn't let a payment begin. Its words stand for themselves where it has said no. */
export const notBegun = ({ words, isRefused }: NoAnswer): Failed =>
  failed(words?.message, isRefused ? 'refused' : undefined);

/** Whether a payment is known to have come to nothing. */
export const cameToNothing = (outcome: PaymentOutcome): boolean =>
  outcome.kind === 'failed' && outcome.error.state === undefined;
