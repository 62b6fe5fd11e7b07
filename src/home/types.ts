import {
  anyRecord,
  flag,
  listOf,
  needed,
  number,
  or,
  record,
  text,
  type Read,
} from '@/core/net/records';
import { readMerchant } from '@/listings/merchantTypes';

/** Restaurants that belong together, and the filters that list all of them. */
type Category = Read<typeof readCategory>;
export const readCategory = record({
  id: needed(number),
  title: or(text, ''),
  merchants: or(listOf(readMerchant), []),
  filters: or(anyRecord, {}),
});
declare module '@/core/store/types' {
  interface MerchantCategory extends Category {}
}

export type { MerchantCategory } from '@/core/store/types';

export type TimeSlot = Read<typeof readSlot>;
const readSlot = record({
  /** "07:30 PM" */
  id: needed(text),
  title: or(text, ''),
  active: or(flag, false),
});

/** A day for which orders can be scheduled. */
export type SlotDay = Read<typeof readSlotDay>;
export const readSlotDay = record({
  /** "March 05 (Wednesday)": the year is left to the reader. */
  id: needed(text),
  time_slots: or(listOf(readSlot), []),
});
