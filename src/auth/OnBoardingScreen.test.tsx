/*
 * Runs the opening pictures on a faked clock inside a real navigator, and reads from the shared
 * navigation ref which screen is in front. Login and Verify are empty, as only their names count.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';

import { navigationRef } from '@/core/navigation/navigationRef';

import { OnBoardingScreen } from './OnBoardingScreen';

const Stack = createNativeStackNavigator();

beforeEach(() => {
  // The clock is faked before the screen is drawn, so that timers started on mounting obey it too.
  jest.useFakeTimers();
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="OnBoarding" component={OnBoardingScreen as ComponentType} />
        <Stack.Screen name="Login">{() => null}</Stack.Screen>
        <Stack.Screen name="Verify">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
});
afterEach(() => jest.useRealTimers());

const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const route = () => navigationRef.getCurrentRoute()?.name;

test('left alone, the pictures end at the login screen, once', () => {
  // The change must fall between 7900 and 8100 ms.
  pass(7900);
  expect(route()).toBe('OnBoarding');
  pass(200);
  expect(route()).toBe('Login');
  act(() => navigationRef.goBack());
  // The screen stayed mounted below Login, so a timer that repeats would lead away again here.
  pass(20_000);
  expect(route()).toBe('OnBoarding');
});

test('the end of the pictures does not call back who has gone on', () => {
  fireEvent.press(screen.getByRole('button', { name: 'GET STARTED' }));
  pass(500);
  expect(route()).toBe('Login');
  act(() => navigationRef.navigate('Verify', { mobile: '9123456780' }));
  // By now 20,500 ms have passed, well beyond the end of the pictures.
  pass(20_000);
  expect(route()).toBe('Verify');
});
