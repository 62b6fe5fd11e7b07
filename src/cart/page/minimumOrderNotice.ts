/*
 * Measures a cart's sub total against the outlet's minimum for one ordering mode and words what is
 * missing.
 */
import type { OrderingType } from '@/core/store/types';
import { strings } from '@/core/tables/strings';
import { rupees } from '@/core/text/rupees';

import type { CartInfo } from '../cartTypes';
import type { MerchantDetail } from '../outletTypes';

/** Why a cart is too small to be ordered; null when it isn't. */
export function minimumOrderNotice(
  { sub_total: total }: Partial<CartInfo>,
  { minimum_order_value: minima }: Partial<MerchantDetail>,
  mode: OrderingType,
): string | null {
  // A mode without a minimum counts as 0.
  const minimum = minima?.[mode] ?? 0;
  // An unknown total gives no notice either.
  if (total === undefined || total >= minimum) return null;
  // 200 - 150 becomes "50.00".
  const missing = (minimum - total).toFixed(2);
  return `${strings.lblMinOrderValue} ${rupees(minimum)}. ${strings.lblPleaseAddAdditional}${missing}${strings.lblPleaseAddAdditionalRest}`;
}
