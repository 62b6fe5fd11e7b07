/*
 * Binds the clock, the connection check, the backend calls and the gateway into the object that a
 * payment run takes as an argument, so another can stand in.
 */
import { checkForNet } from '@/core/util/checkForNet';
import { paymentGateway } from '@/platform/paymentGateway/paymentGateway';
import { wait } from '@/platform/wait';

import { createPaymentOrder, fetchOrders, fetchTotal, verifyPayment } from './api';
import type { PaymentWorld } from './settlePayment';

/** The real clock, backend and gateway. */
export const paymentWorld: PaymentWorld = {
  now: () => Date.now(),
  wait,
  isOnline: checkForNet,
  createPaymentOrder,
  verifyPayment,
  fetchOrders,
  fetchTotal,
  gateway: paymentGateway,
};
