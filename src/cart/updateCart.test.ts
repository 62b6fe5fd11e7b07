/*
 * Checks that a refused, lost or failed change leaves the cart in the store, and that the person
 * hears of it only when the wish is really missing. Each test fills the store, sets the backend's
 * answers and calls the functions with a policy that would clear the cart if it were applied.
 */
import { answerRequests, type Answer } from '@/core/net/testBackend';
import { endSession } from '@/core/session/sessionEnd';
import {
  resetReduxAfterPayment,
  setActiveMerchant,
  setCart,
  setCartId,
} from '@/core/store/cartSlice';
import { store } from '@/core/store/store';
import { toasts } from '@/core/util/toast';

import type { CartUpdate } from './cartRequests';
import { refreshCart, updateCart } from './updateCart';

const cart = {
  ...{ cart_id: 700, merchant_id: 5, item_count: 1, sub_total: 90 },
  cart_items: [{ id: 1, item_id: 11, name: 'Dosa', quantity: 1, subtotal: 90 }],
};
const note: CartUpdate = { cooking_instructions: 'No nuts' };
const slot: CartUpdate = { pre_order_date: 'March 15 (Monday)', pre_order_time: '12:30 PM' };
const passed: Answer = { status: 422, body: { message: 'This slot has passed.' } };

const begin = () => {
  endSession();
  store.dispatch(resetReduxAfterPayment());
  store.dispatch(setActiveMerchant(5));
  store.dispatch(setCart(cart));
  store.dispatch(setCartId(700));
};

// Columns: title, change, answer to the put, cart found when it is read again, messages shown.
// Both notes time out. In the second row the cart has no note, so '' differs from 'No nuts' and a
// toast appears; in the third it has the same text, so nothing is said.
test.each<[string, CartUpdate, Answer, object, string[]]>([
  ['a slot that is refused', slot, passed, cart, ['This slot has passed.']],
  ['a note that got lost', note, 'timeout', cart, [expect.stringMatching(/^Your note/)]],
  ['a note whose reply got lost', note, 'timeout', { ...cart, ...note }, []],
])('%s costs no dish, and is told of when it is missing', async (_, update, answer, now, told) => {
  begin();
  // Only the put gets the answer under test; other requests find the cart as `now`.
  answerRequests(({ method }) => (method === 'put' ? answer : { status: 200, body: now }));
  const said: unknown[] = [];
  const stop = toasts.listen(({ message }) => said.push(message));
  expect(await updateCart(update, 'forget')).toMatchObject(now);
  stop();
  expect(said).toEqual(told);
  // 'forget' would have left the store with an empty cart.
  expect(store.getState().cartReducer.cart.cart_items).toHaveLength(1);
});

// Changing and reading both fail with 500, so neither 'forget' nor 'empty' may touch the cart or
// its number.
test('a backend in trouble costs no cart', async () => {
  begin();
  answerRequests(() => ({ status: 500, body: { message: 'Out of order.' } }));
  await updateCart({ ordering_type: 'take_away', order_type: 'take_away' }, 'forget');
  await refreshCart();
  expect(store.getState().cartReducer).toMatchObject({ cart, cartId: 700 });
});
