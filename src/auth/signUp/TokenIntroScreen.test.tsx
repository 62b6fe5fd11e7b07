/*
 * Checks when the token screen is left and for where: at once without tokens, at the press of the
 * button with them. The store is shared between the tests, so tokens and location are set anew for
 * each.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigationRef } from '@/core/navigation/navigationRef';
import { renderScreen } from '@/core/navigation/renderScreen';
import { setActiveLocation } from '@/core/store/addressSlice';
import { store } from '@/core/store/store';
import { setOnBoardingTokensEarned } from '@/core/store/tokenSlice';

import TokenIntroScreen from './TokenIntroScreen';

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const route = () => navigationRef.getCurrentRoute();

async function openScreen(tokens: number) {
  store.dispatch(setOnBoardingTokensEarned(tokens));
  renderScreen({ TokenIntro: TokenIntroScreen, LocationOnBoard: null, App: null });
  await pass(2000);
}

beforeEach(() => {
  jest.useFakeTimers();
  store.dispatch(setActiveLocation([]));
});
afterEach(() => jest.useRealTimers());

test('without tokens it goes on at once, but only once', async () => {
  await openScreen(0);
  expect(route()?.name).toBe('LocationOnBoard');
  // The screen stayed mounted under the next one, so its opening effect does not run again.
  act(() => navigationRef.goBack());
  await pass(9000);
  expect(route()?.name).toBe('TokenIntro');
});

test('with tokens it waits for the button, which looks at the location of that moment', async () => {
  await openScreen(50);
  // Together with the first 2000 ms this covers every entrance: the button begins to come in at
  // 6000 ms, or at 8000 with a friend's card, and takes no presses before.
  await pass(9000);
  expect(route()?.name).toBe('TokenIntro');
  act(() => void store.dispatch(setActiveLocation([{ lat: 12.97, lon: 77.59 }])));
  fireEvent.press(screen.getByRole('button', { name: 'START EXPLORING' }));
  await pass(600);
  expect(route()).toMatchObject({ name: 'App', params: { isNewUser: true } });
});
