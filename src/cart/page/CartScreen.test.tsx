import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigate, navigationRef } from '@/core/navigation/navigationRef';
import type { Answer } from '@/core/net/testBackend';
import { resetReduxAfterPayment } from '@/core/store/cartSlice';
import { store } from '@/core/store/store';

import { beAtHome, cart, line, openCart, pass, route } from './testCart';

beforeEach(beAtHome);
afterEach(() => jest.useRealTimers());

test('a payment may empty the cart under its own screen; the page itself then leads Home', async () => {
  await openCart();
  act(() => navigate('OrderConfirmation'));
  act(() => void store.dispatch(resetReduxAfterPayment()));
  expect(route()?.name).toBe('OrderConfirmation');
  act(() => navigationRef.goBack());
  expect(route()?.name).toBe('Home');
});

test.each<[string, Answer, RegExp]>([
  ['refused', { status: 404, body: {} }, /no items in your cart/],
  ['put off', { status: 422, body: { cart_operations_in_progress: true } }, /Dosa/],
  ['lost', 'offline', /Dosa/],
])('when reading the cart is %s', async (_name, answer, shown) => {
  const read = () => answer;
  await openCart({ 'v1/carts/info': read, 'v1/carts/apply_offer': () => ({ status: 500 }) });
  expect(screen.getByText(shown)).toBeTruthy();
});

test('an outlet that serves the address takes over, with a cart of its own', async () => {
  const answer = { is_serviceable: false, nearest_serviceable_outlet: 8 };
  await openCart({ 'v1/listings/check_serviceability': () => ({ status: 200, body: answer }) });
  expect(screen.queryByText('Dosa')).toBeNull();
  await pass(500);
  expect(route()).toMatchObject({
    name: 'RestaurantsDetails',
    params: { merchantId: 8, forceChange: true, isFromBumper: true, source: 'Cart' },
  });
  expect(store.getState().cartReducer.autoChangedOutlet).toEqual({
    merchant_id: 8,
    new_cart: true,
  });
});

test('quick presses on a line count as one, and the bill follows the reply', async () => {
  const two = { ...cart, cart_items: [{ ...line, quantity: 2 }], gross_amount: 185 };
  let isAdded = false;
  const now = () => ({ status: 200, body: isAdded ? two : cart });
  const requests = await openCart({
    'v1/carts/info': now,
    'v1/carts/add': () => {
      isAdded = true;
      return now();
    },
  });
  const plus = () => screen.getByRole('button', { name: 'Add one more Dosa' });
  for (let press = 0; press < 10; press += 1) fireEvent.press(plus());
  await pass(600);
  expect(requests.filter(({ path }) => path === 'v1/carts/add')).toHaveLength(1);
  expect(screen.getByLabelText('2 in the cart')).toBeTruthy();
  expect(screen.getByText('PAY ₹185')).toBeTruthy();
});
