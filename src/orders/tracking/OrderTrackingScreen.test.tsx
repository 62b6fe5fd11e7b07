/*
 * Runs the tracking screen inside a real navigator against a faked backend and a faked
 * notification module, and checks what a person sees, where the app leads and which requests go
 * out. Most tests follow one path: set the answers, render the screen with its route parameters,
 * let pending work settle, then press or navigate. The store, the session and the faked permission
 * outlive a single test, so tests that depend on them set them first.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AppState, Platform } from 'react-native';

import { navigate, navigationRef } from '@/core/navigation/navigationRef';
import { renderScreen } from '@/core/navigation/renderScreen';
import { settle } from '@/core/net/settle';
import { answerRequests, type Answer } from '@/core/net/testBackend';
import { globalSession } from '@/core/session/globalSession';
import { setSuccessObj } from '@/core/store/paymentSlice';
import { store } from '@/core/store/store';
import { toasts } from '@/core/util/toast';

import OrderTracking from './OrderTrackingScreen';

/**
 * The permission as the faked system holds it, changed by tests and by the fake itself. The name
 * has to begin with "mock", or Jest refuses its use inside the factory below.
 */
const mockSystem = { status: 'granted', canAskAgain: true };

jest.mock('expo-notifications', () => ({
  // A copy, so that an answer given earlier doesn't change when the permission does.
  getPermissionsAsync: async () => ({ ...mockSystem }),
  // Whoever is asked agrees, and later reads see it too, because the shared object itself is
  // changed.
  requestPermissionsAsync: async () => Object.assign(mockSystem, { status: 'granted' }),
  getDevicePushTokenAsync: async () => ({ data: 'push-token' }),
}));

/**
 * An order that is still on its way. Tests spread it and replace only the parts they are about.
 */
const delivery = {
  redirect_to_summary_page: false,
  item_details: { order_id: 7301, items: [] },
  overall_status: { current_overall_status: 'On its way, 12 mins', order_overview: '2 items' },
  current_order_status: {
    stage_details: {
      order_state: 'Picked up',
      stages: [],
      current_stage: 'rider_picked_up',
      status: 'in progress',
    },
  },
  map_data: { self_delivery: false, merchant_coordinates: { lat: 12.9, lon: 77.6 } },
  merchant_details: { name: 'Dosa Corner', outlet_contact: '080 1234' },
  order_details: { order_total: 240, order_payment_gateway: 'online', order_type: 'delivery' },
};
/**
 * The answer for an order that has ended: it carries little more than the flag that sends the
 * screen on to the details.
 */
const over = { redirect_to_summary_page: true, item_details: { order_id: 7301 } };
const summary = { id: 7301, restaurant_details: { id: 5, name: 'Dosa Corner' } };

const route = () => navigationRef.getCurrentRoute();

/** Answers each question after an order's status in turn, the last answer again and again. */
function answerStatus(...answers: (Answer | Promise<Answer>)[]) {
  // Only status requests use up the given answers. Summaries get a fixed order and all other
  // requests an empty success, so they can't disturb the sequence.
  return answerRequests(({ path }) => {
    if (path.endsWith('/order_summary')) return { status: 200, body: summary };
    if (!path.endsWith('/new_order_status')) return { status: 200, body: {} };
    // With two answers, the first request takes the first and every later one gets the second,
    // because the last is never removed.
    return answers.length > 1 ? answers.shift()! : answers[0]!;
  });
}
const ok = (body: object): Answer => ({ status: 200, body });

const others = { OrderConfirmation: null, OrderDetails: null, OrderDetailsProfile: null };

// The order paid last lies in the shared store; without this, a test without parameters could
// follow the order of an earlier one.
beforeEach(() => store.dispatch(setSuccessObj(null)));

test.each(['OrderStatusNoMap', 'OrderStatusNoMapProfile'] as const)(
  'an order that is over leads from %s to its details, once and only from the front',
  async (name) => {
    // Assigned at once, since a Promise runs its function immediately. It lets the test hold back
    // the first answer until another screen is in front.
    let end: (answer: Answer) => void;
    answerStatus(new Promise<Answer>((resolve) => (end = resolve)), ok(over));
    renderScreen({ Home: null, [name]: OrderTracking, ...others }, name, {
      isTrackOrder: true,
      orderId: 7301,
    });
    await settle();
    act(() => navigate('OrderConfirmation'));
    end!(ok(over));
    await settle();
    // The answer has come while the tracking screen was covered, and it must not pull the person
    // away from here.
    expect(route()?.name).toBe('OrderConfirmation');

    // Now that the tracking screen is in front again it may lead on, to the details that belong to
    // its own tab.
    act(() => navigationRef.goBack());
    await settle();
    expect(route()).toMatchObject({
      name: name === 'OrderStatusNoMap' ? 'OrderDetails' : 'OrderDetailsProfile',
      params: { type: 'reset', item: { id: 7301 } },
    });
  },
);

