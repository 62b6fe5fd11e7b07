/*
 * Checks when a pin confirmed on the map becomes the active place: once the listings have
 * answered, and not at all if the person has left by then. A real navigator and the real store run
 * against a fake backend that holds back the listings. `confirmPin` brings the app to that open
 * question and returns the function that answers it, and `now` reads the outcome from navigation,
 * store and session together.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Provider } from 'react-redux';

import { navigationRef } from '@/core/navigation/navigationRef';
import { answerRequests, type Answer } from '@/core/net/testBackend';
import { globalSession } from '@/core/session/globalSession';
import { store } from '@/core/store/store';
import { strings } from '@/core/tables/strings';

import { changeActiveLocation } from './activeLocation';
import MapPinScreen from './MapPinScreen';

// Jest lifts this above the imports, so the factory loads its module itself.
jest.mock('expo-secure-store', () =>
  jest.requireActual('@/platform/tokenStore/secureStoreInMemory'),
);
// A map needs a device.
jest.mock('react-native-maps', () => ({ __esModule: true, default: () => null }));

/**
 * The two latitudes differ, 18.52 and 19.1, so one number shows which place requests are made for.
 */
const pune = { locality: 'Pune', lat: 18.52, lon: 73.85 };
const juhu = { locality: 'Juhu', lat: 19.1, lon: 72.82 };

const Stack = createNativeStackNavigator();
const Nothing = () => null;

/**
 * Advances the fake clock and lets pending promises settle, inside `act` so that React has applied
 * its updates before the test looks.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

/** Who orders for Pune has confirmed a pin in Juhu. Whether anybody delivers there is still asked. */
async function confirmPin(): Promise<() => Promise<void>> {
  // Set only when the listings are asked for, so the returned function works no sooner than that.
  let answer!: (answer: Answer) => void;
  answerRequests(({ path }) =>
    path === 'v1/listings'
      ? new Promise((resolve) => (answer = resolve))
      : { status: 200, body: { locality: 'Juhu', address: 'Juhu Tara Road' } },
  );
  // Both tests share the store and the session. Setting Pune each time keeps the Juhu of one test
  // out of the next.
  changeActiveLocation(pune, 'pinned');
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="Home" component={Nothing} />
          <Stack.Screen name="SearchAddress" component={Nothing} />
          <Stack.Screen name="AddAddressMap" component={MapPinScreen as ComponentType} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  // Visited one after another, so that the stack is Home, SearchAddress, AddAddressMap. Going back
  // and finishing then lead to different screens.
  act(() => navigationRef.navigate('SearchAddress'));
  const coordinates = { lat: juhu.lat, long: juhu.lon };
  act(() => navigationRef.navigate('AddAddressMap', { coordinates }));
  await pass(2000);
  fireEvent.press(screen.getByRole('button', { name: strings.btnConfirmLocation }));
  // Gives the screen time to ask for the listings, without which there would be nothing to answer.
  await pass(600);
  return async () => {
    // One merchant is enough for the place to count as `serviceable`.
    answer({ status: 200, body: { merchants: [{ id: 1 }] } });
    await pass(0);
  };
}

// The fake clock has to be in place before the screen sets its first timer.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * A function, since route, store and session have to be read anew at each moment of a test.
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
  // Route, store and session have all moved by the time the answer is dealt with; none may lag
  // behind the others.
  expect(now()).toMatchObject({
    route: 'Home',
    active: [{ ...juhu, serviceable: true }],
    requestsFor: juhu.lat,
  });
});

// The answer arrives when the map is no longer open. It must neither send the person to Home nor
// replace Pune.
test('who goes back before the answer has not chosen the place', async () => {
  const answer = await confirmPin();
  act(() => navigationRef.goBack());
  await answer();
  expect(now()).toMatchObject({
    route: 'SearchAddress',
    active: [pune],
    requestsFor: pune.lat,
  });
});
