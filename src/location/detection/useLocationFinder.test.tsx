/*
 * Drives the hook through a small host component under fake timers, with the device's position and
 * permission faked. The time steps follow the hook's own delays: it looks by itself after 2000 ms,
 * reads the position 1000 ms after access is given, and locks the page for at most 4000 ms. The
 * tests tell the person's press from the app's own look, since only the press may bring up the
 * steps.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ContextType } from 'react';
import { Text } from 'react-native';

import { answerRequests } from '@/core/net/testBackend';
import { endSession } from '@/core/session/sessionEnd';
import { setPersistedLocation } from '@/core/store/addressSlice';
import { store } from '@/core/store/store';
import { strings } from '@/core/tables/strings';
import { LoaderProvider } from '@/ui/loader/LoaderProvider';

import { changeActiveLocation } from '../activeLocation';
import { useLocationFinder } from './useLocationFinder';

/**
 * Refused for good unless a test answers otherwise. The plain check below says granted all the
 * same, so the hook shows from the start that it looks, and the refusal comes only with the
 * request.
 */
const mockAsk = jest.fn(async () => ({ granted: false, canAskAgain: false }));
jest.mock('expo-location', () => ({
  getForegroundPermissionsAsync: async () => ({ granted: true }),
  requestForegroundPermissionsAsync: () => mockAsk(),
  hasServicesEnabledAsync: async () => true,
  getLastKnownPositionAsync: async () => ({ coords: { latitude: 19.06, longitude: 72.83 } }),
}));

/**
 * Holds just what the hook and useIsFocused call; addListener has to return a function that
 * unsubscribes.
 */
const navigation = {
  isFocused: () => true,
  addListener: () => () => undefined,
} as unknown as ContextType<typeof NavigationContext>;

function Host() {
  const { detect, isFinding, overlays } = useLocationFinder();
  return (
    <>
      <Text onPress={detect}>Find me</Text>
      {isFinding && <Text>Looking</Text>}
      {overlays}
    </>
  );
}

const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const steps = () => screen.queryByText(strings.LBLGIVEPERMISSION);

beforeEach(async () => {
  jest.useFakeTimers();
  // Clears the recorded calls but keeps the refusing answer.
  mockAsk.mockClear();
  endSession();
  render(
    <NavigationContext value={navigation}>
      <LoaderProvider>
        <Host />
      </LoaderProvider>
    </NavigationContext>,
  );
  // Lets the first permission check settle, so that "Looking" is there before a test begins.
  await wait(0);
});
afterEach(() => jest.useRealTimers());

test('looking by itself, the app says nothing about a refusal', async () => {
  await wait(2500);
  expect(mockAsk).toHaveBeenCalledTimes(1);
  expect(steps()).toBeNull();
});

test('who has pressed and closed the steps is not shown them again', async () => {
  fireEvent.press(screen.getByText('Find me'));
  await wait(500);
  expect(steps()).toBeTruthy();
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  // Together with the 500 ms above this passes the 2000 ms mark, where the app would look by
  // itself. The earlier press stops it, so the count stays at one.
  await wait(2500);
  expect(steps()).toBeNull();
  expect(mockAsk).toHaveBeenCalledTimes(1);
});

test('the page says from the start that it looks, and a look-up that hangs soon lets go of it', async () => {
  const isLocked = () => screen.queryByLabelText('Loading') !== null;
  answerRequests(() => new Promise(() => undefined));
  mockAsk.mockResolvedValueOnce({ granted: true, canAskAgain: true });
  expect(screen.getByText('Looking')).toBeTruthy();
  // The request comes at about 2000 ms and the reading at about 3000 ms, so the lock is on by now.
  // It ends at about 7000 ms, before the next check at 8000 ms.
  await wait(4000);
  expect(isLocked()).toBe(true);
  await wait(4000);
  expect(isLocked()).toBe(false);
  // Only the overlay is gone: the look-up is still pending, and the page goes on saying so.
  expect(screen.getByText('Looking')).toBeTruthy();
});

test('a place that was chosen in this run stays', async () => {
  // A persisted position with the permission granted would be reason enough to look; the place
  // pinned next outweighs it, even though nobody delivers there.
  store.dispatch(setPersistedLocation({ lat: 19.06, lon: 72.83 }));
  changeActiveLocation({ lat: 28.61, lon: 77.21, serviceable: false }, 'pinned');
  await wait(2500);
  expect(mockAsk).not.toHaveBeenCalled();
});
