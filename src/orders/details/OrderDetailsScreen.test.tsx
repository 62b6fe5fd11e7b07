/*
 * Runs the details screen inside real navigation, with fake timers and a scripted backend, and
 * checks what a person sees and where each button leads. Most tests call open with the fields that
 * differ from one delivered order, press buttons by their names, then look at the current route,
 * the toasts or the recorded requests. The store is shared by the tests, and the user is set
 * before each of them.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { PermissionsAndroid, Platform } from 'react-native';

import { sumOfBill } from '@/cart/page/sumOfBill';
import { navigate, navigationRef } from '@/core/navigation/navigationRef';
import { renderScreen } from '@/core/navigation/renderScreen';
import { answerRequests } from '@/core/net/testBackend';
import { cartAt } from '@/core/session/merchantCarts';
import { storeToken } from '@/core/session/tokenStorage';
import { setUserProfile } from '@/core/store/cartSlice';
import { store } from '@/core/store/store';
import { eventBus } from '@/core/util/eventBus';
import { toasts } from '@/core/util/toast';

import { readOrderSummary } from '../summaryTypes';
import OrderDetailsScreen from './OrderDetailsScreen';

/**
 * A finished delivery that can be repeated and reviewed. The address has an empty name on purpose:
 * the screen then writes 'Other'. There is a single dish, ordered three times.
 */
const order = {
  id: 71,
  visit_type: 'delivery',
  items_count: 3,
  item_details: [{ id: 1, item_name: 'Dosa', quantity: 3 }],
  restaurant_details: { id: 5, name: 'Dosa Corner' },
  user_address: { name: '', description: 'Flat 302' },
  order_status: 'Delivered',
  order_review_possible: true,
};

type DetailsRoute = 'OrderDetails' | 'OrderDetailsProfile';

/**
 * Sends the order through readOrderSummary, as an answer of the backend would go, so a test may
 * use texts for amounts or leave fields out. The change has to stay readable, since a null result
 * is ruled out by the exclamation mark. Fields are replaced whole: a changed restaurant_details
 * isn't merged with the one above.
 */
function open(change: object = {}, route: DetailsRoute = 'OrderDetails', type?: 'reset'): void {
  renderScreen(
    {
      Home: null,
      OrderHistory: null,
      OrderDetails: OrderDetailsScreen,
      OrderDetailsProfile: OrderDetailsScreen,
      OrderStatusNoMap: null,
      OrderStatusNoMapProfile: null,
      FoodTab: null,
      Auth: null,
    },
    'OrderHistory',
  );
  // The screen reads its order from the route params, so opening it needs no request. It lies over
  // OrderHistory, which lies over Home; the tests of going back count on that.
  act(() => navigate(route, { item: readOrderSummary({ ...order, ...change })!, type }));
}

const pass = (ms: number) => act(async () => jest.advanceTimersByTimeAsync(ms));
/**
 * Lets 600 ms pass after the press, so that answers which come at once and short timers are
 * through before the next line looks.
 */
const press = async (name: string) => {
  fireEvent.press(screen.getByRole('button', { name }));
  await pass(600);
};
const here = () => navigationRef.getCurrentRoute();

beforeEach(() => {
  jest.useFakeTimers();
  // The test about signing out stores its token under the same id 7; the two have to match.
  store.dispatch(setUserProfile({ id: 7 }));
});
afterEach(() => jest.useRealTimers());

test('a delivery names its address, a pickup has none', () => {
  open();
  screen.getByText('Delivery order #71');
  // The number is items_count, 3, while the word follows the number of lines, 1, hence '3 item'.
  screen.getByText(/3 item$/);
  screen.getByText('Other');
  screen.unmount();

  open({ visit_type: 'take_away' });
  screen.getByText('Pick up order #71');
  expect(screen.queryByText('Flat 302')).toBeNull();
});

test('the bill can be read without the ids of its dishes and of a restaurant that is gone', () => {
  open({ item_details: [{ item_name: 'Dosa', quantity: 3 }], restaurant_details: null });
  screen.getByText('Dosa x 3');
  // Without a restaurant there is no id to repeat the order with, so a finished order loses its
  // button.
  expect(screen.queryByRole('button', { name: 'REPEAT THIS ORDER' })).toBeNull();
});

test('the rows of the bill add up to what was paid', () => {
  open({
    ...{ amount_spent: 500, packaging_charges: '15.00', delivery_charges: 41 },
    ...{ discounts: true, discount_amount: '87.50' },
    tax_details: { total: '31.38', details: [] },
    gross_amount: '499.88',
  });
  // 500 + 15 + 41 - 87.50 + 31.38 = 499.88. The sum is compared to two decimals, because adding
  // such fractions can leave a tiny rest.
  const { total, sum } = sumOfBill();
  expect(total).toBe(499.88);
  expect(sum).toBeCloseTo(total, 2);
});

