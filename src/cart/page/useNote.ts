import { useAppSelector } from '@/core/store/hooks';
import { useWatched } from '@/platform/watched';

import { wishes, wishOf } from '../wishes';

/** The note to the kitchen: what was wished last, or else what the open cart has. */
export function useNote(): string {
  const all = useWatched(wishes);
  return useAppSelector(
    ({ cartReducer: { activeMerchant: merchantId, cartId, cart } }) =>
      wishOf('note', { merchantId, cartId }, all) ?? cart.cooking_instructions ?? '',
  );
}
