import { combinedEvents } from '@/core/analytics/combinedEvents';
import { setSelectedPaymentMethod } from '@/core/store/paymentSlice';
import type { SelectedPaymentMethod } from '@/core/store/paymentTypes';
import { store } from '@/core/store/store';

/** The person picks a way to pay. Every row that shows one marks itself from the store. */
export function choosePaymentMethod(selection: SelectedPaymentMethod): void {
  void combinedEvents('update_payment_method', {
    Cart_ID: store.getState().cartReducer.cartId,
    Payment_method: selection.method,
    Selection_type: 'Manual',
  });
  store.dispatch(setSelectedPaymentMethod(selection));
}
