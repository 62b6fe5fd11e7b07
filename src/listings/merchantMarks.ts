import type { MarkedRestaurant } from '@/core/marks/marks';

interface Merchant extends Pick<MarkedRestaurant, 'is_saved' | 'is_been_to'> {
  id: number;
}

/** What restaurants whose `id` is the merchant's tell the store of marks. */
export const merchantMarks = (merchants: readonly Merchant[]): MarkedRestaurant[] =>
  merchants.map(({ id, is_saved, is_been_to }) => ({ merchant_id: id, is_saved, is_been_to }));
