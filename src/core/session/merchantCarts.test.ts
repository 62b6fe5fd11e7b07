import { keyValueStore } from '@/platform/keyValueStore';

import { adoptCart, cartAt, forgetCart, rememberCart } from './merchantCarts';

const KEY = 'merchant_cart_map';

beforeEach(() => keyValueStore.clear());

test('each restaurant has the cart that was used last', async () => {
  await keyValueStore.set(
    KEY,
    JSON.stringify([
      { merchant_id: 5, cart_id: 1 },
      { merchant_id: '5', cart_id: 2 },
      { merchant_id: 6, cart_id: 3 },
    ]),
  );
  expect([await cartAt(5), await cartAt(6), await cartAt(7)]).toEqual([2, 3, null]);

  // Changes that overlap must not write over each other.
  void rememberCart(7, 8);
  void rememberCart(5, 9);
  expect([await cartAt(5), await cartAt(6), await cartAt(7)]).toEqual([9, 3, 8]);
  // An order that is found to be paid late leaves the cart that was begun since.
  await forgetCart(5, 2);
  expect(await cartAt(5)).toBe(9);
  await forgetCart('5', '9');
  expect([await cartAt(5), await cartAt(6)]).toEqual([null, 3]);

  await Promise.all([adoptCart(5, 10), adoptCart('6', 11)]);
  expect([await cartAt(5), await cartAt(6)]).toEqual([10, 3]);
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
