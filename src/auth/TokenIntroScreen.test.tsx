/*
 * Opens the screen with a given number of tokens and follows where it leads, by itself or by its
 * button. The clock is faked, and both tests share the app's store, so a location set in one is
 * still there for a test that runs after it.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Provider } from 'react-redux';

import { navigationRef } from '@/core/navigation/navigationRef';
import { setActiveLocation } from '@/core/store/addressSlice';
import { store } from '@/core/store/store';
import { setOnBoardingTokensEarned } from '@/core/store/tokenSlice';

import TokenIntroScreen from './TokenIntroScreen';

const Stack = createNativeStackNavigator();
const Nothing = () => null;

/**
 * The async form also lets promises settle between the timers, which the plain one would leave
 * waiting.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
/**
 * Gives the whole route, because the last test looks at its parameters too.
 */
const route = () => navigationRef.getCurrentRoute();

async function openScreen(tokens: number) {
  // The tokens are in the store before the first drawing, so the screen never sees another number.
  store.dispatch(setOnBoardingTokensEarned(tokens));
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator>
          <Stack.Screen name="TokenIntro" component={TokenIntroScreen as ComponentType} />
          <Stack.Screen name="LocationOnBoard" component={Nothing} />
          <Stack.Screen name="App" component={Nothing} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  await pass(2000);
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('without tokens it goes on at once, but only once', async () => {
  await openScreen(0);
  expect(route()?.name).toBe('LocationOnBoard');
  act(() => navigationRef.goBack());
  // Coming back to the mounted screen must not send the user on a second time.
  await pass(9000);
  expect(route()?.name).toBe('TokenIntro');
});

test('with tokens it waits for the button, which looks at the location of that moment', async () => {
  await openScreen(50);
  await pass(9000);
  expect(route()?.name).toBe('TokenIntro');
  // The location arrives after the screen was drawn, so a value remembered from the start would
  // lead to LocationOnBoard instead of App.
  act(() => void store.dispatch(setActiveLocation([{ lat: 12.97, lon: 77.59 }])));
  fireEvent.press(screen.getByRole('button', { name: 'START EXPLORING' }));
  await pass(600);
  expect(route()).toMatchObject({ name: 'App', params: { isNewUser: true } });
});