test('after a payment it follows the paid order, and back skips the confirmation', async () => {
  // The slash shows that the id is encoded: it must reach the path as A%2F7, not as two segments.
  store.dispatch(setSuccessObj({ order_id: 'A/7' }));
  const requests = answerStatus(ok(delivery));
  renderScreen({ Home: null, CartScreen: null, OrderStatusNoMap: OrderTracking, ...others });
  act(() => navigate('CartScreen', undefined));
  act(() => navigate('OrderConfirmation'));
  // A number that nobody asked to track.
  act(() => navigate('OrderStatusNoMap', { orderId: 1 }));
  await settle();
  expect(requests[0]!.path).toBe('v1/orders/A%2F7/new_order_status');
  // The status "On its way, 12 mins" is drawn in two parts, split after the comma.
  expect(screen.getByRole('header', { name: 'On its way,' })).toHaveTextContent(/12 mins$/);

  fireEvent.press(screen.getByRole('button', { name: 'Go back' }));
  // Below the tracking screen lie Home, CartScreen and OrderConfirmation; back passes over the
  // last two at once.
  expect(route()?.name).toBe('Home');
});

test('without an order nothing is asked', async () => {
  const requests = answerStatus(ok(delivery));
  // Neither the parameters nor the store name an order here, so there is no id to ask with.
  renderScreen({ Home: null, OrderStatusNoMap: OrderTracking }, 'OrderStatusNoMap', undefined);
  await settle();
  expect(requests).toEqual([]);
  fireEvent.press(screen.getByRole('button', { name: 'Go back' }));
  expect(route()?.name).toBe('Home');
});

// Each row gives a name, what differs from the plain delivery, the stage, and the buttons expected
// of the three that are looked for.
test.each<[string, { self_delivery?: boolean; type?: string }, string, string[]]>([
  ['a delivery', {}, 'rider_picked_up', []],
  ['a delivery by the restaurant', { self_delivery: true }, 'rider_picked_up', ['CALL RESTAURANT']],
  ['a delivery that is ready', { self_delivery: true }, 'ready_for_pickup', []],
  [
    'a pickup',
    { type: 'take_away' },
    'ready_for_pickup',
    ['Show the way to the restaurant', 'NAVIGATE TO RESTAURANT'],
  ],
])(
  '%s (%j) at %s offers %j',
  async (_case, { self_delivery = false, type = 'delivery' }, current_stage, offered) => {
    answerStatus(
      ok({
        ...delivery,
        map_data: { ...delivery.map_data, self_delivery },
        order_details: { ...delivery.order_details, order_type: type },
        current_order_status: { stage_details: { stages: [], current_stage } },
      }),
    );
    const params = { isTrackOrder: true, orderId: 7301 };
    renderScreen({ Home: null, OrderStatusNoMap: OrderTracking }, 'OrderStatusNoMap', params);
    await settle();
    const ways = ['CALL RESTAURANT', 'Show the way to the restaurant', 'NAVIGATE TO RESTAURANT'];
    // Compares the exact list, so a button too many fails as well as one that is missing. The
    // row's buttons must stand in the order of this list.
    expect(ways.filter((name) => screen.queryByRole('button', { name }))).toEqual(offered);
    expect(screen.getByRole('button', { name: 'Call Dosa Corner' })).toBeTruthy();
  },
);

test.each([
  ['granted', [{ notification_token: 'push-token' }]],
  ['denied', []],
])('notifications %s: the backend learns %j', async (status, sent) => {
  mockSystem.status = status;
  // The session still holds what an earlier case may have stored, and the end of this test reads
  // it.
  globalSession.DeviceToken = '';
  // An iPhone's token comes from another service.
  jest.replaceProperty(Platform, 'OS', 'android');
  const requests = answerStatus(ok(delivery));
  const params = { isTrackOrder: true, orderId: 7301 };
  renderScreen({ Home: null, OrderStatusNoMap: OrderTracking }, 'OrderStatusNoMap', params);
  await settle();
  const banner = screen.queryByRole('button', { name: 'Turn on notifications' });
  expect(banner === null).toBe(status === 'granted');
  await settle(510);
  const tokens = requests.filter(({ path }) => path.endsWith('/fcm_token'));
  // An array here has to match in length too, so the empty list for "denied" demands that no token
  // was sent.
  expect(tokens.map(({ body }) => body)).toMatchObject(sent);
  // A log-out takes it back.
  expect(globalSession.DeviceToken).toBe(sent[0]?.notification_token ?? '');
  jest.restoreAllMocks();
});

