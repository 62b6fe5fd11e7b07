import { navigate, navigationRef } from '@/core/navigation/navigationRef';
import { setCart, setCartId } from '@/core/store/cartSlice';
import { openOrdersChange } from '@/core/store/homeSlice';
import { setSuccessObj } from '@/core/store/paymentSlice';
import type { VerifyPaymentResult } from '@/core/store/paymentTypes';
import { store } from '@/core/store/store';
import { AlertType } from '@/core/tables/enums';
import { strings } from '@/core/tables/strings';
import { showToastMessage } from '@/core/util/toast';

import type { PaidCart } from './api';
import { isOpenCart } from './isOpenCart';

/** Where people wait for the end of a payment, or have just read of it: several can ask at once. */
const CHECKOUT = ['CartScreen', 'PaymentOptions', 'SelectBanks', 'OrderConfirmation'];

/**
 * Leads from the checkout of a paid cart to the confirmation. Who has gone on is told where they are,
 * and the cart is emptied there, so that nobody orders it again.
 */
export function tellOfOrder(cart: PaidCart, result: VerifyPaymentResult, isNews: boolean): void {
  const isOpen = isOpenCart(cart);
  const route = navigationRef.isReady() ? navigationRef.getCurrentRoute()?.name : undefined;
  if (isOpen && CHECKOUT.includes(route ?? '')) {
    store.dispatch(setSuccessObj(result));
    return navigate('OrderConfirmation');
  }
  if (isOpen) {
    store.dispatch(setCart({}));
    store.dispatch(setCartId(null));
  }
  if (!isOpen && !isNews) return;
  // Home fetches the orders again, which show this one in place of the cart.
  store.dispatch(openOrdersChange());
  showToastMessage({ type: AlertType.Success, message: strings.lblOrderConfirm });
}
