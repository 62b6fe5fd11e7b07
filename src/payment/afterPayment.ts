import { CTChargedEvent } from '@/core/analytics/chargedEvent';
import { combinedEvents } from '@/core/analytics/combinedEvents';
import { peopleProfilePropertiesUpdate } from '@/core/analytics/profiles';
import { forgetCarts } from '@/core/session/merchantCarts';
import { setSelectedPaymentMethod } from '@/core/store/paymentSlice';
import type { PurchaseEventData, VerifyPaymentResult } from '@/core/store/paymentTypes';
import { store } from '@/core/store/store';
import type { Id, MerchantDetail } from '@/core/store/types';
import { tokenService } from '@/core/tokens/tokenService';
import { keyValueStore } from '@/platform/keyValueStore';

import type { VerifyPaymentPayload } from './paymentTypes';

export type PurchaseEvents = () => {
  /** What analytics learns of the purchase. */
  normalObject: PurchaseEventData;
  /** The same with the dishes, for the engagement service. */
  ctObject: PurchaseEventData;
};

/** As it was when the payment began: the store may have moved on. */
export interface PaidOrder {
  merchantId: Id;
  restaurant: Partial<MerchantDetail>;
  /** Missing for an app that was paid with directly. */
  method?: string;
  payload: VerifyPaymentPayload;
  result: VerifyPaymentResult;
  purchase: PurchaseEvents;
  isPaidElsewhere?: boolean;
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

async function reportOrder(order: PaidOrder): Promise<void> {
  const { restaurant, method, payload, result, purchase } = order;
  const facts = { Payment_method_type: method, Order_ID: result.order_id };
  let told: Partial<ReturnType<PurchaseEvents>> = {};
  await attempt(() => {
    told = purchase();
  });
  const properties = { ...told.normalObject, Currency: 'INR', ...facts };

  await attempt(() => {
    if (restaurant.id === undefined) return;
    peopleProfilePropertiesUpdate('Transacted_Merchant_IDs', [restaurant.id]);
    peopleProfilePropertiesUpdate('Transacted_Merchant_Names', [restaurant.name ?? '']);
  });
  await attempt(() => void combinedEvents('payment_success', payload));
  await attempt(() => void combinedEvents('purchase', properties));
  await attempt(() => reportFirstPurchase(properties));
  await attempt(() => CTChargedEvent({ ...told.ctObject, ...facts }));
  await attempt(() => followTokens(result));
}

/** What every paid order sets off, however it was paid. Never rejects. */
export async function afterPayment(order: PaidOrder): Promise<void> {
  // The number and the CVV of a card have done their duty.
  await attempt(() => store.dispatch(setSelectedPaymentMethod(null)));
  if (!order.isPaidElsewhere) await reportOrder(order);
  await forgetCarts(order.merchantId);
}
