/*
 * Checks prepareGateway with the real store, while the backend's answers and the gateway's methods
 * are replaced. What a test puts into the store decides whether the gateway is asked for its apps
 * and methods, so the session is ended before each one.
 */
import { answerRequests, type Answer } from '@/core/net/testBackend';
import { setUserProfile } from '@/core/store/cartSlice';
import {
  setAvailablePaymentMethods,
  setPaymentGatewayKey,
  setUPIList,
} from '@/core/store/paymentSlice';
import { sessionEnded } from '@/core/store/sessionEnded';
import { store } from '@/core/store/store';
import { paymentGateway } from '@/platform/paymentGateway/paymentGateway';
import type { UpiApp } from '@/platform/paymentGateway/types';

import { prepareGateway } from './prepareGateway';

const phonePe: UpiApp = { appName: 'PhonePe', packageName: 'com.phonepe.app', iconBase64: '' };
const gateway = {
  start: jest.spyOn(paymentGateway, 'start').mockReturnValue(),
  listUpiApps: jest.spyOn(paymentGateway, 'listUpiApps'),
  listMethods: jest.spyOn(paymentGateway, 'listMethods'),
};

async function prepare(key: Answer) {
  // Only the request for the key gets the test's answer; others, such as the one for downtime, get
  // an empty list.
  answerRequests(({ path }) =>
    path.endsWith('generate_key') ? key : { status: 200, body: { items: [] } },
  );
  const onApps = jest.fn();
  const onRefused = jest.fn();
  await prepareGateway({ onApps, onRefused });
  return { onApps, onRefused };
}

beforeEach(() => {
  // Forgets the recorded calls but keeps the replaced behaviour, so start remains a stub
  // throughout.
  jest.clearAllMocks();
  store.dispatch(sessionEnded('logout'));
  store.dispatch(setUserProfile({ id: 7 }));
});

test('a gateway that lists nothing holds nobody up', async () => {
  gateway.listUpiApps.mockRejectedValue(new Error());
  gateway.listMethods.mockRejectedValue(new Error());
  const { onApps, onRefused } = await prepare({ status: 200, body: { key: 'fresh' } });
  expect(gateway.start.mock.calls).toEqual([['fresh']]);
  expect(onApps).toHaveBeenCalledWith({ installed: [], remembered: null });
  expect(onRefused).not.toHaveBeenCalled();
});

test('what the cart page has found out is not asked again', async () => {
  store.dispatch(setPaymentGatewayKey({ key: 'known', customer_id: '' }));
  // Methods that aren't null count as known, even an almost empty set. That skips the pause and
  // both lists, and the apps come from the store.
  store.dispatch(setAvailablePaymentMethods({ wallet: {} }));
  store.dispatch(setUPIList([phonePe]));
  const { onApps } = await prepare({ status: 200, body: { key: 'fresh' } });
  // A fresh key is asked for all the same, but the gateway starts with the stored one.
  expect(gateway.start.mock.calls).toEqual([['known']]);
  expect(onApps).toHaveBeenCalledWith({ installed: [phonePe], remembered: null });
  expect(gateway.listMethods).not.toHaveBeenCalled();
});

test('without a key the backend says why', async () => {
  const { onRefused } = await prepare({ status: 422, body: { message: 'We are closed' } });
  expect(onRefused).toHaveBeenCalledWith({
    error: { description: 'We are closed' },
    state: 'refused',
  });
  expect(gateway.start).not.toHaveBeenCalled();
});
