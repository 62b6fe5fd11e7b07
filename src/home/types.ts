import type { ListingMerchant } from '@/listings/merchantTypes';

/** Restaurants that belong together, and the filters that list all of them. */
export interface MerchantCategory {
  id: number;
  title: string;
  merchants: ListingMerchant[];
  filters: Record<string, unknown>;
}

export interface TimeSlot {
  /** "07:30 PM" */
  id: string;
  title: string;
  active: boolean;
}

/** A day for which orders can be scheduled. */
export interface SlotDay {
  /** "March 05 (Wednesday)": the year is left to the reader. */
  id: string;
  time_slots: (TimeSlot | null)[];
}
