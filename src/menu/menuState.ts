import type { MerchantDetail } from '@/cart/outletTypes';
import type { OrderingType } from '@/core/store/types';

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
  /** The outlet has no slot for the time that was chosen, here or on Home. */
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
