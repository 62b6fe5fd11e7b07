/*
 * Checks which pairs of id and token count as a sign-in, and that reading the token waits for
 * changes under way.
 */
import { getToken, isUserSessionActive, removeToken, storeToken } from './tokenStorage';

test.each<[id: unknown, token: unknown, isActive: boolean]>([
  [7, 'ashas-token', true],
  ['7', 42, true],
  [undefined, 'ashas-token', false],
  [7, undefined, false],
  [7, ' ', false],
  // Older versions left these words.
  [7, 'null', false],
  [7, 'undefined', false],
])('with the id %j and the token %j somebody is signed in: %s', async (id, token, isActive) => {
  await removeToken();
  await storeToken(id, token);
  expect(await isUserSessionActive()).toBe(isActive);
});

test('a request that is sent while a token is stored or removed gets the latest', async () => {
  void storeToken(7, 'first');
  // `getToken` lets the current turn finish before it looks at the queue, so the second store,
  // asked for afterwards, still comes first.
  const asked = getToken();
  void storeToken(7, 'second');
  expect(await asked).toBe('second');
  void removeToken();
  expect(await getToken()).toBeNull();
});
