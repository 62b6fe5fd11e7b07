import type { CartInfo } from '@/cart/cartTypes';
import type { MerchantDetail } from '@/cart/outletTypes';
import type { OrderingType, PreOrderSelection } from '@/core/store/types';
import { formatIndianTime } from '@/core/util/dates';

import type { RestaurantMenu } from './menuTypes';
import type { PreviousOrder, SiblingOutlet } from './outletTypes';

export interface MenuState {
  /** The outlet in front. */
  merchantId: number;
  restaurant: MerchantDetail | undefined;
  /** Empty until the outlet has said what it offers. */
  mode: OrderingType | '';
  menu: RestaurantMenu | undefined;
  /** A menu is on its way. */
  isLoading: boolean;
  /** The last attempt to renew it has failed. */
  isOld: boolean;
  slot: PreOrderSelection | null;
  /** The outlet has no slot for the time that Home is narrowed to. */
  isSlotMissed: boolean;
  previousOrder: PreviousOrder | null;
  /** Outlets of the same restaurant that can take the order, best first. */
  outlets: SiblingOutlet[];
  /** Whether a better outlet is suggested. Once closed, it stays closed. */
  suggestion: 'none' | 'offered' | 'closed';
  /** The request that the server failed at, or without which there is nothing to show. */
  broken: { at: 'outlet' | 'menu'; isServerError: boolean; isGone: boolean } | null;
  isRetrying: boolean;
  isScheduling: boolean;
  /** Nobody could say whether the outlet serves the place: without that it may have no dish to add. */
  isUnchecked: boolean;
  /** The tour that explains what to do when nobody delivers now. */
  isTouring: boolean;
}

export const newMenu = (merchantId: number): MenuState => ({
  merchantId,
  restaurant: undefined,
  mode: '',
  menu: undefined,
  isLoading: true,
  isOld: false,
  slot: null,
  isSlotMissed: false,
  previousOrder: null,
  outlets: [],
  suggestion: 'none',
  broken: null,
  isRetrying: false,
  isScheduling: false,
  isUnchecked: false,
  isTouring: false,
});

/** The slot that a cart has, as the menu keeps it. */
export function slotOfCart(cart: Partial<CartInfo>, merchantId: number): PreOrderSelection | null {
  const { schedule_time: date, ordering_type: mode = 'delivery' } = cart;
  if (!date) return null;
  const time = formatIndianTime(date, 'HH:mm');
  return {
    merchant_id: merchantId,
    ordering_type: mode,
    order_day: formatIndianTime(date, 'DD MMMM'),
    start_time: time,
    end_time: time,
  };
}

/** The slot as menus are asked for. */
export function slotQuery(slot: PreOrderSelection | null, cart: Partial<CartInfo>) {
  if (!slot) return {};
  if (slot.strDate !== undefined) {
    return { pre_order_date: slot.strDate, pre_order_time: slot.strTime.id };
  }
  const date = cart.schedule_time;
  return {
    pre_order_date: formatIndianTime(date, 'MMMM DD, YYYY (dddd)'),
    pre_order_time: formatIndianTime(date, 'hh:mm A'),
  };
}
