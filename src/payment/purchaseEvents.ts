import type { PurchaseEventData } from '@/core/store/paymentTypes';
import { store } from '@/core/store/store';
import type { CartInfo } from '@/core/store/types';

import { applicableTax } from './applicableTax';
import { scheduleTimeFormat } from './scheduleTimeFormat';

/** What every event about a whole cart tells. */
export function cartFacts(cart: Partial<CartInfo>) {
  const { activeRestaurant, orderingType } = store.getState().cartReducer;
  return {
    Cart_ID: cart.cart_id,
    Merchant_name: activeRestaurant.name,
    Chain_ID: activeRestaurant.chain_id,
    Merchant_ID: activeRestaurant.id,
    Cart_value: cart.sub_total,
    Gross_amount: cart.gross_amount,
    Taxes: applicableTax(cart),
    Order_type: orderingType,
    Time_slot: scheduleTimeFormat(cart),
    Discount_amount: cart.reward_applied ? (cart.discount_amount ?? 0) : 0,
  };
}

export function dishFacts({ cart_items: lines = [] }: Partial<CartInfo>) {
  return {
    Item_IDs: lines.map(({ item_id: id }) => id).join(', '),
    Item_names: lines.map(({ name }) => name).join(', '),
  };
}

/**
 * What is reported of a cart once it is paid and gone: to analytics, and to the engagement service with the
 * dishes.
 */
export function purchaseEvents(
  cart: Partial<CartInfo>,
): Record<'normalObject' | 'ctObject', PurchaseEventData> {
  const common = {
    ...cartFacts(cart),
    Offer_type: '',
    Offer_ID: '',
    Payment_method_type: '',
  };
  return {
    normalObject: { ...common, ...dishFacts(cart), value: cart.gross_amount },
    ctObject: { ...common, cartItems: cart.cart_items },
  };
}
