/*
 * Checks what each way of ending a session removes from memory and from the device, and what a
 * returning person gets back. The tests sign somebody in, end the session by a 401 answer or by
 * `signOut`, then compare the store, `globalSession` and the stored records. Where a sign-out
 * isn't awaited, the order in which changes enter the queue decides what survives.
 */
import { listOf, number } from '@/core/net/records';
import { getRequestCall } from '@/core/net/requests';
import { answerRequests, type Answer } from '@/core/net/testBackend';
import { setUserProfile } from '@/core/store/cartSlice';
import { fieldsOf, fillStore, slices } from '@/core/store/fillStore';
import type { SessionEnd } from '@/core/store/sessionEnded';
import { store } from '@/core/store/store';
import { keyValueStore } from '@/platform/keyValueStore';

import { globalSession } from './globalSession';
import { personIs } from './person';
import { onSessionEnd } from './sessionEnd';
import { signOut } from './signOut';
import { storedList } from './storedList';
import { setPrefData } from './storedRecords';
import { getToken, storeToken } from './tokenStorage';

const asha = { id: 7, name: 'Asha', token: 'ashas-token' };

/**
 * Leaves out `personIs`: while nobody is known, a refused token keeps nothing for a return, so
 * tests about returning call it themselves.
 */
async function signIn(user = asha): Promise<void> {
  store.dispatch(setUserProfile(user));
  globalSession.latitude = 12.97;
  await setPrefData('userInfo', user);
}

/** What says nothing about a person, or belongs to the device. */
const kept = [
  'addressReducer.locationAttemptFailed',
  'addressReducer.placeChanges',
  'cartReducer.favOnboarding',
  'cartReducer.orderingType',
  'cartReducer.staticUrl',
  'feedReducer.backgroundImage',
  ...Object.keys(slices.filterReducer.getInitialState())
    .filter((field) => !['searchQuery', 'preOrderFilter'].includes(field))
    .map((field) => `filterReducer.${field}`),
  'homeReducer.feedMoveToTop',
  'homeReducer.installedApps',
];
/** Where whoever stays on the screen was about to go. */
const keptOnScreen = [
  'homeReducer.deepLinking',
  'homeReducer.referralDetail',
  'orderSourceReducer.id',
  'orderSourceReducer.type',
];
/** What memory shows of a person who may come back. */
const theirs = [
  'feedReducer.postSelectedMedia',
  'feedReducer.reastaurantItems',
  'filterReducer.preOrderFilter',
  'filterReducer.searchQuery',
  'homeReducer.beenToRestaurantAddInList',
  'markReducer.used',
  'tokenReducer.shouldRedeemTokens',
];
/**
 * Listed apart because logging out leaves it true, whatever its initial value, while the other
 * ends don't touch it.
 */
const forceLogin = 'cartReducer.forceLogin';

const initial = fieldsOf(store.getState());

const refuseToken = () => {
  answerRequests(() => ({ status: 401 }));
  return getRequestCall('users/info');
};

/**
 * The id 8 differs from 7, so `personIs` runs the cleaners that the refused token had spared, and
 * `theirs` goes as well.
 */
const refuseAndLeave = async () => {
  await refuseToken();
  personIs(8);
};

test.each([
  ['a refused token', refuseToken, [...kept, ...keptOnScreen, ...theirs, forceLogin]],
  ['somebody else’s sign-in after it', refuseAndLeave, [...kept, ...keptOnScreen, forceLogin]],
  ['logging out', () => signOut('logout'), kept],
  ['deleting the account', () => signOut('accountDeleted'), [...kept, forceLogin]],
])('%s leaves nothing behind but this', async (_, end, stays) => {
  personIs(7);
  await signIn();
  await keyValueStore.set('merchant_cart_map', '[]');
  const before = fieldsOf(fillStore());

  await end();
  const after = fieldsOf(store.getState());
  // Objects are compared by reference here, so a field that was rebuilt with the same content
  // counts as changed.
  const unchanged = Object.keys(before).filter((field) => after[field] === before[field]);
  expect(unchanged.sort()).toEqual([...stays].sort());
  expect(after).toEqual({
    ...initial,
    ...Object.fromEntries(stays.map((field) => [field, before[field]])),
    [forceLogin]: stays.includes(forceLogin) ? before[forceLogin] : true,
  });
  expect(globalSession.userObject).toBeNull();
  // `deepLinking` stays just in the two cases that begin with a refused token, and there `signOut`
  // leaves the position alone.
  expect(globalSession.latitude).toBe(stays.includes('homeReducer.deepLinking') ? 12.97 : 0);

  expect(await getToken()).toBeNull();
  expect(globalSession.isSessionActive).toBe(false);
  expect(await keyValueStore.get('userInfo')).toBeNull();
  expect(await keyValueStore.get('merchant_cart_map')).toBeNull();
});

test.each<[end: SessionEnd, next: number, isBack: boolean]>([
  ['rejected', 7, true],
  ['rejected', 8, false],
  ['logout', 7, false],
])('after "%s", what 7 had stored is there again for %i: %s', async (end, next, isBack) => {
  personIs(7);
  await storeToken(7, 'ashas-token');
  const carts = storedList('merchant_cart_map', listOf(number));
  void carts.change(() => [1]);
  await keyValueStore.set('coachmark_showed', 'showed');

  // By the time this call returns its promise, the queue holds the write of [1], for "rejected"
  // the copy of what is stored, and then the clearing. The next change therefore starts from an
  // empty list and gives [2]; the return of 7 joins the copy in front of it, which makes [1, 2].
  void signOut(end);
  void carts.change((since) => [...since, 2]);
  expect(await carts.read()).toEqual([2]);
  expect(await keyValueStore.get('coachmark_showed')).toBeNull();

  personIs(next);
  expect(await carts.read()).toEqual(isBack ? [1, 2] : [2]);
  expect(await keyValueStore.get('coachmark_showed')).toBe(isBack ? 'showed' : null);
  // Leaves nobody known, so that the refused token in the next test has no person to keep things
  // for.
  await signOut('logout');
});

test('a new session that begins during the sign-out is left alone', async () => {
  await signIn();
  // The clearing is already queued when the second sign-in asks for its writes, so they run after
  // it and survive.
  void signOut('rejected');
  await signIn({ id: 8, name: 'Ravi', token: 'ravis-token' });

  expect(await getToken()).toBe('ravis-token');
  expect(await keyValueStore.get('userInfo')).toBe('{"id":8,"name":"Ravi"}');
});

test('a reply to the old session no longer counts, a guest’s reply does', async () => {
  const forget = jest.fn();
  const unsubscribe = onSessionEnd(forget);
  const pending: ((answer: Answer) => void)[] = [];
  answerRequests(() => new Promise((resolve) => pending.push(resolve)));
  const settle = () => new Promise((resolve) => setTimeout(resolve));

  await signIn();
  const old = getRequestCall('users/info');
  await settle();
  await signOut('logout');
  // Sent after the sign-out. The sign-in that follows ends no session, so the session number is
  // still the same when the reply arrives.
  const guests = getRequestCall('listings');
  await settle();
  await signIn();
  pending.forEach((answer) => answer({ status: 200, body: { id: 7 } }));

  expect(await old).toMatchObject({ status: false, data: null });
  expect(await guests).toMatchObject({ status: true, data: { id: 7 } });
  expect(forget).toHaveBeenCalledTimes(1);
  unsubscribe();
});
