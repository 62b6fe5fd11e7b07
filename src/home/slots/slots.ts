import type { PreOrderFilter } from '@/core/store/types';
import { formatDate, readDate } from '@/core/util/dates';

import type { SlotDay, TimeSlot } from '../types';

/** India's time zone, in the backend's writing. */
const ZONE = ' +530';
const SLOT_HOURS = 2;

/** Days come without a year. At the end of December, those of January belong to the next one. */
function dateOf(dayId: string): Date | null {
  const now = new Date();
  const [monthAndDay = ''] = dayId.split(' (');
  const isNextYear = now.getMonth() === 11 && monthAndDay.startsWith('January');
  const year = now.getFullYear() + (isNextYear ? 1 : 0);
  return readDate(`${monthAndDay} ${year}`, 'MMMM DD YYYY');
}

/** "March 05, 2027 (Friday)" */
export const dayTitle = (dayId: string): string =>
  formatDate({ date: dateOf(dayId), outputFormat: 'MMMM DD, YYYY (dddd)' });

export const activeSlots = ({ time_slots: slots }: SlotDay): TimeSlot[] =>
  slots.filter(({ active }) => active);

/** What narrows the lists of restaurants to those that take orders for a slot. */
export function slotFilter(dayId: string, slotId: string): PreOrderFilter {
  const day = formatDate({ date: dateOf(dayId), outputFormat: 'DD/MM/YYYY' });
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
