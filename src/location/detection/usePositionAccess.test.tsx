/*
 * Exercises the hook that gets access to the position, noting each callback in a list of outcomes.
 * Permission and location setting are plain variables that a test changes to play what the person
 * does outside the app, and a simulated return to the app makes the hook look again. The tests
 * check the order of the outcomes as well as their number, as a repeated "ready" would start the
 * work behind it twice.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import type { ContextType, ReactNode } from 'react';
import { AppState, type AppStateStatus } from 'react-native';

import { usePositionAccess } from './usePositionAccess';

/**
 * Both variables outlive a single test, so a test sets those that it needs to differ from what the
 * one before left.
 */
let mockPermission = { granted: false, canAskAgain: false };
let mockIsOn = true;
const mockAskToSwitchOn = jest.fn();
jest.mock('expo-location', () => ({
  getForegroundPermissionsAsync: async () => mockPermission,
  requestForegroundPermissionsAsync: async () => mockPermission,
  hasServicesEnabledAsync: async () => mockIsOn,
  enableNetworkProviderAsync: async () => mockAskToSwitchOn(),
}));

/**
 * The focus is given as a function, so a test can change the answer after the hook has been
 * rendered.
 */
function start(isFocused = () => true) {
  const navigation = { isFocused } as ContextType<typeof NavigationContext>;
  const outcomes: string[] = [];
  const { result: access } = renderHook(
    () =>
      usePositionAccess({
        onReady: () => outcomes.push('ready'),
        onRefused: (refusal) => outcomes.push(refusal),
      }),
    {
      wrapper: ({ children }: { children: ReactNode }) => (
        <NavigationContext value={navigation}>{children}</NavigationContext>
      ),
    },
  );
  return { access, outcomes };
}

/** What it returns brings the person back from the settings. */
function watchReturns() {
  // Has to be called before the hook is rendered, or the hook's listener isn't caught here.
  const listeners: ((state: AppStateStatus) => void)[] = [];
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_type, listener) => {
    listeners.push(listener);
    return { remove: () => undefined };
  });
  // Sends the two states in the order of a real return, and the async act waits for the checks
  // they set off.
  return () =>
    act(async () =>
      (['background', 'active'] as const).forEach((state) =>
        listeners.forEach((listener) => listener(state)),
      ),
    );
}

test('a refusal that is made good in the settings leads on once, where the person still waits', async () => {
  const comeBack = watchReturns();
  let isFocused = true;
  const { access, outcomes } = start(() => isFocused);
  await act(() => access.current.request());
  await comeBack();
  // Coming back with nothing changed doesn't report the refusal a second time.
  expect(outcomes).toEqual(['blocked']);

  mockPermission = { granted: true, canAskAgain: true };
  isFocused = false;
  await comeBack();
  // The permission is there now, but the person is on another screen, so nothing may be reported
  // yet.
  expect(outcomes).toEqual(['blocked']);

  isFocused = true;
  await comeBack();
  // The second return finds the matter settled and adds nothing.
  await comeBack();
  expect(outcomes).toEqual(['blocked', 'ready']);
});

test('with the permission given, the setting is asked for once, and waited for after that', async () => {
  const comeBack = watchReturns();
  mockPermission = { granted: false, canAskAgain: false };
  mockIsOn = false;
  const { access, outcomes } = start();
  await act(() => access.current.request());

  mockPermission = { granted: true, canAskAgain: true };
  await comeBack();
  await comeBack();
  // The faked question leaves the setting off, so the second return meets the same state and must
  // not ask again.
  expect(mockAskToSwitchOn).toHaveBeenCalledTimes(1);
  expect(outcomes).toEqual(['blocked']);

  mockIsOn = true;
  await comeBack();
  expect(outcomes).toEqual(['blocked', 'ready']);
});

test('only the latest request counts, and none once the person has turned to something else', async () => {
  mockPermission = { granted: true, canAskAgain: true };
  const { access, outcomes } = start();
  await act(async () => {
    // Both start before either is awaited, as with a double press; one "ready" must come of them.
    const doubled = [access.current.request(), access.current.request()];
    await Promise.all(doubled);
  });
  expect(outcomes).toEqual(['ready']);

  await act(async () => {
    const late = access.current.request();
    // The request is under way when it is given up. It still settles, but the list keeps just the
    // "ready" from before.
    access.current.giveUp();
    await late;
  });
  expect(outcomes).toEqual(['ready']);
});
