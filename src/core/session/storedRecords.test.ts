/*
 * Checks how the user's record and its token are split between two stores, and when somebody
 * counts as signed in. Writes go through the queue of `tokenStorage`, and `getToken` waits for it,
 * so a test may read right after a change that it didn't await.
 */
import { keyValueStore } from '@/platform/keyValueStore';

import { globalSession } from './globalSession';
import { checkAndPurgeSecretsFromAsyncStorage, markFirstInstall } from './migration';
import { getPrefData, setPrefData } from './storedRecords';
import { getToken, isUserSessionActive, removeToken, storeToken } from './tokenStorage';

// Clearing the key-value store doesn't touch the token, which has a store of its own and a copy in
// memory.
beforeEach(async () => {
  await removeToken();
  await keyValueStore.clear();
});

test('the user’s record is stored without its token, which the caller keeps', async () => {
  const user = { id: 7, name: 'Asha', token: 'secret' };
  const callback = jest.fn();
  await setPrefData('userInfo', user, callback);

  expect(callback.mock.calls).toEqual([[1, user]]);
  expect(await keyValueStore.get('userInfo')).toBe('{"id":7,"name":"Asha"}');
  expect(await getToken()).toBe('secret');

  // An edited profile comes without a token: the stored one stays.
  await setPrefData('userInfo', { id: 7, name: 'Asha Nair' });
  // `writeToken` returns false for a missing token before it touches the store, and the record is
  // written all the same.
  expect(await getToken()).toBe('secret');
});

test.each([
  ['nothing stored', null, [1, null]],
  ['a list', '[4,5]', [1, [4, 5]]],
  ['broken text', '[4,', [-1, expect.any(SyntaxError)]],
])('reading %s', async (_, text, outcome) => {
  if (text) await keyValueStore.set('viewpost', text);
  const callback = jest.fn();
  await getPrefData('viewpost', callback);
  expect(callback.mock.calls).toEqual([outcome]);
});

test.each([
  [7, 'secret', true],
  [7, 12345, true],
  [7, 'null', false],
  [7, 'undefined', false],
  [7, '   ', false],
  [0, 'secret', false],
  [undefined, 'secret', false],
  [7, undefined, false],
])('user %p with the token %p is signed in: %p', async (id, token, signedIn) => {
  // A missing or zero id, or a blank token, is never stored. The word "null" is stored and turned
  // down on reading, while the number 12345 becomes text and counts.
  await storeToken(id, token);
  expect(await isUserSessionActive()).toBe(signedIn);
  expect(globalSession.isSessionActive).toBe(signedIn);
});

test('a token in the record of an older version moves before anybody asks for it', async () => {
  await keyValueStore.set('userInfo', '{"id":7,"token":"old-secret","name":"Asha"}');
  checkAndPurgeSecretsFromAsyncStorage();

  expect(await getToken()).toBe('old-secret');
  expect(await keyValueStore.get('userInfo')).toBe('{"id":7,"name":"Asha"}');
});

test('a token without a user record is removed, one with a record stays', async () => {
  await setPrefData('userInfo', { id: 7, token: 'secret' });
  await markFirstInstall();
  expect(await getToken()).toBe('secret');

  // Only the record goes here; the token is still stored until `markFirstInstall` finds no record
  // beside it.
  await keyValueStore.clear();
  await markFirstInstall();
  expect(await getToken()).toBeNull();
});
