import { combinedEvents } from '@/core/analytics/combinedEvents';
import type { SelectedPaymentMethod } from '@/core/store/paymentTypes';
import { store } from '@/core/store/store';
import type { UpiApp } from '@/platform/paymentGateway/types';

import { afterPayment } from '../afterPayment';
import { beginPress, type Press } from '../beginPress';
import { readyGateway } from '../gatewayStore';
import type { Purchase } from '../keptPayments';
import { payCart } from '../payCart';
import { paymentEvents, triggerPaymentInitiatedEvent } from '../paymentEvents';
import type { PaymentOutcome } from '../paymentOutcome';
import type { Watcher } from '../pressedPayment';
import type { PaymentWorld } from '../settlePayment';
import { shownOrder } from '../shownOrder';
import { tellOfOrder } from '../tellOfOrder';
import { upiPackage } from '../upiApps';
import { isUpiApp } from './quickMethod';

/** Pays for the cart in the store with what is given, without another question. */
export async function payQuickly(
  world: PaymentWorld,
  payWith: SelectedPaymentMethod | UpiApp,
  purchase: Pick<Purchase, 'normalObject' | 'ctObject'>,
  { press = beginPress(world), ...watcher }: Omit<Watcher, 'onCheckout'> & { press?: Press },
): Promise<PaymentOutcome> {
  const {
    activeMerchant: merchantId,
    cartId,
    cart,
    activeRestaurant: { id, name },
    initPaymentEventData: prepared,
  } = store.getState().cartReducer;
  const method = isUpiApp(payWith) ? undefined : payWith.method;
  const paidCart = { merchantId, cartId };

  const outcome = await payCart(
    world,
    {
      ...paidCart,
      press,
      amount: cart.gross_amount,
      order: shownOrder(),
      customerId: () => readyGateway(world, paidCart),
      payWith: isUpiApp(payWith) ? { upiApp: upiPackage(payWith) } : { method: payWith },
      isQuick: true,
      purchase: { restaurant: { id, name }, method, ...purchase },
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
    tellOfOrder(paidCart, outcome.result, await afterPayment(paidCart, outcome));
  }
  if (outcome.kind === 'failed') {
    const facts = { Cart_ID: cart.cart_id, Gross_amount: cart.gross_amount };
    paymentEvents(facts, method).failed(outcome);
  }
  return outcome;
}
