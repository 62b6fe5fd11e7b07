import { combinedEvents } from '@/core/analytics/combinedEvents';
import { store } from '@/core/store/store';
import { scheduleTimeFormat } from '@/payment/scheduleTimeFormat';

import type { CartInfo } from '../cartTypes';
import { applicableTax } from './cartSums';

/** What every event about a whole cart tells. */
function propertiesOf(cart: Partial<CartInfo>) {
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

function dishesOf({ cart_items: lines = [] }: Partial<CartInfo>) {
  return {
    Item_IDs: lines.map(({ item_id: id }) => id).join(', '),
    Item_names: lines.map(({ name }) => name).join(', '),
  };
}

export const reportCartView = (cart: CartInfo): void =>
  void combinedEvents('view_cart', {
    ...propertiesOf(cart),
    ...dishesOf(cart),
    Additional_charges: cart.packaging_charges,
    View_cart_source: 'Restaurant Screen',
  });

export const reportCheckout = (cart: Partial<CartInfo>): void =>
  void combinedEvents('initiate_checkout', {
    ...propertiesOf(cart),
    ...dishesOf(cart),
    currency: 'INR',
    Offer_type: '',
    Promo_code: cart.reward_applied?.promotional_code ?? '',
    Offer_ID: '',
  });

/** What quick payment reports as it begins. */
export const quickPurchaseEvent = (cart: Partial<CartInfo>, method: string | undefined) => ({
  ...propertiesOf(cart),
  ...dishesOf(cart),
  Offer_type: '',
  Offer_ID: '',
  Payment_method_type: method,
});

/** What the payment screens report once the order is paid, when the cart has gone. */
export function purchaseEvents(cart: Partial<CartInfo>) {
  const common = {
    ...propertiesOf(cart),
    Offer_type: '',
    Offer_ID: '',
    Payment_method_type: '',
  };
  return {
    objPurchaseEvent: { ...common, ...dishesOf(cart), value: cart.gross_amount },
    objCTpurchaseEvent: { ...common, cartItems: cart.cart_items },
  };
}
