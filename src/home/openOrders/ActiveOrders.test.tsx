/*
 * Runs the strip of open orders against a simulated backend, with the real store, storage and
 * navigation state behind it. Fake timers drive everything, so after a press or a reply the tests
 * let time pass before they look at the route or the screen. The store outlives a single test,
 * which is why it is reset before each one.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigate, navigationRef } from '@/core/navigation/navigationRef';
import { renderScreen } from '@/core/navigation/renderScreen';
import { answerRequests, type Answer } from '@/core/net/testBackend';
import { cartAt } from '@/core/session/merchantCarts';
import { signOut } from '@/core/session/signOut';
import { setUserProfile } from '@/core/store/cartSlice';
import { closeBottomBumper } from '@/core/store/homeSlice';
import { store } from '@/core/store/store';
import { keyValueStore } from '@/platform/keyValueStore';

import { ActiveOrders } from './ActiveOrders';

const entry = (name: string, id: number | string, page: string) => ({
  name,
  message: 'On its way',
  redirect_url: { page, id, merchant_id: 12, ordering_type: 'take_away' },
});
/**
 * Four entries give three cards, because the last has no redirect_url and is dropped on reading.
 * One id is a string on purpose: '7302' has to work like a number.
 */
const orders = [
  entry('Steam & Pleat', 7301, 'track_order'),
  entry('Bun Maska Bureau', '7302', 'order_status'),
  entry('Toddy Shop Tales', 55, 'view_cart'),
  { name: 'No order at all' },
];

beforeEach(async () => {
  jest.useFakeTimers();
  await signOut('logout');
  // A new run of the app.
  store.dispatch(closeBottomBumper([]));
  // Without a viewer id the strip would request nothing.
  store.dispatch(setUserProfile({ id: 7 }));
});
afterEach(() => jest.useRealTimers());

/**
 * The async variant lets promises settle between timers, and act applies the state updates they
 * cause.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const route = () => navigationRef.getCurrentRoute();

/**
 * Paths not named here are answered with the orders. The summary fails with 500 unless a test
 * supplies one.
 */
async function open(shown: unknown[], summary: Answer | Promise<Answer> = { status: 500 }) {
  answerRequests(({ path }) => {
    if (path.endsWith('order_summary')) return summary;
    if (path === 'v1/listings/12') return { status: 200, body: { id: 12, name: 'Toddy Shop' } };
    return { status: 200, body: shown };
  });
  renderScreen({
    Home: ActiveOrders,
    OrderStatusNoMap: null,
    OrderDetails: null,
    CartScreen: null,
    SearchItem: null,
  });
  await pass(10);
}

test('a press opens the way of the order, its summary or the cart', async () => {
  const summary = { id: 7302, restaurant_details: { id: 1014 } };
  await open(orders, { status: 200, body: summary });
  expect(screen.getAllByText('On its way')).toHaveLength(3);
  // The restaurant's menu goes on with that cart, though another device began it.
  expect(await cartAt(12)).toBe(55);

  fireEvent.press(screen.getByText('TRACK ORDER'));
  await pass(10);
  expect(route()).toMatchObject({ name: 'OrderStatusNoMap', params: { orderId: 7301 } });

  act(() => navigationRef.goBack());
  await pass(10);
  fireEvent.press(screen.getByText('VIEW DETAILS'));
  await pass(10);
  expect(route()).toMatchObject({ name: 'OrderDetails', params: { item: summary } });

  act(() => navigationRef.goBack());
  await pass(10);
  fireEvent.press(screen.getByText('VIEW CART'));
  // The cart screen opens only after a fixed wait, which these 600 ms have to cover; 10 would do
  // for the other two.
  await pass(600);
  expect(route()).toMatchObject({ name: 'CartScreen', params: { isFromBumper: true } });
  expect(store.getState().cartReducer).toMatchObject({
    cartId: 55,
    activeMerchant: 12,
    orderingType: 'take_away',
    activeRestaurant: { id: 12, name: 'Toddy Shop' },
  });
});

test('a summary that comes late leaves people where they have gone', async () => {
  // A promise runs its executor at once, so reply is already the real resolver when the orders are
  // opened. The empty function only gives it a type and a first value.
  let reply = (_: Answer) => {};
  await open(orders, new Promise((resolve) => (reply = resolve)));
  fireEvent.press(screen.getByText('VIEW DETAILS'));
  act(() => navigate('SearchItem'));
  reply({ status: 200, body: { id: 7302 } });
  await pass(10);
  expect(route()?.name).toBe('SearchItem');
});

test.each([
  ['', undefined],
  [', also after unreadable ones', '[{"redirect'],
])('all that was dismissed stays away in later runs%s', async (_, stored) => {
  if (stored) await keyValueStore.set('bottomBumperItems', stored);
  await open(orders);
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  await pass(10);
  expect(screen.queryByText('On its way')).toBeNull();

  screen.unmount();
  // Emptying the list in the store leaves only the stored one to hide orders, as after a restart.
  // Unmounting first keeps the old strip from asking again.
  store.dispatch(closeBottomBumper([]));
  await open([...orders, entry('Red Lantern Relay', 7303, 'track_order')]);
  expect(screen.getAllByText('On its way')).toHaveLength(1);
  expect(screen.getByText('Red Lantern Relay')).toBeTruthy();
});
