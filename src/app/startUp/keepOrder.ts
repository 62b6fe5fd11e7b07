import { CommonActions } from '@react-navigation/native';

import { navigate, navigationRef } from '@/core/navigation/navigationRef';
import { askToSignIn } from '@/core/session/askToSignIn';
import { keepForReturn } from '@/core/session/person';
import { resetOrderTo } from '@/core/store/cartSlice';
import { setErrorObj } from '@/core/store/paymentSlice';
import { store } from '@/core/store/store';
import { stack } from '@/core/tables/routes';
import { closeLayers } from '@/ui/popups/layers';

/** Where dishes are put into the cart, and the cart itself. */
const ordering: readonly string[] = [
  stack.RESTAURANT_DETAILS,
  stack.SEARCH_RESTAURANT_ITEM,
  stack.CART_SCREEN,
];
/** What lies over the cart and is of no use without it. */
const overCart: readonly string[] = [
  stack.COUPON_SCREEN,
  stack.PAYMENT_SCREEN,
  stack.SELECT_BANKS,
  'ServiceableAddressess',
  stack.TOKEN_DISCOUNT_INFO_POPUP,
];

/** Without an account nobody sees a cart, and its pages have nothing to show. */
function goToSignIn(): void {
  const page = navigationRef.isReady() ? navigationRef.getCurrentRoute()?.name : undefined;
  if (page === undefined || ![...ordering, ...overCart].includes(page)) return;
  closeLayers();
  if (overCart.includes(page)) {
    navigationRef.dispatch(CommonActions.navigate('CartScreen', undefined, { merge: true }));
  }
  askToSignIn({ navigate });
}

/**
 * Whoever is ordering when their token is refused signs in again and goes on with their cart. Its page
 * first asks about a payment that was cut off.
 */
export function keepOrder(): void {
  keepForReturn(() => {
    const { cartReducer: order } = store.getState();
    goToSignIn();
    return () => {
      const { dispatch, getState } = store;
      // Since then they have looked at another restaurant.
      if (getState().cartReducer.activeMerchant !== 0) return;
      dispatch(resetOrderTo(order));
      // What was said to a guest about their payment counts for nothing.
      dispatch(setErrorObj(null));
    };
  });
}
