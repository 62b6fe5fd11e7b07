import type { PreOrderFilter } from '@/core/store/types';
import { formatDate } from '@/core/util/dates';

import type { SlotDay, TimeSlot } from './fetchSlotDays';

/** India's time zone, in the backend's writing. */
const ZONE = ' +530';
const SLOT_HOURS = 2;

/** Days come without a year: "March 05 (Friday)". */
const writeDay = (dayId: string, outputFormat: string): string =>
  formatDate({ date: dayId, inputFormat: 'MMMM DD', outputFormat });

/** "March 05, 2027 (Friday)" */
export const dayTitle = (dayId: string): string => writeDay(dayId, 'MMMM DD, YYYY (dddd)');

export const activeSlots = ({ time_slots: slots }: SlotDay): TimeSlot[] =>
  slots.filter(({ active }) => active);

/** What narrows the lists of restaurants to those that take orders for a slot. */
export function slotFilter(dayId: string, slotId: string): PreOrderFilter {
  const day = writeDay(dayId, 'DD/MM/YYYY');
  const start = formatDate({ date: slotId, inputFormat: 'hh:mm A', outputFormat: 'HH:mm' });
  const [hour, minutes] = start.split(':');
  const end = `${String((Number(hour) + SLOT_HOURS) % 24).padStart(2, '0')}:${minutes}`;
  return {
    pre_order_start_time: `${day} ${start}${ZONE}`,
    // Late slots end on the same day by their date: the backend knows what is meant.
    pre_order_end_time: `${day} ${end}${ZONE}`,
    pre_order_available: true,
  };
}

/** "March 05, 2027 (Friday) 07:30 PM" */
export const slotText = (time: string): string =>
  formatDate({
    date: time.replace(ZONE, ''),
    inputFormat: 'DD/MM/YYYY HH:mm',
    outputFormat: 'MMMM DD, YYYY (dddd) hh:mm A',
  });
