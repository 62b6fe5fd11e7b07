import type { VerifyPaymentResult } from '@/core/store/paymentTypes';
import type { CheckoutOptions } from '@/platform/paymentGateway/types';

import type { Answer, PaidCart } from './api';
import type { Press } from './beginPress';
import type { PayWith } from './checkoutOptions';
import type { KeptPayment, Purchase } from './keptPayments';
import type { VerifyPaymentPayload } from './paymentTypes';
import type { PaymentWorld } from './settlePayment';
import type { ShownOrder } from './shownOrder';

/** What a press on a button that pays has agreed to. */
export interface Payment extends PaidCart {
  press: Press;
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
  /** Just before the checkout opens, which waits for it. */
  onCheckout?: (options: CheckoutOptions) => void | Promise<void>;
  /** From here on the person waits for the backend: for the end of this payment, or of an earlier one. */
  onVerifying?: (isCash: boolean) => void;
  onPending?: (result: VerifyPaymentResult) => void;
}

/** A payment as it is kept from its first request on. `payload` is what the backend is asked about it with. */
export const begunPayment = (
  { now }: Pick<PaymentWorld, 'now'>,
  payment: Payment,
  payload: VerifyPaymentPayload,
): KeptPayment => ({
  merchant_id: payment.merchantId,
  cart_id: payment.cartId ?? '',
  payload,
  begun_at: now(),
  ...payment.order,
  purchase: payment.purchase,
});
