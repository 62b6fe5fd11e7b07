import { getRequestCall } from '@/core/net/requests';
import { answerRequests, type Answer } from '@/core/net/testBackend';
import { changedFields, fieldsOf, fillStore, slices } from '@/core/store/fillStore';
import { store } from '@/core/store/store';
import { keyValueStore } from '@/platform/keyValueStore';

import { globalSession } from './globalSession';
import { onSessionEnd } from './sessionEnd';
import { signOut } from './signOut';
import { setPrefData } from './storedRecords';
import { getToken } from './tokenStorage';

const asha = { id: 7, name: 'Asha', token: 'ashas-token' };

async function signIn(user = asha): Promise<void> {
  globalSession.userObject = user;
  await setPrefData('userInfo', user);
}

const common = [
  ...[
    'cart',
    'filter',
    'activeMerchant',
    'cartId',
    'addressList',
    'cartRedirection',
    'activeRestaurant',
    'activeItemDetails',
    'serviceAble',
    'offerAppliedData',
    'selectePreOrderDate',
    'menuItems',
    'autoChangedOutlet',
    'underWay',
    'unreadNotificationCount',
    'userProfile',
    'initPaymentEventData',
  ].map((field) => `cartReducer.${field}`),
  ...Object.keys(slices.addressReducer.getInitialState())
    .filter((field) => !['locationAttemptFailed', 'placeChanges'].includes(field))
    .map((field) => `addressReducer.${field}`),
  ...Object.keys(slices.paymentReducer.getInitialState()).map((field) => `paymentReducer.${field}`),
  ...Object.keys(slices.tokenReducer.getInitialState()).map((field) => `tokenReducer.${field}`),
];
const listDraft = 'feedReducer.reastaurantItems';
const badge = 'feedReducer.userNudgeStatus';
const forceLogin = 'cartReducer.forceLogin';

const initial = fieldsOf(store.getState());

const refuseToken = () => {
  answerRequests(() => ({ status: 401 }));
  return getRequestCall('users/info');
};

test.each([
  ['a refused token', refuseToken, [...common, listDraft]],
  ['logging out', () => signOut('logout'), [...common, listDraft, badge, forceLogin]],
  ['deleting the account', () => signOut('accountDeleted'), [...common, badge]],
])('%s clears what is the user’s and nothing else', async (_, end, cleared) => {
  await signIn();
  await keyValueStore.set('merchant_cart_map', '[]');
  const before = fillStore();

  await end();
  const after = store.getState();
  expect(changedFields(before, after)).toEqual([...cleared].sort());
  const fields = fieldsOf(after);
  for (const field of common) expect([field, fields[field]]).toEqual([field, initial[field]]);
  expect(globalSession.userObject).toBeNull();

  expect(await getToken()).toBeNull();
  expect(globalSession.isSessionActive).toBe(false);
  expect(await keyValueStore.get('userInfo')).toBeNull();
  expect(await keyValueStore.get('merchant_cart_map')).toBeNull();
});

test('a new session that begins during the sign-out is left alone', async () => {
  await signIn();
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
  const guests = getRequestCall('listings');
  await settle();
  await signIn();
  pending.forEach((answer) => answer({ status: 200, body: { id: 7 } }));

  expect(await old).toMatchObject({ status: false, data: null });
  expect(await guests).toMatchObject({ status: true, data: { id: 7 } });
  expect(forget).toHaveBeenCalledTimes(1);
  unsubscribe();
});
