/*
 * Sends the analytics events of a payment up to the point where its order is paid. The run builds
 * one set of events per payment, from its purchase data and method, and calls them as the order is
 * made, stays pending or fails. The event for an opening checkout stands apart: it takes the
 * checkout's options, which are masked before they are sent.
 */
import { combinedEvents } from '@/core/analytics/combinedEvents';
import type { PurchaseEventData, VerifyPaymentResult } from '@/core/store/paymentTypes';
import type { CheckoutOptions } from '@/platform/paymentGateway/types';

import type { PaidCart } from './api';
import { maskSensitiveData } from './checkoutOptions';
import type { PaymentOutcome } from './paymentOutcome';

/** Just before a checkout opens. Of a card it tells no more than what stands on a receipt. */
export const triggerPaymentInitiatedEvent = (options: CheckoutOptions): void =>
  void combinedEvents('inititate_razorpay_payment', maskSensitiveData(options));

/** The events of one payment, before its order is paid. */
export const paymentEvents = (purchase: PurchaseEventData, method: string | undefined) => ({
  order: ({ merchantId, cartId }: PaidCart): void =>
    void combinedEvents('initiate_payment', {
      ...purchase,
      Payment_method_type: method,
      Merchant_ID: merchantId,
      Cart_ID: cartId,
      Currency: 'INR',
    }),

  // The result is spread last, so a field of it that shares a name with one above wins.
  pending: (result: VerifyPaymentResult): void =>
    void combinedEvents('payment_pending', {
      ...purchase,
      Currency: 'INR',
      Payment_method_type: method,
      Order_ID: result.order_id,
      ...result,
    }),

  failed({ lastCheck }: PaymentOutcome & { kind: 'failed' }): void {
    // Without a last check the backend was never asked about this payment, as after notBegun, and
    // no event is sent.
    if (!lastCheck) return;
    const { payload, reason, failure } = lastCheck;
    void combinedEvents('payment_failed', {
      Cart_ID: purchase.Cart_ID,
      Payment_method: method,
      Order_ID: payload.razorpay_order_id,
      Gross_amount: purchase.Gross_amount,
      Razorpay_order_ID: payload.razorpay_order_id,
      Razorpay_payment_ID: payload.razorpay_payment_id,
      Payment_failure_reason: reason,
      Error_data: failure ?? '',
    });
  },
});
