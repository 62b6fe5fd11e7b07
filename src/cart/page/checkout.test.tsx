import { act, fireEvent, screen } from '@testing-library/react-native';

import type { Answer } from '@/core/net/testBackend';
import { resetPaymentRedux, setErrorObj } from '@/core/store/paymentSlice';
import { store } from '@/core/store/store';
import { rememberPayment } from '@/payment/unansweredPayments';
import { keyValueStore } from '@/platform/keyValueStore';

import { beAtHome, cart, openCart, pass, route, type Answers } from './testCart';

const upi = { id: 'token_1', method: 'upi', last_used: '2027-01-02', upi: 'asha@ybl' };
const card = { id: 'token_2', method: 'card', last_used: '2027-01-01', card: { last4: '1111' } };

const press = async (name: string | RegExp) => {
  fireEvent.press(screen.getByRole('button', { name }));
  await pass(600);
};

/** The cart page of somebody who has paid with these before. */
const openWith = (tokens: object, answers: Answers = {}) =>
  openCart({
    'v2/payments/generate_key': () => ({ status: 200, body: { key: 'rzp_1', tokens } }),
    ...answers,
  });

beforeEach(async () => {
  beAtHome();
  await keyValueStore.clear();
  store.dispatch(resetPaymentRedux());
});
afterEach(() => jest.useRealTimers());

test('PAY uses what it says; when the total has changed the person agrees to the new one', async () => {
  const refusal = { error_code: 20, message: 'New prices', cart_info: { gross_amount: 99 } };
  const orders = { 'v2/payments': () => ({ status: 422, body: refusal }) };
  const requests = await openWith({ saved_vpa: [upi], saved_cards: [card] }, orders);
  expect(screen.getByRole('button', { name: /^Pay using asha@ybl/ })).toBeTruthy();
  const readings = () => requests.filter(({ path }) => path === 'v1/carts/info').length;
  const before = readings();
  await press(/^PAY ₹95/);
  expect(screen.getByText(/from ₹95 to ₹99/)).toBeTruthy();
  expect(readings()).toBe(before + 1);
  await press('PAY ₹99');
  expect(route()?.name).toBe('PaymentOptions');
  expect(store.getState().cartReducer.quickPayment).toBeNull();
});

test('PAY waits for a dish that is still on its way, and for a yes to the new total', async () => {
  let total = 95;
  const reply = () => ({ status: 200, body: { ...cart, gross_amount: total } });
  let answer = (_: Answer) => {};
  const late = new Promise<Answer>((resolve) => (answer = resolve));
  const requests = await openWith(
    { saved_vpa: [upi] },
    { 'v1/carts/add': () => late, 'v1/carts/info': reply },
  );
  const orders = () => requests.filter(({ path }) => path === 'v2/payments');
  await press('Add one more Dosa');
  await press(/^PAY ₹95/);
  expect(orders()).toEqual([]);
  total = 185;
  answer(reply());
  await pass(100);
  expect(orders()).toEqual([]);
  await press(/^PAY ₹185/);
  expect(orders()).toHaveLength(1);
});

test('an address whose change got no reply is put on the cart before it is paid', async () => {
  let isOnline = false;
  const reply = (): Answer => (isOnline ? { status: 200, body: cart } : 'offline');
  const requests = await openWith(
    { saved_vpa: [upi] },
    { 'v1/carts/700': reply, 'v1/carts/info': reply },
  );
  isOnline = true;
  requests.length = 0;
  await press(/^PAY ₹95/);
  expect(requests).toMatchObject([
    { method: 'put', path: 'v1/carts/700', body: { address_id: 3 } },
    { path: 'v2/payments' },
  ]);
});

test('a saved card pays once its CVV is there; the chip leads to the other ways', async () => {
  const requests = await openWith({ saved_cards: [card] });
  await press(/^PAY ₹95/);
  expect(screen.getByText(/card ending in 1111/)).toBeTruthy();
  expect(requests.some(({ path }) => path === 'v2/payments')).toBe(false);
  fireEvent.changeText(screen.getByPlaceholderText('CVV'), '123');
  await press('CONFIRM');
  expect(requests.some(({ path }) => path === 'v2/payments')).toBe(true);
  expect(screen.getByText('Payment failed')).toBeTruthy();
  await press('Close');
  await press(/^Pay using \*{4} 1111/);
  expect(route()?.name).toBe('PaymentOptions');
});

test('without anything saved PAY leads to all ways to pay', async () => {
  await openWith({});
  await press(/^PAY ₹95/);
  expect(route()?.name).toBe('PaymentOptions');
});

test('a payment that was cut off is asked about, and leads to the confirmation', async () => {
  await rememberPayment({ merchantId: 5, cartId: 700 }, { razorpay_order_id: 'order_1' });
  await openWith(
    {},
    {
      'v2/payments/verify': () => ({ status: 200, body: { order_id: 900 } }),
    },
  );
  expect(route()?.name).toBe('OrderConfirmation');
  expect(store.getState().paymentReducer.successObj).toEqual({ order_id: 900 });
});

test('a payment that nobody could be asked about is asked about again, not called unpaid', async () => {
  await rememberPayment({ merchantId: 5, cartId: 700 }, { razorpay_order_id: 'order_1' });
  let isUp = false;
  const verify = () => (isUp ? { status: 200, body: { order_id: 900 } } : { status: 502 });
  await openWith({}, { 'v2/payments/verify': verify });
  await pass(10_000);
  act(() => void store.dispatch(setErrorObj({ error: { description: 'Not verified' } })));
  isUp = true;
  await press('Close');
  expect(route()?.name).toBe('OrderConfirmation');
});
