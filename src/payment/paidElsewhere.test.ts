/*
 * Plays out what happens when the backend refuses a cart, and whether a new order in the list is
 * put down to it. The test bank hands out lists of orders; those noted before the press are
 * compared with those fetched after the refusal, and only an order that is new counts as payment
 * on another device.
 */
import { setUserProfile } from '@/core/store/cartSlice';
import { store } from '@/core/store/store';
import { keyValueStore } from '@/platform/keyValueStore';

import { afterPayment } from './afterPayment';
import { askAboutPayment } from './findEarlierPayment';
import { noteOrders } from './paidElsewhere';
import { payCart } from './payCart';
import { dosaOrder, endOf, no, openBank, payment, trouble } from './testBank';

beforeEach(async () => {
  await keyValueStore.clear();
  store.dispatch(setUserProfile({ id: 1, name: 'Asha', email: 'asha@example.com' }));
});

const paidAlready = no({ message: 'This cart has been paid' });
const earlier = { ...dosaOrder, id: 800 };

test.each([
  ['has ordered it', [[earlier], [dosaOrder, earlier]], 'paid'],
  ['has ordered nothing new', [[earlier]], 'refused'],
  ['can’t be told from what was there before', [null, [dosaOrder, earlier]], 'refused'],
])('a refused cart, when another device %s', async (_, orders, end) => {
  // Notes live in a map that clearing keyValueStore doesn't empty. With one cart id for all cases,
  // the last one, whose first list is null and notes nothing, could find an earlier note and end
  // as paid.
  const cart = payment({ cartId: `cart of ${end} ${orders.length}` });
  const { world } = openBank({ answers: [], ordered: paidAlready, orders });
  await noteOrders(cart, world);
  expect(endOf(await payCart(world, cart))).toBe(end);
});

test('an order of one cart is none of another with the same dishes', async () => {
  const cash = payment({ payWith: 'cash' });
  await payCart(openBank({ answers: [trouble()] }).world, cash);
  const again = payment({ cartId: 71 });
  // This id goes to cart 71 first; the list below has the same one, and the cart ordered in cash
  // must not claim it.
  const order = { payload: {}, result: { order_id: dosaOrder.id } };
  expect(await afterPayment(again, order)).toBe(false);
  const { world } = openBank({ answers: [], orders: [[dosaOrder]] });
  expect(endOf(await askAboutPayment(cash, { world }))).toBe('unordered');
});
