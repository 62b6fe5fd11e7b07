import { checkForNet } from '@/core/util/checkForNet';
import { paymentGateway } from '@/platform/paymentGateway/paymentGateway';

import { createPaymentOrder, verifyPayment } from './api';
import type { PaymentWorld } from './settlePayment';

export const wait = (ms: number): Promise<void> =>
  new Promise((resolve) => setTimeout(resolve, ms));

/** The real clock, backend and gateway. */
export const paymentWorld: PaymentWorld = {
  wait,
  isOnline: checkForNet,
  createPaymentOrder,
  verifyPayment,
  gateway: paymentGateway,
};
