/*
 * Turns one touch into a whole payment: it presents the cart as a payment, hands that to payCart,
 * and reports or announces what comes of it. The watcher's callbacks run along the way, and the
 * outcome goes back to the caller whatever its kind.
 */
import { combinedEvents } from '@/core/analytics/combinedEvents';
import type { SelectedPaymentMethod } from '@/core/store/paymentTypes';
import { store } from '@/core/store/store';
import type { UpiApp } from '@/platform/paymentGateway/types';

import { afterPayment } from '../afterPayment';
import { beginPress, type Press } from '../beginPress';
import { payCart } from '../payCart';
import { paymentEvents, triggerPaymentInitiatedEvent } from '../paymentEvents';
import type { PaymentOutcome } from '../paymentOutcome';
import { presentPayment } from '../presentPayment';
import type { Watcher } from '../pressedPayment';
import type { PaymentWorld } from '../settlePayment';
import { tellOfOrder } from '../tellOfOrder';
import { upiPackage } from '../upiApps';
import { isUpiApp } from './quickMethod';

/** Pays for the cart in the store with what is given, without another question. */
export async function payQuickly(
  world: PaymentWorld,
  method: SelectedPaymentMethod | UpiApp,
  { press = beginPress(world), ...watcher }: Omit<Watcher, 'onCheckout'> & { press?: Press } = {},
): Promise<PaymentOutcome> {
  // Read before the payment starts, so a failure is reported with these figures even if the store
  // holds another cart by then.
  const { cart, initPaymentEventData: prepared } = store.getState().cartReducer;
  const payWith = isUpiApp(method) ? { upiApp: upiPackage(method) } : { method };
  const payment = presentPayment(world, press, payWith, { isQuick: true });
  const { merchantId, cartId, purchase } = payment;

  const outcome = await payCart(world, payment, {
    ...watcher,
    // Standing after the spread, this replaces the watcher's own onOrder and so has to call it.
    // The ids likewise come after `prepared` and win over its own.
    onOrder() {
      watcher.onOrder?.();
      if (!prepared) return;
      const ids = { merchant_id: merchantId, cart_id: cartId };
      void combinedEvents('initiate_payment', { ...prepared, ...ids, Currency: 'INR' });
    },
    onCheckout: triggerPaymentInitiatedEvent,
  });
  // The arguments are evaluated first, so afterPayment has finished before tellOfOrder can empty
  // the cart.
  if (outcome.kind === 'paid') {
    tellOfOrder(payment, outcome.result, await afterPayment(payment, outcome));
  }
  // Other ends, such as 'unreachable', are returned without a failure event.
  if (outcome.kind === 'failed') {
    const facts = { Cart_ID: cart.cart_id, Gross_amount: cart.gross_amount };
    paymentEvents(facts, purchase.method).failed(outcome);
  }
  return outcome;
}
