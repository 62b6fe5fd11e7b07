/*
 * Runs the map screen in a real navigator and store with faked requests and time. Two tests hold
 * back the answer about delivery, to see what counts before it arrives and after the person has
 * gone back. The last one checks when the outlet of the open cart is asked. As the map is mocked
 * away, no movement is ever reported, and the pin's point comes from the route alone.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigationRef } from '@/core/navigation/navigationRef';
import { renderScreen } from '@/core/navigation/renderScreen';
import { answerRequests, type Answer } from '@/core/net/testBackend';
import { globalSession } from '@/core/session/globalSession';
import { setActiveMerchant } from '@/core/store/cartSlice';
import { store } from '@/core/store/store';
import { strings } from '@/core/tables/strings';

import { changeActiveLocation } from '../activeLocation';
import MapPinScreen from './MapPinScreen';

// A map needs a device.
jest.mock('react-native-maps', () => ({ __esModule: true, default: () => null }));

const pune = { locality: 'Pune', lat: 18.52, lon: 73.85 };
const juhu = { locality: 'Juhu', lat: 19.1, lon: 72.82 };

/**
 * Moves the fake clock inside `act`, so that promises and renders that hang on it are worked off
 * too.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

/** Who orders for Pune has confirmed a pin in Juhu. Whether anybody delivers there is still asked. */
async function confirmPin(): Promise<() => Promise<void>> {
  // Set only once the listing has been requested. The function returned below relies on that
  // request having gone out.
  let answer!: (answer: Answer) => void;
  answerRequests(({ path }) =>
    path === 'v1/listings'
      ? new Promise((resolve) => (answer = resolve))
      : { status: 200, body: { locality: 'Juhu', address: 'Juhu Tara Road' } },
  );
  // Gives the store and the requests a common starting point that the tests can compare with.
  changeActiveLocation(pune, 'pinned');
  renderScreen({ Home: null, SearchAddress: null, AddAddressMap: MapPinScreen }, 'SearchAddress');
  const coordinates = { lat: juhu.lat, long: juhu.lon };
  act(() => navigationRef.navigate('AddAddressMap', { coordinates }));
  // Time for the map to open and the place to be found; until then the button to confirm is
  // disabled.
  await pass(2000);
  fireEvent.press(screen.getByRole('button', { name: strings.btnConfirmLocation }));
  // Afterwards the confirmation hangs on the listing, with nothing stored yet.
  await pass(600);
  return async () => {
    answer({ status: 200, body: { merchants: [{ id: 1 }] } });
    await pass(0);
  };
}

// Has to come before the screen is rendered, since `pass` can only move timers that are faked.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Reads route, store and session afresh at each call. `toMatchObject` then allows more fields in a
 * place, but not more places in the list.
 */
const now = () => ({
  route: navigationRef.getCurrentRoute()?.name,
  active: store.getState().addressReducer.activeLocation,
  requestsFor: globalSession.latitude,
});

test('a confirmed pin counts for everything at the same moment', async () => {
  const answer = await confirmPin();
  // The listing below may still load more restaurants of the place before.
  expect(now()).toMatchObject({ active: [pune], requestsFor: pune.lat });
  await answer();
  expect(now()).toMatchObject({
    route: 'Home',
    active: [{ ...juhu, serviceable: true }],
    requestsFor: juhu.lat,
  });
});

test('who goes back before the answer has not chosen the place', async () => {
  const answer = await confirmPin();
  // The screen is gone while its request is still open; the late answer must change nothing.
  act(() => navigationRef.goBack());
  await answer();
  expect(now()).toMatchObject({
    route: 'SearchAddress',
    active: [pune],
    requestsFor: pune.lat,
  });
});

test.each([
  ['a new address for the cart', { isForCart: true }, true],
  ['the map of friends', { fromMapView: true }, false],
  ['the place to order for', {}, false],
])('the outlet of the open cart has its say about %s: %p', async (_, way, isAsked) => {
  // The cart has an outlet in each of the three cases and the outlet would refuse in each, so only
  // the way into the screen makes the difference.
  store.dispatch(setActiveMerchant(1014));
  answerRequests(({ path }) => ({
    status: 200,
    body: path.endsWith('check_serviceability') ? { is_serviceable: false } : { locality: 'Juhu' },
  }));
  const coordinates = { lat: juhu.lat, long: juhu.lon };
  renderScreen({ Home: null, AddAddressMap: MapPinScreen }, 'AddAddressMap', {
    coordinates,
    ...way,
  });
  await pass(2000);
  expect(screen.queryByText(strings.lblLocationNotServiceable) !== null).toBe(isAsked);
});
