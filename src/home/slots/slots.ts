import type { PreOrderFilter } from '@/core/store/types';
import { formatDate, readDate } from '@/core/util/dates';

import type { SlotDay, TimeSlot } from '../types';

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
  const start = readDate(slotId, 'hh:mm A') ?? new Date(NaN);
  const end = new Date(start);
  end.setHours(start.getHours() + SLOT_HOURS);
  const write = (time: Date) => formatDate({ date: time, outputFormat: 'HH:mm' });
  return {
    pre_order_start_time: `${day} ${write(start)}${ZONE}`,
    // Late slots end on the same day by their date: the backend knows what is meant.
    pre_order_end_time: `${day} ${write(end)}${ZONE}`,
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
