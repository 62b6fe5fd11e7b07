import { fetchPushToken } from './pushToken';

const mockSystem = { status: 'granted', token: async (): Promise<string> => 'push-token' };

jest.mock('expo-notifications', () => ({
  getPermissionsAsync: async () => ({ status: mockSystem.status }),
  getDevicePushTokenAsync: async () => ({ data: await mockSystem.token() }),
}));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['answers', 'granted', async () => 'push-token', 'push-token'],
  ['was told to send none', 'denied', async () => 'push-token', ''],
  ['fails', 'granted', () => Promise.reject(new Error('No push service')), ''],
  ['never answers', 'granted', () => new Promise<string>(() => {}), ''],
])('a phone that %s (%s)', async (_case, status, token, expected) => {
  Object.assign(mockSystem, { status, token });
  const fetched = fetchPushToken();
  await jest.advanceTimersByTimeAsync(5000);
  expect(await fetched).toBe(expected);
});
