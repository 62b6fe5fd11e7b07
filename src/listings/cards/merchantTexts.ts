import type { OrderingType } from '@/core/store/types';
import { strings } from '@/core/tables/strings';

import type { ListingMerchant } from '../merchantTypes';

/** How long a delivery takes, or how far it is for who comes to pick it up. */
export function wayText(
  { delivery_time: minutes, distance }: ListingMerchant,
  orderType: OrderingType,
): string | undefined {
  if (orderType === 'delivery') {
    return minutes === undefined ? undefined : `${minutes} ${strings.lblMins}`;
  }
  return distance === undefined ? undefined : `${distance.toFixed(1)} ${strings.lblKm}`;
}

export const costText = ({ average_spend: spend }: ListingMerchant): string | undefined =>
  spend === undefined ? undefined : `₹${spend} ${strings.lblForTwo}`;
