import { act } from '@testing-library/react-native';

import { renderOnScreen } from '@/core/navigation/renderScreen';
import { globalSession } from '@/core/session/globalSession';
import { signOut } from '@/core/session/signOut';

import { useWhenStale } from './useWhenStale';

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
    renew.mockClear();
    cover();
    await act(() => jest.advanceTimersByTimeAsync(minutes * 60_000));
    await meanwhile?.();
    uncover();
    return renew.mock.calls.length;
  };
  const signIn = () => {
    globalSession.userObject = { id: 7 };
  };

  expect(await comeBack(5)).toBe(0);
  expect(await comeBack(16)).toBe(1);
  expect(await comeBack(1, signIn)).toBe(1);
  expect(await comeBack(1)).toBe(0);
  // What had been saved is forgotten with the session.
  expect(await comeBack(1, () => signOut('logout').then(signIn))).toBe(1);
});
