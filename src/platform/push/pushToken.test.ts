/*
 * Checks that fetching a push token ends in a token or an empty string, whether the service
 * answers, fails or stays silent. The mocked modules look into `mockSystem` and `mockFirebase`
 * when they are called, so each case puts its own behaviour there before it fetches.
 */
import { Platform } from 'react-native';

import { fetchPushToken, fetchSystemToken } from './pushToken';

/**
 * Jest lifts `jest.mock` above the other code and lets its factories use outer variables only when
 * their names begin with "mock".
 */
const mockSystem = { status: 'granted', token: async (): Promise<string> => 'system-token' };
const mockFirebase = { token: async (): Promise<string> => 'firebase-token' };

jest.mock('expo-notifications', () => ({
  getPermissionsAsync: async () => ({ status: mockSystem.status }),
  getDevicePushTokenAsync: async () => ({ data: await mockSystem.token() }),
}));
jest.mock('@react-native-firebase/messaging', () => ({
  getMessaging: () => 'messaging',
  getToken: () => mockFirebase.token(),
}));
jest.mock('../services/keys', () => ({ keys: { GOOGLE_SERVICES_FILE: 'GoogleService.plist' } }));
// Already resolved, so Firebase needn't wait for a first screen.
jest.mock('../services/firstScreen', () => ({ firstScreenShown: Promise.resolve() }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

const answers = async () => 'system-token';
const fails = () => Promise.reject(new Error('No push service'));
const hangs = () => new Promise<string>(() => {});

test.each([
  ['answers', 'granted', answers, 'system-token'],
  ['was told to send none', 'denied', answers, ''],
  ['fails', 'granted', fails, ''],
  ['never answers', 'granted', hangs, ''],
])('an Android phone that %s (%s)', async (_case, status, token, expected) => {
  jest.replaceProperty(Platform, 'OS', 'android');
  Object.assign(mockSystem, { status, token });
  const fetched = fetchPushToken();
  // Outlasts the wait of 3000 ms. Awaiting the fetch first would hang the silent case, since fake
  // time stands still until it is advanced.
  await jest.advanceTimersByTimeAsync(5000);
  expect(await fetched).toBe(expected);
});

test.each([
  ['answers', async () => 'firebase-token', 'firebase-token'],
  ['fails', fails, ''],
  ['never answers', hangs, ''],
])('an iPhone gives the backend the token of Firebase, which %s', async (_, token, expected) => {
  Object.assign(mockSystem, { status: 'granted', token: answers });
  mockFirebase.token = token;
  const fetched = Promise.all([fetchPushToken(), fetchSystemToken()]);
  await jest.advanceTimersByTimeAsync(5000);
  expect(await fetched).toEqual([expected, 'system-token']);
});
