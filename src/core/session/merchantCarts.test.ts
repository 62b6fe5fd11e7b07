/*
 * Checks which cart a restaurant gets back after carts were remembered, adopted or ordered. Stored
 * lists are written as raw JSON under the module's key, and outcomes are read through the module,
 * whose reads wait for the changes asked for before them.
 */
import { keyValueStore } from '@/platform/keyValueStore';

import { adoptCart, cartAt, forgetCart, rememberCart } from './merchantCarts';

const KEY = 'merchant_cart_map';

const store = (...carts: [merchant: number | string, cart: number][]) =>
  keyValueStore.set(
    KEY,
    JSON.stringify(carts.map(([merchant_id, cart_id]) => ({ merchant_id, cart_id }))),
  );

// Empties the list of ordered carts too; left over, it would keep a later test from adopting older
// carts.
beforeEach(() => keyValueStore.clear());

test('each restaurant has the cart that was used last', async () => {
  await store([5, 1], ['5', 2], [6, 3]);
  expect([await cartAt(5), await cartAt(6), await cartAt(7)]).toEqual([2, 3, null]);

  // Changes that overlap must not write over each other.
  void rememberCart(7, 8);
  void rememberCart(5, 9);
  expect([await cartAt(5), await cartAt(6), await cartAt(7)]).toEqual([9, 3, 8]);

  expect(await Promise.all([adoptCart(5, 10), adoptCart('6', 11)])).toEqual([9, 3]);
});

test.each<[string, ordered: number, left: number | null]>([
  ['the last', 13, null],
  ['one before it', 12, 13],
  ['one that isn’t among them', 11, 13],
])('an order of %s of several carts leaves the newer ones', async (_, cart, left) => {
  await store([5, 10], [6, 3], ['5', 12], [5, 13]);
  // An order of 12 finds its entry at index 2, so of restaurant 5 only 13 behind it stays; 11
  // isn't found, so nothing goes.
  await forgetCart('5', cart);
  expect([await cartAt(5), await cartAt(6)]).toEqual([left, 3]);
});

test('what an order left behind comes back only when somebody opens it', async () => {
  await forgetCart(5, 12);
  // The payment of an older one is found out about later.
  await forgetCart(5, 10);
  expect([await adoptCart(5, 11), await adoptCart(5, 12), await adoptCart(6, 11)]).toEqual([
    null,
    null,
    11,
  ]);
  await rememberCart(5, 11);
  expect(await cartAt(5)).toBe(11);
  // The list holds 11 but no 12, so this repeated order removes nothing.
  await forgetCart(5, 12);
  expect(await cartAt(5)).toBe(11);
  expect(await adoptCart(5, 13)).toBe(11);
});

test.each(['no JSON', 'null', '{"5":1}', '[null,{"merchant_id":5}]'])(
  'a list that can’t be read is replaced: %s',
  async (unreadable) => {
    await keyValueStore.set(KEY, unreadable);
    expect(await cartAt(5)).toBeNull();
    await rememberCart(5, 9);
    expect(await cartAt(5)).toBe(9);
  },
);
