import { anyRecord, listOf, needed, number, or, record, text, type Read } from '@/core/net/records';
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
