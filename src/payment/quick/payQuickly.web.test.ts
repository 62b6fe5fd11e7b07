import { answerRequests, type Answer } from '@/core/net/testBackend';
import {
  initPaymentEventData,
  setActiveMerchant,
  setCart,
  setCartId,
} from '@/core/store/cartSlice';
import type { SelectedPaymentMethod } from '@/core/store/paymentTypes';
import { store } from '@/core/store/store';
import { keyValueStore } from '@/platform/keyValueStore';
import { listenToServices } from '@/platform/services/testCalls';

import { findEarlierPayment, payQuickly } from './payQuickly';
import { openBank } from '../testBank';

const heard = listenToServices();
const paid = { data: { order_id: 900 } };
const card: SelectedPaymentMethod = { method: 'card', id: 'token_1', cvv: '987' };
const events = () => ({ normalObject: { Cart_ID: 70 }, ctObject: {} });
const key: Answer = { status: 200, body: { key: 'rzp_1', customer_id: 'cust_1' } };

function pay(answer: Answer, bank: Parameters<typeof openBank>[0]) {
  answerRequests(() => answer);
  const { world, log } = openBank(bank);
  const openCheckout = jest.spyOn(world.gateway, 'openCheckout');
  return { outcome: payQuickly(world, card, events, {}), log, openCheckout };
}

beforeEach(async () => {
  await keyValueStore.clear();
  store.dispatch(setActiveMerchant(5));
  store.dispatch(setCartId(70));
  store.dispatch(setCart({ cart_id: 70, gross_amount: 450 }));
  store.dispatch(initPaymentEventData({ Cart_ID: 70 }));
  await heard();
});

test('a saved card pays with its token, and nobody else learns its CVV', async () => {
  const { outcome, log, openCheckout } = pay(key, { answers: [paid] });
  expect(await outcome).toMatchObject({ kind: 'paid', result: { order_id: 900 } });
  expect(log).toEqual(['order', 'start rzp_1', 1000, 'checkout', 1000, 'verify']);
  expect(openCheckout.mock.calls[0]![0]).toMatchObject({
    ...{ customer_id: 'cust_1', method: 'card', token: 'token_1', card: { cvv: '987' } },
  });
  const calls = await heard();
  expect(JSON.stringify(calls)).not.toContain('987');
  const names = calls.flatMap(([call, name]) => (call === 'Mixpanel track' ? [name] : []));
  expect(names).toEqual([
    ...['Payment Initiated', 'RZP Payment Initiated'],
    ...['Payment Success', 'Purchase', 'First Purchase'],
  ]);
});

test('a paid order stays paid when nobody can say what was bought', async () => {
  answerRequests(() => key);
  const { world } = openBank({ answers: [paid] });
  const lost = () => {
    throw new Error('No cart any more');
  };
  expect(await payQuickly(world, card, lost, {})).toMatchObject({ kind: 'paid' });
});

test.each<[string, Answer, string | undefined]>([
  ['is refused', { status: 422, body: { message: 'Not today' } }, 'Not today'],
  ['comes without a word', { status: 200 }, undefined],
])('no checkout opens when the gateway key %s', async (_, answer, description) => {
  const { outcome, log } = pay(answer, { answers: [] });
  expect(await outcome).toEqual({ kind: 'failed', error: { error: { description } } });
  expect(log).toEqual(['order']);
});

test('a payment that was cut off is found when its cart is opened again', async () => {
  expect(await findEarlierPayment(openBank({ answers: [] }).world, events)).toBeNull();
  void pay(key, { answers: [], checkout: () => new Promise(() => {}) });
  await new Promise((resolve) => setTimeout(resolve, 20));

  const refused = { data: null, refusal: {} };
  const silence = { data: null, refusal: null };
  const silent = openBank({ answers: [silence, silence, silence] });
  expect(await findEarlierPayment(silent.world, events)).toBeNull();
  expect(await findEarlierPayment(openBank({ answers: [paid] }).world, events)).toEqual(paid.data);
  // Once it is known, nobody asks again, unless another tab still wants to pay for the cart.
  expect(await findEarlierPayment(openBank({ answers: [refused] }).world, events)).toBeNull();
  const again = openBank({ answers: [paid] });
  expect(await findEarlierPayment(again.world, events, { isRefused: true })).toEqual(paid.data);
});
