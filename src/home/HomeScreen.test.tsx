/*
 * Checks where a deep link leads while Home is registered with a navigator, with requests answered
 * by the test and time moved by fake timers. Both tests set the active location before rendering,
 * put a link into the store that they share, let three seconds pass, and then look at the routes
 * and at whether the link has left the store.
 */
import { act } from '@testing-library/react-native';

import { navigationRef } from '@/core/navigation/navigationRef';
import { renderScreen } from '@/core/navigation/renderScreen';
import { answerRequests } from '@/core/net/testBackend';
import { endSession } from '@/core/session/sessionEnd';
import { storeToken } from '@/core/session/tokenStorage';
import { setUserProfile } from '@/core/store/cartSlice';
import { setDeepLinking } from '@/core/store/homeSlice';
import { store } from '@/core/store/store';
import { changeActiveLocation } from '@/location/activeLocation';
import { keyValueStore } from '@/platform/keyValueStore';

import HomeScreen from './HomeScreen';

beforeEach(() => endSession());

test('where nobody delivers, a link still opens its page in front', async () => {
  jest.useFakeTimers();
  // A promise that never settles keeps the requests waiting, so the outcome can't depend on a
  // reply.
  answerRequests(() => new Promise(() => undefined));
  // Home leaves for ZeroStateListing only when serviceable is exactly false; a missing value
  // doesn't count.
  changeActiveLocation(
    { lat: 12.97, lon: 77.64, locality: 'Indiranagar', serviceable: false },
    'confirmed',
  );
  renderScreen({ Home: HomeScreen, ZeroStateListing: null, OrderDetails: null }, 'Home');
  const front = () => navigationRef.getCurrentRoute()?.name;
  expect(front()).toBe('ZeroStateListing');

  // Without a profile the feed is asked first, and the person comes back from there.
  act(() => void store.dispatch(setDeepLinking({ route: 'OrderDetails', params: {} })));
  // The async form also lets promises settle between timers, and act applies the state changes
  // that follow.
  await act(() => jest.advanceTimersByTimeAsync(3000));
  act(() => navigationRef.goBack());
  expect(front()).toBe('OrderDetails');
  // The link is used up once followed; left in the store it could be followed again.
  expect(store.getState().homeReducer.deepLinking).toBeNull();
  jest.useRealTimers();
});

const pending = {
  id: 7300,
  merchant: { id: 1142, name: 'Bun Maska Bureau', location: 'Indiranagar' },
  orders: [],
};

test('a link to the review of an order asks for it over Home, whatever is open there', async () => {
  jest.useFakeTimers();
  await keyValueStore.set('TrackRestaurantCoachmark', 'shown');
  // The key is the id of the pending review: it is noted as closed beforehand, and the link is
  // still expected to bring up its card.
  await keyValueStore.set('closedReview', '{"7300":true}');
  await storeToken(7, 'token');
  store.dispatch(setUserProfile({ id: 7, profile_completed: true }));
  answerRequests(({ path }) =>
    path === 'v1/order_reviews'
      ? { status: 200, body: { data: pending } }
      : new Promise(() => undefined),
  );
  changeActiveLocation({ lat: 12.97, lon: 77.64, locality: 'Indiranagar' }, 'confirmed');
  renderScreen({ Home: HomeScreen, SideBar: null, FeedbackCard: null }, 'SideBar');

  act(
    () =>
      void store.dispatch(setDeepLinking({ route: 'FoodTab', params: { page: 'order_review' } })),
  );
  await act(() => jest.advanceTimersByTimeAsync(3000));
  expect(store.getState().homeReducer.deepLinking).toBeNull();
  // The whole stack is searched, so the card counts wherever it lies in it.
  expect(navigationRef.getRootState()!.routes.map(({ name }) => name)).toContain('FeedbackCard');
  jest.useRealTimers();
});
