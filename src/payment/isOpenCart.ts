import { sameId } from '@/core/sameId';
import { store } from '@/core/store/store';

import type { PaidCart } from './api';

/** Whether this is the cart that the menu and the cart page have in front of the person. */
export const isOpenCart = ({ merchantId, cartId }: PaidCart): boolean => {
  const { activeMerchant, cartId: openId } = store.getState().cartReducer;
  return sameId(activeMerchant, merchantId) && sameId(openId, cartId);
};
