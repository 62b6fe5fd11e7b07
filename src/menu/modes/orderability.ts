import type { MerchantDetail } from '@/cart/outletTypes';
import type { ServiceabilityResult } from '@/core/store/types';

type Outlet = Pick<MerchantDetail, 'ordering_types' | 'on_demand' | 'pre_order'>;

/** Whether the outlet delivers to the active place at once. */
export const canOrderNow = (
  outlet: Partial<Outlet>,
  answer: ServiceabilityResult | null,
): boolean => outlet.on_demand === true && answer?.is_serviceable === true;

/** Whether the outlet takes the order as it is: at once, or for a slot that is chosen. */
export const takesOrder = (
  outlet: Partial<Outlet>,
  answer: ServiceabilityResult | null,
  hasSlot: boolean,
): boolean => canOrderNow(outlet, answer) || (outlet.pre_order === true && hasSlot);

/** What somebody has to know who has chosen a time on Home that isn't a slot of the outlet. */
export const missedSlotNotice = ({ pre_order: takesPreOrders }: Outlet): string =>
  takesPreOrders
    ? 'There is no slot here for the time you chose. Pick another one, or order for now.'
    : 'This restaurant takes no orders for later. Yours will be made right away.';

/** Why the outlet can't take the order as it is. Empty when it can, or when nobody says why. */
export function obstacle(
  outlet: Outlet,
  answer: ServiceabilityResult | null,
  hasSlot: boolean,
): string {
  if (outlet.ordering_types.length === 0 || takesOrder(outlet, answer, hasSlot)) return '';
  return answer?.message ?? '';
}
