/*
 * Builds the analytics events of the cart page on shared cart and dish facts. Two functions send
 * theirs without waiting.
 */
import { combinedEvents } from '@/core/analytics/combinedEvents';
import { cartFacts, dishFacts } from '@/payment/purchaseEvents';

import type { CartInfo } from '../cartTypes';

export const reportCartView = (cart: CartInfo): void =>
  void combinedEvents('view_cart', {
    ...cartFacts(cart),
    ...dishFacts(cart),
    Additional_charges: cart.packaging_charges,
    View_cart_source: 'Restaurant Screen',
  });

/**
 * Accepts a partial cart, so a missing reward is reported as an empty code. The quick payment
 * function below only returns its facts; sending them is up to the caller.
 */
export const reportCheckout = (cart: Partial<CartInfo>): void =>
  void combinedEvents('initiate_checkout', {
    ...cartFacts(cart),
    ...dishFacts(cart),
    currency: 'INR',
    Offer_type: '',
    Promo_code: cart.reward_applied?.promotional_code ?? '',
    Offer_ID: '',
  });

/** What quick payment reports as it begins. */
export const quickPurchaseEvent = (cart: Partial<CartInfo>, method: string | undefined) => ({
  ...cartFacts(cart),
  ...dishFacts(cart),
  Offer_type: '',
  Offer_ID: '',
  Payment_method_type: method,
});