test.each([
  ['never asked', true],
  ['refused before', false],
])('the switch for notifications of who was %s', async (_case, canAskAgain) => {
  // The status is the same in both cases. Only canAskAgain tells a first question from one that
  // was refused before.
  Object.assign(mockSystem, { status: 'undetermined', canAskAgain });
  const openSettings = jest
    .spyOn(jest.requireActual('react-native').Linking, 'openSettings')
    .mockImplementation(async () => undefined);
  // The spy lets the real call through and keeps its arguments, which is how the test gets hold of
  // the listeners.
  const onReturn = jest.spyOn(AppState, 'addEventListener');
  answerStatus(ok(delivery));
  const params = { isTrackOrder: true, orderId: 7301 };
  renderScreen({ Home: null, OrderStatusNoMap: OrderTracking }, 'OrderStatusNoMap', params);
  await settle();
  fireEvent.press(screen.getByRole('button', { name: 'Turn on notifications' }));
  await settle();
  expect(openSettings).toHaveBeenCalledTimes(canAskAgain ? 0 : 1);

  // Back from the question or the settings, where the person has allowed them.
  mockSystem.status = 'granted';
  // Plays a trip out of the app and back for every listener registered so far, since a change made
  // in the settings is noticed on return.
  for (const [, tell] of onReturn.mock.calls) {
    tell('background');
    tell('active');
  }
  await settle();
  expect(screen.queryByRole('button', { name: 'Turn on notifications' })).toBeNull();
});

test('an order that nobody can tell about says so, until an answer comes', async () => {
  // The first request fails and the refresh gets the order, so one press is enough to recover.
  answerStatus({ status: 500 }, ok(delivery));
  const params = { isTrackOrder: true, orderId: 1 };
  renderScreen({ Home: null, OrderStatusNoMap: OrderTracking }, 'OrderStatusNoMap', params);
  await settle();
  expect(screen.queryByLabelText('Loading')).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Refresh' }));
  await settle();
  expect(screen.getByText('Picked up')).toBeTruthy();
});

test('a link to somebody else’s order leads on, and an order that is only late shows itself', async () => {
  // The first visit finds nothing and the second does: a 404 is not kept as the final word on an
  // order.
  answerStatus({ status: 404 }, ok(delivery));
  const params = { isTrackOrder: true, orderId: 1 };
  renderScreen({ Home: null, OrderStatusNoMap: OrderTracking }, 'OrderStatusNoMap', params);
  await settle();
  expect(screen.getByText('We can’t find this order.')).toBeTruthy();
  act(() => navigate('Home'));
  await settle();
  act(() => navigate('OrderStatusNoMap', params));
  await settle();
  expect(screen.getByText('Picked up')).toBeTruthy();

  // From here on every status request fails, and the new id makes the same open screen follow
  // another order.
  answerStatus({ status: 404 });
  act(() => navigationRef.setParams({ ...params, orderId: 2 }));
  await settle();
  fireEvent.press(screen.getByRole('button', { name: 'OK' }));
  await waitFor(() => expect(route()?.name).toBe('Home'));
});

test('details that can’t be had are told, and open once however often they are asked for', async () => {
  const said: unknown[] = [];
  const stop = toasts.listen(({ message }) => said.push(message));
  const summaries: Answer[] = [{ status: 500 }, ok(summary)];
  const requests = answerRequests(({ path }) =>
    path.endsWith('/order_summary') ? summaries.shift()! : ok(delivery),
  );
  const params = { isTrackOrder: true, orderId: 7301 };
  renderScreen(
    { Home: null, OrderStatusNoMap: OrderTracking, ...others },
    'OrderStatusNoMap',
    params,
  );
  await settle();
  // The count is 1 in both rounds: the first round fails with one message, and the second succeeds
  // and adds none.
  for (const told of [1, 1]) {
    const details = screen.getByText('VIEW ORDER DETAILS');
    fireEvent.press(details);
    // The second press comes before the first has its answer. Two requests for the two rounds,
    // checked at the end, show that it asks for nothing.
    fireEvent.press(details);
    await settle();
    expect(said).toHaveLength(told);
  }
  stop();
  expect(route()?.name).toBe('OrderDetails');
  expect(requests.filter(({ path }) => path.endsWith('/order_summary'))).toHaveLength(2);
});
