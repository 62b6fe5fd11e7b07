/*
 * Follows payments whose end is unknown when the cart page asks v2/payments/verify about them.
 * Three tests keep such a payment with payAndReload before openWith, so that it is there when the
 * page opens; the last one makes the payment itself and loses its result. The verify replies then
 * decide between the confirmation, another question and an emptied cart.
 */
import { act, screen } from '@testing-library/react-native';

import { navigationRef } from '@/core/navigation/navigationRef';
import type { Answer } from '@/core/net/testBackend';
import { setErrorObj } from '@/core/store/paymentSlice';
import { store } from '@/core/store/store';
import { strings } from '@/core/tables/strings';
import { keepPayment } from '@/payment/keptPayments';
import { keyValueStore } from '@/platform/keyValueStore';

import { beAtHome, cart, openWith, pass, press, route, upi } from './testCart';

/** Nobody heard how the payment of the cart ended. */
const payAndReload = () =>
  keepPayment({
    ...{ merchant_id: 5, cart_id: 700, payload: { razorpay_order_id: 'order_1' } },
    ...{ begun_at: 0, dishes: '', terms: '', purchase: { restaurant: {} } },
  });

// What one test leaves in storage must not reach the next.
beforeEach(async () => {
  beAtHome();
  await keyValueStore.clear();
});
afterEach(() => jest.useRealTimers());

test('a payment that was cut off is asked about before PAY can be pressed, and leads to the confirmation', async () => {
  await payAndReload();
  let answer = (_: Answer) => {};
  const late = new Promise<Answer>((resolve) => (answer = resolve));
  await openWith({}, { 'v2/payments/verify': () => late });
  // While the reply is held back PAY stays disabled, as a second payment could otherwise be
  // started for the same cart.
  expect(screen.getByRole('button', { name: /^PAY ₹95/ })).toBeDisabled();
  answer({ status: 200, body: { order_id: 900 } });
  await pass(100);
  expect(route()?.name).toBe('OrderConfirmation');
  expect(store.getState().paymentReducer.successObj).toEqual({ order_id: 900 });
});

test('a payment that nobody could be asked about is asked about again, not called unpaid', async () => {
  await payAndReload();
  let isUp = false;
  const verify = () => (isUp ? { status: 200, body: { order_id: 900 } } : { status: 502 });
  await openWith({}, { 'v2/payments/verify': verify });
  await pass(10_000);
  // The error is put in the store by hand. Closing it has to ask the backend again, which by now
  // knows of order 900.
  act(() => void store.dispatch(setErrorObj({ error: { description: 'Not verified' } })));
  isUp = true;
  await press('Close');
  expect(route()?.name).toBe('OrderConfirmation');
});

test('who goes back to the menu while the bank thinks finds no cart there once it is paid', async () => {
  await payAndReload();
  // Read anew at each request, so the change below reaches the next question about the payment.
  let answer: Answer = { status: 200, body: { payment_pending: true, time_left: 30 } };
  await openWith({}, { 'v2/payments/verify': () => answer });
  act(() => navigationRef.goBack());
  answer = { status: 200, body: { order_id: 900 } };
  await pass(6000);
  expect(route()?.name).not.toBe('OrderConfirmation');
  // The cart is emptied although its page is no longer in front, while the outlet stays chosen.
  expect(store.getState().cartReducer).toMatchObject({ cart: {}, cartId: null, activeMerchant: 5 });
});

test('a payment without an answer, whose cart has gone, is still being checked', async () => {
  let isPlaced = false;
  let verified: Answer = { status: 502 };
  const gone = (): Answer =>
    isPlaced ? { status: 404, body: { message: 'No cart' } } : { status: 200, body: cart };
  // From the order on, readings of the cart give 404 and verify gives 502. A cart that is gone may
  // have been paid, so the page must say "not verified" and not "failed".
  const order = () => {
    isPlaced = true;
    return { status: 200, body: { order_id: 'order_2', key: 'rzp_1', amount: 9500 } };
  };
  await openWith(
    { saved_vpa: [upi] },
    { 'v1/carts/info': gone, 'v2/payments': order, 'v2/payments/verify': () => verified },
  );
  await press(/^PAY ₹95/);
  await pass(10_000);
  expect(screen.getByText(strings.lblPaymentNotVerifiedTitle)).toBeTruthy();
  expect(screen.queryByText(strings.lblPaymentFailed)).toBeNull();
  verified = { status: 200, body: { order_id: 901 } };
  // The check still works without a cart to read, and order 901 leads to the confirmation.
  await press(strings.btnVerifyPayment);
  expect(route()?.name).toBe('OrderConfirmation');
});
