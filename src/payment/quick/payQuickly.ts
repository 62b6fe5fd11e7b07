import { combinedEvents } from '@/core/analytics/combinedEvents';
import type { SelectedPaymentMethod, VerifyPaymentResult } from '@/core/store/paymentTypes';
import { store } from '@/core/store/store';
import type { UpiApp } from '@/platform/paymentGateway/types';

import { isUpiApp } from './quickMethod';
import { afterPayment, type PurchaseEvents } from '../afterPayment';
import type { Answer, PaidCart } from '../api';
import { loadGatewayKey } from '../gatewayStore';
import {
  findPaidElsewhere,
  payCart,
  settlePayment,
  type PaymentOutcome,
  type PaymentWorld,
  type Watcher,
} from '../payCart';
import { paymentEvents, triggerPaymentInitiatedEvent } from '../paymentEvents';
import { unansweredPayment } from '../unansweredPayments';
import { upiPackage } from '../upiApps';

/** The gateway needs a moment after its start. */
const CHECKOUT_AFTER_MS = 1000;

async function readyGateway(world: PaymentWorld, cart: PaidCart): Promise<Answer<string>> {
  const answer = await loadGatewayKey(cart);
  if (!answer.data) return answer;
  world.gateway.start(answer.data.key);
  await world.wait(CHECKOUT_AFTER_MS);
  return { data: answer.data.customer_id };
}

/** Pays for the cart in the store with what is given, without another question. */
export async function payQuickly(
  world: PaymentWorld,
  payWith: SelectedPaymentMethod | UpiApp,
  purchase: PurchaseEvents,
  watcher: Pick<Watcher, 'onOrder' | 'onVerifying' | 'onPending'>,
): Promise<PaymentOutcome> {
  const { activeMerchant: merchantId, cartId, cart, ...state } = store.getState().cartReducer;
  const { activeRestaurant: restaurant, initPaymentEventData: prepared } = state;
  const method = isUpiApp(payWith) ? undefined : payWith.method;
  const paidCart = { merchantId, cartId };

  const outcome = await payCart(
    world,
    {
      ...paidCart,
      amount: cart.gross_amount,
      customerId: () => readyGateway(world, paidCart),
      payWith: isUpiApp(payWith) ? { upiApp: upiPackage(payWith) } : { method: payWith },
      isQuick: true,
    },
    {
      ...watcher,
      onOrder() {
        watcher.onOrder?.();
        if (!prepared) return;
        const ids = { merchant_id: merchantId, cart_id: cartId };
        void combinedEvents('initiate_payment', { ...prepared, ...ids, Currency: 'INR' });
      },
      onCheckout: triggerPaymentInitiatedEvent,
    },
  );
  if (outcome.kind === 'paid') {
    await afterPayment({ ...outcome, merchantId, restaurant, method, purchase });
  }
  if (outcome.kind === 'failed') {
    const facts = { Cart_ID: cart.cart_id, Gross_amount: cart.gross_amount };
    paymentEvents(facts, method).refused(outcome);
  }
  return outcome;
}

/**
 * Asks about a payment of the cart in the store that was cut off. Resolves to what the backend says
 * of the order if it was paid. For a cart that was refused, a payment in another tab counts too.
 */
export async function findEarlierPayment(
  world: PaymentWorld,
  purchase: PurchaseEvents,
  { isRefused = false } = {},
): Promise<VerifyPaymentResult | null> {
  const { activeMerchant: merchantId, cartId, activeRestaurant } = store.getState().cartReducer;
  const cart = { merchantId, cartId, isQuick: true };
  const payload = await unansweredPayment(cart);
  let outcome: PaymentOutcome | null = null;
  if (payload) outcome = await settlePayment(world, cart, payload, { isEarlier: true });
  else if (isRefused) outcome = await findPaidElsewhere(world, cart);
  if (outcome?.kind !== 'paid') return null;
  await afterPayment({ ...outcome, merchantId, restaurant: activeRestaurant, purchase });
  return outcome.result;
}
