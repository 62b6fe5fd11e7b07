import type { VerifyPaymentResult } from '@/core/store/paymentTypes';
import type { CheckoutOptions } from '@/platform/paymentGateway/types';

import type { Answer } from './api';
import type { PaymentOrder, VerifyPaymentPayload } from './paymentTypes';
import type { PaymentWorld } from './settlePayment';

export const order: PaymentOrder = {
  order_id: 'order_1',
  key: 'rzp_1',
  amount: 45000,
  prefill: { email: 'asha@example.com', contact: '9123456780' },
};
export const proof = {
  razorpay_payment_id: 'pay_1',
  razorpay_order_id: 'order_1',
  razorpay_signature: 's',
};

/** For tests: a bank whose answers are given beforehand. Time passes at once, and is written down. */
export function openBank({
  answers,
  ordered = { data: order },
  checkout = async () => proof,
  isOnline = true,
}: {
  answers: Answer<VerifyPaymentResult>[];
  ordered?: Answer<PaymentOrder>;
  checkout?: (options: CheckoutOptions) => Promise<object>;
  isOnline?: boolean;
}) {
  const log: (string | number)[] = [];
  const asked: VerifyPaymentPayload[] = [];
  const world: PaymentWorld = {
    wait: async (ms) => void log.push(ms),
    isOnline: () => isOnline,
    createPaymentOrder: async (_, { isCash = false } = {}) => {
      log.push(isCash ? 'cash order' : 'order');
      return ordered;
    },
    verifyPayment: async (_, payload) => {
      log.push('verify');
      asked.push(payload);
      return answers.shift()!;
    },
    gateway: {
      start: (keyId) => void log.push(`start ${keyId}`),
      openCheckout: async (options, isWanted) => {
        if (!isWanted()) return null;
        log.push('checkout');
        return (await checkout(options)) as VerifyPaymentPayload;
      },
    },
  };
  return { world, log, asked };
}
