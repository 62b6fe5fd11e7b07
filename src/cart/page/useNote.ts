import { useAppSelector } from '@/core/store/hooks';
import { useWatched } from '@/platform/watched';

import { owedTo, wishes } from '../wishes';

/** The note to the kitchen: what was wished last, or else what the open cart has. */
export function useNote(): string {
  const {
    activeMerchant: merchantId,
    cartId,
    cart,
  } = useAppSelector(({ cartReducer }) => cartReducer);
  const owed = owedTo({ merchantId, cartId }, useWatched(wishes));
  const wish = owed.find(({ kind }) => kind === 'note');
  return wish?.kind === 'note' ? wish.value : (cart.cooking_instructions ?? '');
}
