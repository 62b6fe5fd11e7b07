/*
 * Checks when pages are fetched anew after being covered or after the app was away, with a fake
 * clock in place of real waiting. The first test drives useWhenStale by covering and uncovering a
 * page, and counts the calls of renew for each return. The second drives useReturn, and plays the
 * platform's part by calling the listeners that the hook has registered.
 */
import { useIsFocused } from '@react-navigation/native';
import { act } from '@testing-library/react-native';
import { AppState } from 'react-native';

import { renderOnScreen } from '@/core/navigation/renderScreen';
import { signOut } from '@/core/session/signOut';
import { setUserProfile } from '@/core/store/cartSlice';
import { store } from '@/core/store/store';
import { reachability } from '@/platform/reachability/reachability';

import { useReturn } from './useReturn';
import { useWhenStale } from './useWhenStale';

// The hook under test compares values of Date.now(), which the fake timers move along with the
// advanced minutes.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('who comes back later, or as somebody else, gets a page of their own', async () => {
  const renew = jest.fn();
  const Page = () => {
    useWhenStale(renew);
    return null;
  };
  const { cover, uncover } = renderOnScreen(<Page />);
  /** How often the page is renewed for who comes back to it. */
  const comeBack = async (minutes: number, meanwhile?: () => unknown) => {
    // Each return is counted by itself, so the calls of earlier ones are cleared first.
    renew.mockClear();
    cover();
    await act(() => jest.advanceTimersByTimeAsync(minutes * 60_000));
    await meanwhile?.();
    uncover();
    return renew.mock.calls.length;
  };
  const signIn = () => act(() => void store.dispatch(setUserProfile({ id: 7 })));

  expect(await comeBack(5)).toBe(0);
  // The age counts from the last renewal, here the first drawing: 5 + 16 = 21 minutes, over the
  // limit of 15.
  expect(await comeBack(16)).toBe(1);
  expect(await comeBack(1, signIn)).toBe(1);
  // Only a minute has passed since the renewal for the same person, so the page stays.
  expect(await comeBack(1)).toBe(0);
  // What had been saved is forgotten with the session.
  expect(await comeBack(1, () => signOut('logout').then(signIn))).toBe(1);
});

test('a page that other screens change is renewed on each return, and after a while in another app', async () => {
  const onReturn = jest.spyOn(AppState, 'addEventListener');
  const onConnection = jest.spyOn(reachability, 'subscribe');
  const isConnected = jest.spyOn(reachability, 'current').mockReturnValue(true);
  const renew = jest.fn();
  const Page = () => {
    useReturn(useIsFocused(), renew);
    return null;
  };
  const { cover, uncover } = renderOnScreen(<Page />);
  const wait = (minutes: number) => act(() => jest.advanceTimersByTimeAsync(minutes * 60_000));
  // Stands for the app coming to the front: the listener registered last gets the state 'active'.
  const comeBack = () => act(() => onReturn.mock.lastCall![1]('active'));

  cover();
  await wait(20);
  uncover();
  await wait(10);
  comeBack();
  expect(renew).toHaveBeenCalledTimes(1);

  await wait(10);
  isConnected.mockReturnValue(false);
  comeBack();
  expect(renew).toHaveBeenCalledTimes(1);
  // It waits for a connection.
  isConnected.mockReturnValue(true);
  act(() => onConnection.mock.lastCall![0]());
  expect(renew).toHaveBeenCalledTimes(2);
});
