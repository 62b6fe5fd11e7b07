/*
 * Runs payQuickly and findEarlierPayment against a scripted bank and backend, with the real store
 * and kept payments in between. The bank's log shows which steps were taken and in what order, and
 * the recorded service calls show what was reported. Several tests first leave a payment hanging,
 * then ask about it from another world.
 */
import { answerRequests, type Answer } from '@/core/net/testBackend';
import {
  initPaymentEventData,
  setActiveMerchant,
  setCart,
  setCartId,
} from '@/core/store/cartSlice';
import type { SelectedPaymentMethod } from '@/core/store/paymentTypes';
import { store } from '@/core/store/store';
import { strings } from '@/core/tables/strings';
import { toasts } from '@/core/util/toast';
import { keyValueStore } from '@/platform/keyValueStore';
import { listenToServices } from '@/platform/services/testCalls';

import { findEarlierPayment } from '../findEarlierPayment';
import { openBank, silence } from '../testBank';
import { payQuickly } from './payQuickly';

const heard = listenToServices();
const paid = { data: { order_id: 900 } };
/**
 * '987' occurs in no other value here, so finding it among the service calls can only mean that
 * the CVV got out.
 */
const card: SelectedPaymentMethod = { method: 'card', id: 'token_1', cvv: '987' };
const key: Answer = { status: 200, body: { key: 'rzp_1', customer_id: 'cust_1' } };

/**
 * `answer` is what the backend says to each request, such as the one for the gateway key; `bank`
 * scripts the checkout and the checks. The outcome is returned unawaited, so that cutOff can leave
 * one that never ends.
 */
function pay(answer: Answer, bank: Parameters<typeof openBank>[0]) {
  answerRequests(() => answer);
  const { world, log } = openBank(bank);
  const openCheckout = jest.spyOn(world.gateway, 'openCheckout');
  return { outcome: payQuickly(world, card), log, openCheckout };
}

beforeEach(async () => {
  await keyValueStore.clear();
  store.dispatch(setActiveMerchant(5));
  store.dispatch(setCartId(70));
  store.dispatch(setCart({ cart_id: 70, gross_amount: 450 }));
  // Without prepared data payQuickly's onOrder returns early and sends no 'initiate_payment'.
  store.dispatch(initPaymentEventData({ Cart_ID: 70 }));
  // Takes away what was heard so far, so that a test counts only its own calls.
  await heard();
});

test('a saved card pays with its token, and nobody else learns its CVV', async () => {
  const { outcome, log, openCheckout } = pay(key, { answers: [paid] });
  expect(await outcome).toMatchObject({ kind: 'paid', result: { order_id: 900 } });
  // Numbers in the log are waits in milliseconds, between the named steps.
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

// The log ends at 'order' because one touch asks for the key only once there is an order. Without
// a key neither 'start' nor 'checkout' follows.
test.each<[string, Answer, string | undefined]>([
  ['is refused', { status: 422, body: { message: 'Not today' } }, 'Not today'],
  ['comes without a word', { status: 200 }, undefined],
])('no checkout opens when the gateway key %s', async (_, answer, description) => {
  const { outcome, log } = pay(answer, { answers: [] });
  expect(await outcome).toMatchObject({ kind: 'failed', error: { error: { description } } });
  expect(log).toEqual(['order']);
});

/** A payment of the open cart whose checkout never answers, as after a reload. */
async function cutOff(): Promise<void> {
  void pay(key, { answers: [], checkout: () => new Promise(() => {}) });
  // Real time, in which the payment gets as far as its hanging checkout and is kept.
  await new Promise((resolve) => setTimeout(resolve, 20));
  await heard();
}
const openCart = { merchantId: 5, cartId: 70 };
const names = async () =>
  (await heard()).flatMap(([call, name]) => (call === 'Mixpanel track' ? [name] : []));

test('a payment that was cut off is found when its cart is opened again', async () => {
  const find = (answers: Parameters<typeof openBank>[0]['answers']) =>
    findEarlierPayment(openCart, { world: openBank({ answers }).world });
  expect(await find([])).toBe(false);
  await cutOff();

  // Silence is no refusal, so the payment stays undecided and the next question can still find it
  // paid.
  expect(await find([silence])).toBe(false);
  expect(store.getState().cartReducer.cartId).toBe(70);
  expect(await find([paid])).toBe(true);
  // Once it is known, nobody asks again.
  expect(await find([paid])).toBe(false);
});

test('who has gone on is told of the order, which is asked about and reported once', async () => {
  await cutOff();
  const told: unknown[] = [];
  const stop = toasts.listen(({ message }) => told.push(message));
  // With time_left at 9, above 0, findEnd waits 5000 and asks again; the second answer ends it.
  const { world, log } = openBank({
    answers: [{ data: { payment_pending: true, time_left: 9 } }, paid],
  });
  // This world has no answers to give: the two who use it must wait for the first one's question,
  // and its log stays empty.
  const again = openBank({ answers: [] });
  const onPending = jest.fn();
  const ends = await Promise.all([
    findEarlierPayment(openCart, { world }),
    findEarlierPayment(openCart, { world: again.world, onPending }),
    payQuickly(again.world, card),
  ]);
  stop();
  expect(ends).toMatchObject([true, true, { kind: 'paid' }]);
  expect([...log, ...again.log]).toEqual(['verify', 5000, 'verify']);
  expect(onPending).toHaveBeenCalledTimes(1);
  expect((await names()).filter((name) => name === 'Purchase')).toHaveLength(1);
  // Several askers may each show the toast, so the set compares the texts and not how often they
  // came.
  expect(new Set(told)).toEqual(new Set([strings.lblOrderConfirm]));
  // Away from the checkout tellOfOrder empties the cart instead of opening the confirmation; the
  // merchant stays.
  expect(store.getState().cartReducer).toMatchObject({ cartId: null, cart: {}, activeMerchant: 5 });
});

test('a no to who asked before a press doesn’t let another payment begin', async () => {
  await cutOff();
  // A refusal ends a question without a press at the first check, where silence would take three.
  const no = { data: null, words: null, isRefused: true };
  const before = findEarlierPayment(openCart, { world: openBank({ answers: [no] }).world });
  // Meanwhile the bank has changed its mind.
  const { world, log } = openBank({ answers: [paid] });
  expect(await payQuickly(world, card)).toMatchObject({ kind: 'paid' });
  expect(await before).toBe(false);
  // One check and no 'order': the press asked afresh in its own world, and the yes kept a second
  // order from being made.
  expect(log).toEqual(['verify']);
});
