/*
 * Puts payments into the stored list and reads them back by cart, to pin down how long each entry
 * lives. `remember` writes an unpaid entry, `keepPaidPayment` turns it into a paid one, and
 * `takePurchase` empties it of its report. Each test uses carts of its own making.
 */
import { keyValueStore } from '@/platform/keyValueStore';

import {
  forgetPayment,
  keepPaidPayment,
  paidPayment,
  rememberPayment,
  takePurchase,
  unansweredPayment,
} from './unansweredPayments';

/**
 * Restaurant 5 unless another is given, so carts 70, 71 and 72 share one and cart 80 is at
 * restaurant 6.
 */
const cart = (cartId: number, merchantId = 5) => ({ cartId, merchantId });
/**
 * The method doubles as the payload, so what is read back tells which call wrote it.
 */
const remember = (of: ReturnType<typeof cart>, method: string) =>
  rememberPayment(of, { order: method }, { restaurant: {}, method });

beforeEach(() => keyValueStore.clear());

test('each purchase is reported once, by whoever asks about its own cart first', async () => {
  // Both write at the same time: neither change may overwrite the other.
  await Promise.all([remember(cart(70), 'card'), remember(cart(71), 'upi')]);
  expect(await takePurchase(cart(70))).toMatchObject({ method: 'card' });
  // The entry is still stored, but without its purchase, hence null.
  expect(await takePurchase(cart(70))).toBeNull();
  expect(await takePurchase(cart(71))).toMatchObject({ method: 'upi' });
});

test('the last paid payment of a restaurant stays until there is another one', async () => {
  await remember(cart(70), 'card');
  await remember(cart(80, 6), 'card');
  await Promise.all([keepPaidPayment(cart(70)), keepPaidPayment(cart(80, 6))]);
  expect([await unansweredPayment(cart(70)), await paidPayment(cart(70))]).toEqual([
    null,
    { order: 'card' },
  ]);
  // A new payment at restaurant 5 drops the paid one of cart 70; restaurant 6 keeps its own.
  await remember(cart(72), 'upi');
  expect(await unansweredPayment(cart(72))).toEqual({ order: 'upi' });
  expect([await paidPayment(cart(70)), await paidPayment(cart(80, 6))]).toEqual([
    null,
    { order: 'card' },
  ]);
});

test('a cart has one payment, the latest, and carts don’t touch each other’s', async () => {
  await remember(cart(70), 'card');
  await remember(cart(80, 6), 'card');
  await remember(cart(70), 'upi');
  expect(await unansweredPayment(cart(70))).toEqual({ order: 'upi' });
  await keepPaidPayment(cart(70));
  expect(await unansweredPayment(cart(80, 6))).toEqual({ order: 'card' });
  await forgetPayment(cart(80, 6));
  expect([await paidPayment(cart(70)), await unansweredPayment(cart(80, 6))]).toEqual([
    { order: 'upi' },
    null,
  ]);
});
