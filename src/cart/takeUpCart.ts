import {
  setActiveMerchant,
  setActiveRestaurant,
  setCartId,
  setOrderingType,
} from '@/core/store/cartSlice';
import { store } from '@/core/store/store';
import type { Id, OrderingType } from '@/core/store/types';

import { fetchOutlet } from './fetchOutlet';
import { withdrawMode } from './wishes';

interface EarlierCart {
  id: Id;
  merchant_id: number;
  ordering_type: OrderingType;
}

/** By then the cart's page finds it in the store. */
export const CART_OPENS_AFTER_MS = 500;

/**
 * Makes a cart the open one, and once it has been read, the one that the restaurant's menu goes on with: an
 * old link may name one that is gone. Until the restaurant is known, what the opener knows stands in for it.
 */
export async function takeUpCart(cart: EarlierCart, known: object = {}): Promise<void> {
  const { id, merchant_id, ordering_type } = cart;
  const { dispatch, getState } = store;
  const standIn = { ...known, id: merchant_id };
  dispatch(setActiveRestaurant(standIn));
  dispatch(setActiveMerchant(merchant_id));
  withdrawMode(merchant_id);
  dispatch(setOrderingType(ordering_type));
  dispatch(setCartId(id));

  const { data } = await fetchOutlet(merchant_id);
  // Another restaurant may have been opened meanwhile.
  if (data && getState().cartReducer.activeRestaurant === standIn) {
    dispatch(setActiveRestaurant(data));
  }
}
