/*
 * Runs the intro on a fake clock and checks when it moves on to the login screen, and when it must
 * not.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigationRef } from '@/core/navigation/navigationRef';
import { renderScreen } from '@/core/navigation/renderScreen';

import { OnBoardingScreen } from './OnBoardingScreen';

// The clock is replaced before rendering, so that the screen's interval is created on the fake
// one.
beforeEach(() => {
  jest.useFakeTimers();
  renderScreen({ OnBoarding: OnBoardingScreen, Login: null, Verify: null });
});
afterEach(() => jest.useRealTimers());

const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const route = () => navigationRef.getCurrentRoute()?.name;

test('left alone, the pictures end at the login screen, once', () => {
  // Ten pictures of 800 ms end at 8000 ms: 7900 is just before that, 8100 just after.
  pass(7900);
  expect(route()).toBe('OnBoarding');
  pass(200);
  expect(route()).toBe('Login');
  act(() => navigationRef.goBack());
  pass(20_000);
  expect(route()).toBe('OnBoarding');
});

test('the end of the pictures does not call back who has gone on', () => {
  fireEvent.press(screen.getByRole('button', { name: 'GET STARTED' }));
  pass(500);
  expect(route()).toBe('Login');
  act(() => navigationRef.navigate('Verify', { mobile: '9123456780' }));
  pass(20_000);
  expect(route()).toBe('Verify');
});
