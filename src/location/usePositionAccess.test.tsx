/*
 * Takes usePositionAccess through a refused permission and several trips out of the app and back,
 * and checks which of its two callbacks run and how often. The permission, the focus flag and the
 * outcomes are shared variables changed between the trips, so the steps depend on their order.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import type { ContextType, ReactNode } from 'react';
import { AppState, type AppStateStatus } from 'react-native';

import { usePositionAccess } from './usePositionAccess';

/**
 * The mocked functions read this at each call, so a new value assigned later counts from the next
 * return on. Jest lets its hoisted factory refer to it because the name begins with "mock".
 */
let mockPermission = { granted: false, canAskAgain: false };
jest.mock('expo-location', () => ({
  getForegroundPermissionsAsync: async () => mockPermission,
  requestForegroundPermissionsAsync: async () => mockPermission,
  hasServicesEnabledAsync: async () => true,
}));

test('a refusal that is made good in the settings leads on once, where the person still waits', async () => {
  const listeners: ((state: AppStateStatus) => void)[] = [];
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_type, listener) => {
    listeners.push(listener);
    return { remove: () => undefined };
  });
  // The asynchronous act lets pending permission promises settle before the next assertion.
  const comeBack = () =>
    act(async () =>
      (['background', 'active'] as const).forEach((state) =>
        listeners.forEach((listener) => listener(state)),
      ),
    );

  let isFocused = true;
  const navigation = { isFocused: () => isFocused } as ContextType<typeof NavigationContext>;
  const outcomes: string[] = [];
  const { result } = renderHook(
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
  await act(() => result.current.request());
  await comeBack();
  expect(outcomes).toEqual(['blocked']);

  mockPermission = { granted: true, canAskAgain: true };
  // Granted by now, but without focus the return must add nothing.
  isFocused = false;
  await comeBack();
  expect(outcomes).toEqual(['blocked']);

  isFocused = true;
  await comeBack();
  await comeBack();
  expect(outcomes).toEqual(['blocked', 'ready']);
});