test('the question how it was goes with the review of this order', () => {
  open();
  // The review of order 70 must leave the question standing. The next event carries '71' as a text
  // although the order's id is a number, and it still has to match.
  act(() => eventBus.emit('orderReviewSubmitted', 70));
  screen.getByRole('button', { name: 'Loved it' });
  act(() => eventBus.emit('orderReviewSubmitted', '71'));
  expect(screen.queryByText('Feedback')).toBeNull();
});

test.each([
  [undefined, 'OrderHistory'],
  ['reset', 'Home'],
] as const)('with the type %s, back leads to %s', async (type, page) => {
  open({}, 'OrderDetails', type);
  await press('Go back');
  expect(here()?.name).toBe(page);
});

test.each([
  ['OrderDetails', 'OrderStatusNoMap'],
  ['OrderDetailsProfile', 'OrderStatusNoMapProfile'],
] as const)('%s leads a running order to %s', async (route, tracking) => {
  // 'Accepted' isn't an end state, so the same button now tracks the order instead of repeating
  // it.
  open({ order_status: 'Accepted' }, route);
  await press('TRACK ORDER');
  expect(here()).toMatchObject({ name: tracking, params: { isTrackOrder: true, orderId: 71 } });
});

describe('ordering the same again', () => {
  // With initial false, the restaurant opens above the first screen of the tab, so there is
  // something to go back to.
  const menu = {
    name: 'FoodTab',
    params: { screen: 'RestaurantsDetails', initial: false, params: { merchantId: 5 } },
  };

  test('opens the menu with the new cart', async () => {
    answerRequests(() => ({ status: 200, body: { merchant_id: 5, cart_id: 900 } }));
    open();
    await press('REPEAT THIS ORDER');
    expect(here()).toMatchObject(menu);
    // The new cart has to be remembered under its restaurant too, not only opened.
    expect(await cartAt(5)).toBe(900);
  });

  test('first tells what can no longer be had', async () => {
    const body = { merchant_id: 5, cart_id: 901, autoremoved_items: true, message: ['Vada'] };
    answerRequests(() => ({ status: 200, body }));
    open();
    await press('REPEAT THIS ORDER');
    // The menu waits until the notice is confirmed; moving on at once would hide which dishes were
    // dropped.
    expect(here()?.name).toBe('OrderDetails');
    screen.getByText(/Vada/);
    await press('OK GOT IT');
    expect(here()).toMatchObject(menu);
  });

  test('moves nobody who has left meanwhile, nor after a failure, which is told', async () => {
    const said: unknown[] = [];
    const stop = toasts.listen(({ message }) => said.push(message));
    // Replaced when the repeat request arrives. Each press then hangs until the test calls answer,
    // which lets it act between request and answer.
    let answer: (status: number) => void = () => undefined;
    answerRequests(({ path }) => {
      if (!path.endsWith('/repeat')) return { status: 500 };
      return new Promise((resolve) => {
        answer = (status) => resolve({ status, body: { merchant_id: 5, cart_id: 902 } });
      });
    });
    open();
    await press('REPEAT THIS ORDER');
    answer(500);
    await pass(50);
    expect(here()?.name).toBe('OrderDetails');
    expect(said).toEqual(['Something went wrong.']);
    // Listening ends here, so the second half is judged by the route alone.
    stop();

    await press('REPEAT THIS ORDER');
    await press('Go back');
    // The success comes after the person went back, and must not open the menu over the page they
    // chose.
    answer(200);
    await pass(50);
    expect(here()?.name).toBe('OrderHistory');
  });
});

test('who is signed out over an order is told once; the next press leads to the sign-in', async () => {
  const said: unknown[] = [];
  const stop = toasts.listen(({ title, message }) => said.push(message || title));
  // There has to be a session before the 401, or nobody could be signed out by it.
  await storeToken(7, 'ashas-token');
  const requests = answerRequests(() => ({ status: 401 }));
  open({ download_invoice: true });
  await press('REPEAT THIS ORDER');
  expect(said).toEqual(['You have been signed out. Please sign in again.']);
  expect(here()?.name).toBe('OrderDetails');
  stop();

  // Empties the very array that the backend records into. It stays empty to the end, which proves
  // that the sign-in comes before any request.
  requests.length = 0;
  for (const button of ['REPEAT THIS ORDER', 'Download Invoice']) {
    await press(button);
    expect(here()).toMatchObject({ name: 'Auth', params: { leadsBack: true } });
    // Returns to the order, where the next button of the loop is found.
    act(() => navigationRef.goBack());
  }
  expect(requests).toHaveLength(0);
});

test('an older Android that may store nothing says so for a moment, and fetches no invoice', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(31);
  jest.spyOn(PermissionsAndroid, 'request').mockResolvedValue('denied');
  // The requests are recorded only to show that none is made once the permission is denied.
  const requests = answerRequests(() => 'offline');
  open({ download_invoice: true });
  await press('Download Invoice');
  screen.getByText('Please allow storage permission to download invoice');
  await pass(2000);
  expect(screen.queryByText(/storage permission/)).toBeNull();
  expect(requests).toHaveLength(0);
  // Puts the platform and the permission call back, which would otherwise stay replaced for later
  // tests.
  jest.restoreAllMocks();
});
