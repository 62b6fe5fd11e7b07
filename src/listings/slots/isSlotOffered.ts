import type { PreOrderFilter } from '@/core/store/types';

import { fetchSlotDays } from './fetchSlotDays';
import { activeSlots, slotFilter } from './slots';

/** Whether orders are still taken for a time that was chosen before. Yes where nobody can say. */
export async function isSlotOffered({ pre_order_start_time: start }: PreOrderFilter) {
  const days = await fetchSlotDays();
  return (
    !days ||
    days.some((day) =>
      activeSlots(day).some(({ id }) => slotFilter(day.id, id).pre_order_start_time === start),
    )
  );
}
