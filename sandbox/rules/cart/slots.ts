import type { SlotDay } from '@/listings/slots/fetchSlotDays';

import { clockText, IndiaTime } from '../../clock';
import type { Sent } from '../../sent';

const FIRST = 8 * 60;
const LAST = 22 * 60 + 30;
const STEP = 30;
/** A kitchen needs this long before the first slot it can promise. */
const NOTICE = 60;
const DAYS = 5;

/** The days and times that an order can be scheduled for. A day whose last slot has passed is left out. */
export function slotDays(now: IndiaTime): Sent<SlotDay>[] {
  const days: Sent<SlotDay>[] = [];
  for (let ahead = 0; days.length < DAYS; ahead++) {
    const day = now.midnight.plusMinutes(ahead * 1440);
    const earliest = ahead === 0 ? now.minutes + NOTICE : 0;
    if (earliest > LAST) continue;
    const slots: SlotDay['time_slots'] = [];
    for (let minutes = FIRST; minutes <= LAST; minutes += STEP) {
      slots.push({
        id: clockText(minutes),
        title: clockText(minutes),
        active: minutes >= earliest,
      });
    }
    days.push({ id: day.dayName, time_slots: slots });
  }
  return days;
}

/** Reads "05/03/2027 19:30 +530"; the plus may have become a space on its way. */
export function slotTime(value: string): IndiaTime | null {
  const found = /^(\d\d)\/(\d\d)\/(\d{4}) (\d\d):(\d\d)/.exec(value);
  if (!found) return null;
  const [day, month, year, hour, minute] = found.slice(1).map(Number) as [
    number,
    number,
    number,
    number,
    number,
  ];
  return IndiaTime.of(year, month, day, hour * 60 + minute);
}
