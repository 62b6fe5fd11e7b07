/*
 * Records a purchase with CleverTap as a charged event: the details go first, with amounts turned
 * into text, and the cart lines follow as a list of their own, empty if there are none.
 */
import { cleverTap } from '@/platform/services/cleverTap';

export interface ChargedPurchase {
  Gross_amount?: number | string;
  Taxes?: number | string;
  Cart_value?: number | string;
  Discount_amount?: number | string;
  Payment_method_type?: string;
  /** The cart lines as the cart's reply gave them. */
  cartItems?: readonly object[];
}

/**
 * Null and undefined both stay out, instead of arriving as the words "null" or "undefined"; 0 is a
 * real amount and becomes "0".
 */
const asText = (amount?: number | string) => (amount == null ? undefined : String(amount));

/** The engagement service's record of a purchase. */
export function CTChargedEvent(purchase: ChargedPurchase): void {
  // The purchase date is the moment of this call, so call it when the purchase happens.
  cleverTap.recordChargedEvent(
    {
      totalValue: asText(purchase.Gross_amount),
      purchase_date: new Date(),
      Taxes: asText(purchase.Taxes),
      Cart_value: asText(purchase.Cart_value),
      Discount_amount: asText(purchase.Discount_amount),
      Payment_method_type: purchase.Payment_method_type,
    },
    purchase.cartItems ?? [],
  );
}
