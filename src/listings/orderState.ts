import type { OrderingType } from '@/core/store/types';
import { strings } from '@/core/tables/strings';

import type { ListingMerchant } from './merchantTypes';

export interface OrderState {
  canOrder: boolean;
  /** Why it can't take the order, or only in one way. */
  note?: string;
  /** "Opens at 07:00 PM" */
  opensAt?: string;
  /** It takes orders for now and for later. */
  takesPreOrders?: boolean;
}

/**
 * Whether a restaurant can take the order, as its card shows it. With a slot chosen, one that takes
 * orders ahead may be closed now.
 */
export function orderStateOf(
  merchant: ListingMerchant,
  orderType: OrderingType,
  hasSlot = false,
): OrderState {
  if (orderType === 'delivery') {
    if (merchant.delivery_possible === false) {
      return { canOrder: false, note: strings.DOES_NOT_DELIVERY_TO_LOCATION };
    }
    if (merchant.serviceable_after_delivery_radius_limit === false) {
      return { canOrder: false, note: strings.CURRENTLY_NOT_SERVICEABLE };
    }
  }
  const isClosed = merchant.open_now === false || merchant.on_demand === false;
  const waitsForSlot = merchant.is_pre_order && (hasSlot || merchant.open_now !== false);
  const later = merchant.is_pre_order && !merchant.pre_order_only && { takesPreOrders: true };
  if (isClosed && !waitsForSlot) {
    const opensAt = merchant.next_open_time?.trim() || undefined;
    return { canOrder: false, note: strings.CLOSED_FOR_ORDERS, opensAt, ...later };
  }
  if (merchant.pre_order_only) return { canOrder: true, note: strings.ONLY_PRE_ORDER };
  return { canOrder: true, ...later };
}
