/*
 * Takes from the store, without an await in between, what a payment must hold on to after its
 * press: the amount, the order's terms, how it is paid and the events to report later. A cart that
 * changes afterwards therefore doesn't alter what was agreed to.
 */
import { store } from '@/core/store/store';

import type { Press } from './beginPress';
import type { PayWith } from './checkoutOptions';
import { readyGateway } from './gatewayStore';
import type { Payment } from './pressedPayment';
import { purchaseEvents } from './purchaseEvents';
import type { PaymentWorld } from './settlePayment';
import { shownOrder } from './shownOrder';

/**
 * A saved card gives 'card', cash gives 'cash_on_delivery', and a UPI app, which comes without
 * `method`, gives undefined.
 */
function methodOf(payWith: PayWith | 'cash'): string | undefined {
  if (payWith === 'cash') return 'cash_on_delivery';
  return 'method' in payWith ? payWith.method.method : undefined;
}

/** The payment that a press begins, for the cart in the store as its page shows it at this moment. */
export function presentPayment(
  world: PaymentWorld,
  press: Press,
  payWith: PayWith | 'cash',
  { isQuick = false } = {},
): Payment {
  const { activeMerchant, cartId, cart, activeRestaurant } = store.getState().cartReducer;
  // In one touch, or without a key, customerId becomes a function, so readyGateway runs only once
  // that is called.
  const { paymentGatewayKey: key } = store.getState().paymentReducer;
  const { id, name } = activeRestaurant;
  const paidCart = { merchantId: activeMerchant, cartId };
  return {
    ...paidCart,
    press,
    amount: cart.gross_amount,
    order: shownOrder(),
    customerId: key && !isQuick ? key.customer_id : () => readyGateway(world, paidCart),
    payWith,
    isQuick,
    purchase: { restaurant: { id, name }, method: methodOf(payWith), ...purchaseEvents(cart) },
  };
}
