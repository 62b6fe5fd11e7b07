/*
 * Checks what becomes of a wish when the backend refuses it, loses it or is in trouble. The table
 * test queues answers for the put requests, makes a wish, refreshes the cart and then compares the
 * promise, the toasts and the stored cart. The store is shared, so each test calls begin first.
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

import { refreshCart } from './refreshCart';
import { wishFor } from './wishFor';

const cart = {
  ...{ cart_id: 700, merchant_id: 5, item_count: 1, sub_total: 90 },
  cart_items: [{ id: 1, item_id: 11, name: 'Dosa', quantity: 1, subtotal: 90 }],
};
const slot = { strDate: 'March 15 (Monday)', strTime: { id: '12:30 PM' } };
const passed: Answer = { status: 422, body: { message: 'This slot has passed.' } };

const begin = () => {
  endSession();
  store.dispatch(resetReduxAfterPayment());
  store.dispatch(setActiveMerchant(5));
  store.dispatch(setCart(cart));
  store.dispatch(setCartId(700));
};

test.each<[string, () => Promise<boolean>, Answer[], boolean, unknown[]]>([
  ['refused', () => wishFor('slot', slot), [passed], false, ['This slot has passed.']],
  ['lost', () => wishFor('note', 'No nuts'), ['timeout'], true, []],
  [
    'lost each time',
    () => wishFor('note', 'No nuts'),
    ['timeout', 'offline', { status: 503 }],
    false,
    [expect.stringMatching(/^Your note/)],
  ],
])('a wish that is %s costs no dish, and is told of when it is over', async (...given) => {
  const [, press, answers, isGranted, told] = given;
  begin();
  // Only put requests use up the queued answers; everything else, and a put after the last of
  // them, gets the cart with 200. In the 'lost' row the first put times out and a later one
  // succeeds, hence true.
  const requests = answerRequests(({ method }) =>
    method === 'put' && answers.length > 0 ? answers.shift()! : { status: 200, body: cart },
  );
  const said: unknown[] = [];
  const stop = toasts.listen(({ message }) => said.push(message));
  // Awaited only after the refreshes, since a lost wish settles once it has gone out again.
  const granted = press();
  // It goes out again with whatever is asked next.
  for (let look = 0; look < 3; look += 1) await refreshCart();
  expect(await granted).toBe(isGranted);
  stop();
  expect(said).toEqual(told);
  // The last row queues exactly three failures: a fourth put would get a 200 and grant the wish.
  expect(requests.filter(({ method }) => method === 'put').length).toBeLessThanOrEqual(3);
  expect(store.getState().cartReducer.cart.cart_items).toHaveLength(1);
});

test('a backend in trouble costs no cart', async () => {
  begin();
  answerRequests(() => ({ status: 500, body: { message: 'Out of order.' } }));
  void wishFor('mode', 'take_away');
  await refreshCart();
  expect(store.getState().cartReducer).toMatchObject({ cart, cartId: 700 });
});
