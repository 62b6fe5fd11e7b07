import { CTChargedEvent } from '@/core/analytics/chargedEvent';
import { combinedEvents } from '@/core/analytics/combinedEvents';
import { peopleProfilePropertiesUpdate } from '@/core/analytics/profiles';
import { forgetCart } from '@/core/session/merchantCarts';
import { setSelectedPaymentMethod } from '@/core/store/paymentSlice';
import type { VerifyPaymentResult } from '@/core/store/paymentTypes';
import { store } from '@/core/store/store';
import { tokenService } from '@/core/tokens/tokenService';
import { keyValueStore } from '@/platform/keyValueStore';

import type { PaidCart } from './api';
import { isOpenCart } from './isOpenCart';
import { takePurchase, type Purchase } from './keptPayments';
import { forgetNotes } from './paidElsewhere';
import type { VerifyPaymentPayload } from './paymentTypes';

interface PaidOrder {
  payload: VerifyPaymentPayload;
  result: VerifyPaymentResult;
}

/** The money has gone by now: whatever fails here is no reason to tell the person otherwise. */
async function attempt(step: () => unknown): Promise<void> {
  try {
    await step();
  } catch {
    // The next step counts for itself.
  }
}

async function reportFirstPurchase(properties: object): Promise<void> {
  if (await keyValueStore.get('firstPurchase')) return;
  void combinedEvents('first_purchase', properties);
  await keyValueStore.set('firstPurchase', 'true');
}

function followTokens(result: VerifyPaymentResult): void {
  if (!(Number(result.redemption_amount) > 0)) return;
  void tokenService.fetchTokens();
  void combinedEvents('tokens_redeemed', {
    Tokens: result.tokens || '',
    Redemption_amount: result.redemption_amount,
    Cart_value: result.cart_value || '',
    Total_discount: result.total_discount || '',
    Gross_amount: result.gross_amount || '',
  });
}

async function reportOrder({ payload, result }: PaidOrder, purchase: Purchase): Promise<void> {
  const { restaurant, method, normalObject, ctObject } = purchase;
  const facts = { Payment_method_type: method, Order_ID: result.order_id };
  const properties = { ...normalObject, Currency: 'INR', ...facts };

  await attempt(() => {
    if (restaurant.id === undefined) return;
    peopleProfilePropertiesUpdate('Transacted_Merchant_IDs', [restaurant.id]);
    peopleProfilePropertiesUpdate('Transacted_Merchant_Names', [restaurant.name ?? '']);
  });
  await attempt(() => void combinedEvents('payment_success', payload));
  await attempt(() => void combinedEvents('purchase', properties));
  await attempt(() => reportFirstPurchase(properties));
  await attempt(() => CTChargedEvent({ ...ctObject, ...facts }));
  await attempt(() => followTokens(result));
}

/**
 * What every paid order sets off, however it was paid and whoever found out. Resolves to whether that
 * was news: another question or another tab may have told of it. Never rejects.
 */
export async function afterPayment(cart: PaidCart, order: PaidOrder): Promise<boolean> {
  // The number and the CVV of a card have done their duty.
  if (isOpenCart(cart)) await attempt(() => store.dispatch(setSelectedPaymentMethod(null)));
  forgetNotes(cart);
  const purchase = await takePurchase(cart, order.payload, order.result.order_id);
  if (purchase) await reportOrder(order, purchase);
  if (cart.cartId !== null) await forgetCart(cart.merchantId, cart.cartId);
  return purchase !== null;
}
