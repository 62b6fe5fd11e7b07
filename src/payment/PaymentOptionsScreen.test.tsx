/*
 * Checks when a press on the pay button really sends a payment, with the app's own store and a
 * backend that the tests answer. The clock is faked, so timers move on just when a test lets time
 * pass. A test opens the page, chooses a bank, presses, and then counts the requests.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigate, navigationRef } from '@/core/navigation/navigationRef';
import { renderScreen } from '@/core/navigation/renderScreen';
import { answerRequests, type Answer } from '@/core/net/testBackend';
import { setActiveMerchant, setCart, setCartId } from '@/core/store/cartSlice';
import { setPaymentGatewayKey } from '@/core/store/paymentSlice';
import { sessionEnded } from '@/core/store/sessionEnded';
import { store } from '@/core/store/store';
import { toasts } from '@/core/util/toast';
import { keyValueStore } from '@/platform/keyValueStore';

import { choosePaymentMethod } from './choosePaymentMethod';
import PaymentOptions from './PaymentOptionsScreen';

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

// The store is shared, so what one test leaves behind, such as a total of 470, has to be replaced
// before the next one starts.
beforeEach(async () => {
  jest.useFakeTimers();
  await keyValueStore.clear();
  store.dispatch(sessionEnded('logout'));
  store.dispatch(setActiveMerchant(5));
  store.dispatch(setCartId(70));
  store.dispatch(setCart({ cart_id: 70, gross_amount: 450 }));
  store.dispatch(setPaymentGatewayKey({ key: 'rzp_1', customer_id: 'cust_1' }));
});
afterEach(() => jest.useRealTimers());

/** The page, where net banking is about to pay. Its request for a fresh key waits for the test. */
async function openPage() {
  // The promise runs its executor at once, so this already holds the real resolve when openPage
  // returns it.
  let refuse = (_: Answer) => {};
  const key = new Promise<Answer>((resolve) => (refuse = resolve));
  const requests = answerRequests(({ path }) =>
    path === 'v2/payments/generate_key' ? key : { status: 500 },
  );
  const others = { CartScreen: null, SelectBanks: null, OrderConfirmation: null };
  renderScreen({ ...others, PaymentOptions }, 'PaymentOptions');
  await pass(2000);
  // A function, so that requests are counted when the test asks. The path must match in full,
  // which leaves out the one for the key.
  const orders = () => requests.filter(({ path }) => path === 'v2/payments').length;
  return { refuse, orders };
}

/**
 * Stops half a second after the press, before the payment is sent; the second test changes the
 * total in that gap.
 */
const proceed = async () => {
  fireEvent.press(screen.getByRole('button', { name: /^PROCEED TO PAY/ }));
  await pass(500);
};

test('a key that is refused while a bank is chosen leaves the way to pay open', async () => {
  const { refuse, orders } = await openPage();
  act(() => navigate('SelectBanks'));
  // The refusal arrives while the list of banks is in front, before a bank is chosen.
  refuse({ status: 422, body: { message: 'Not now' } });
  await pass(100);
  act(() => choosePaymentMethod({ method: 'netbanking', bank: 'HDFC' }));
  act(() => navigationRef.goBack());
  await pass(100);
  await proceed();
  await pass(600);
  expect(orders()).toBe(1);
});

test('PROCEED TO PAY pays what it says, and no other total unasked', async () => {
  const told: unknown[] = [];
  const stop = toasts.listen(({ message }) => told.push(message));
  const { orders } = await openPage();
  act(() => choosePaymentMethod({ method: 'netbanking', bank: 'HDFC' }));
  await proceed();
  act(() => void store.dispatch(setCart({ cart_id: 70, gross_amount: 470 })));
  await pass(600);
  stop();
  expect(orders()).toBe(0);
  expect(told).toEqual(['Your total is ₹470 now. Please press again to pay it.']);
  // The second press is for ₹470, so exactly one request goes out in all.
  await proceed();
  await pass(600);
  expect(orders()).toBe(1);
});
