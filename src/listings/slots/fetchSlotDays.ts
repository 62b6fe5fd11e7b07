import { apiEndpoints } from '@/core/net/endpoints';
import { flag, listOf, needed, or, record, text, type Read } from '@/core/net/records';
import { getRequestCall } from '@/core/net/requests';

export type TimeSlot = Read<typeof readSlot>;
const readSlot = record({
  /** "07:30 PM" */
  id: needed(text),
  title: or(text, ''),
  active: or(flag, false),
});

/** A day for which orders can be scheduled. */
export type SlotDay = Read<typeof readSlotDay>;
const readSlotDay = record({
  /** "March 05 (Wednesday)": the year is left to the reader. */
  id: needed(text),
  time_slots: or(listOf(readSlot), []),
});

/** The days and times that an order can be scheduled for; null when they can't be had. */
export async function fetchSlotDays(signal?: AbortSignal): Promise<SlotDay[] | null> {
  const { data } = await getRequestCall(apiEndpoints.GET_DATE_TIME_SLOT, {}, 'v1/', {
    read: listOf(readSlotDay),
    signal,
  });
  return data;
}
