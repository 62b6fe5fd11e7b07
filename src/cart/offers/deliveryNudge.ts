import { strings } from '@/core/tables/strings';

import type { CartInfo } from '../cartTypes';
import type { MerchantDetail } from '../outletTypes';

export interface DeliveryNudge {
  message: string;
  isUnlocked: boolean;
}

/** How far a cart is from free delivery, in whole rupees; null where there is nothing to say. */
export function deliveryNudge(
  cart: Partial<CartInfo>,
  restaurant: Partial<MerchantDetail>,
): DeliveryNudge | null {
  if (!restaurant.free_delivery_available || cart.delivery_charges === undefined) return null;
  if (cart.free_delivery_applied) {
    return { message: strings.FREE_DELIVERY_UNLOCKED, isUnlocked: true };
  }
  const { free_delivery_min_order_value: minimum = 0 } = restaurant;
  const missing = Math.trunc(minimum) - Math.trunc(cart.sub_total ?? 0);
  if (missing <= 0) return null;
  const message = `Add items worth ₹${missing} more to unlock free delivery`;
  return { message, isUnlocked: false };
}
