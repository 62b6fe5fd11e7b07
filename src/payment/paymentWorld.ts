import { checkForNet } from '@/core/util/checkForNet';
import { paymentGateway } from '@/platform/paymentGateway/paymentGateway';
import { wait } from '@/platform/wait';

import { createPaymentOrder, verifyPayment } from './api';
import type { PaymentWorld } from './settlePayment';

/** The real clock, backend and gateway. */
export const paymentWorld: PaymentWorld = {
  wait,
  isOnline: checkForNet,
  createPaymentOrder,
  verifyPayment,
  gateway: paymentGateway,
};
