/*
 * Tests what `payCart` does when an order comes to another total than the page showed. Each test
 * opens a pretend bank with prepared answers, presses once or more, and checks both how the
 * payment ended and which requests the log holds. The rule throughout is that a new total must
 * first be told, and only a further press may pay it. Several tests name a cart of their own,
 * because what somebody was told outlasts a single call.
 */
import { setCart } from '@/core/store/cartSlice';
import { store } from '@/core/store/store';
import { keyValueStore } from '@/platform/keyValueStore';

import { beginPress } from './beginPress';
import { payCart } from './payCart';
import type { Payment } from './pressedPayment';
import { dosaOrder, endOf, no, openBank, order, payment, type Bank } from './testBank';

const paid = { data: { order_id: 900 } };

// Nothing that one test leaves in the key-value store may count as known in the next.
beforeEach(() => keyValueStore.clear());

const changed = { message: 'The total is ₹470 now', cart_info: { gross_amount: 470 } };
/**
 * 450 is what the page shows in `payment()` unless a case passes another amount.
 */
const amounts = { title: 'Cart total updated', old_cart_amount: 450, new_cart_amount: 470 };

// The same news is reported differently by path: online, code 20 brings both totals and code 21
// only the message, while cash and one-touch payments also pass on the error code. Another code in
// cash ends as refused, without totals.
test.each<[string, Partial<Payment>, number, object]>([
  ['online, 20', {}, 20, amounts],
  ['online, 21', {}, 21, {}],
  ['cash, 21', { payWith: 'cash' }, 21, { ...amounts, error_code: 21 }],
  ['cash, for another reason', { payWith: 'cash' }, 5, { state: 'refused' }],
  ['in one touch, 20', { isQuick: true }, 20, { ...amounts, error_code: 20 }],
])('a changed total: %s', async (_, change, code, { state, ...expected }: { state?: string }) => {
  // `state` is taken out of the expected fields because it sits beside the inner error, not inside
  // it.
  const { world, log } = openBank({ answers: [], ordered: no({ ...changed, error_code: code }) });
  expect(await payCart(world, payment(change))).toEqual({
    kind: 'failed',
    error: { error: { description: changed.message, ...expected }, ...(state && { state }) },
  });
  // The order request comes last in the log: after a refusal nothing more is asked of the bank or
  // the checkout.
  expect(log.at(-1)).toMatch(/order$/);
});

// The third column is what the order request answers, the fourth the same sum in rupees: 89829
// paise are 898.29. In cash both units occur, as 4500 stands for 45 but 899 for 899.
test.each<[string, Partial<Payment>, number, number]>([
  ['online, in paise', {}, 89829, 898.29],
  ['online, in paise, when little is left of the cart', {}, 4400, 44],
  ['cash, a tenth, in paise', { payWith: 'cash' }, 4500, 45],
  ['cash, in rupees', { payWith: 'cash' }, 899, 899],
])(
  'nobody pays more than their page says, unless they were told: %s',
  async (_, change, amount, total) => {
    const ordered = { data: { ...order, amount } };
    const cart = payment({ cartId: `cart of ${amount}`, ...change });
    const { world, log } = openBank({ answers: [paid], ordered, total });
    // The first press only tells of the new total, and nothing has been verified by then. The
    // second is identical, and goes through because the person now knows.
    expect(await payCart(world, cart)).toMatchObject({
      error: { error: { ...amounts, new_cart_amount: total } },
    });
    expect(log).not.toContain('verify');
    expect(await payCart(world, cart)).toMatchObject({ kind: 'paid' });
  },
);

// The order comes to 45 instead of the agreed 450. What decides the end is whether an order is
// found: an unreadable list, given as null, has to end as unsure, since calling it failed could
// lead to a second order.
test.each<[string, Bank['orders'], string]>([
  ['stands already', [[], [{ ...dosaOrder, item_details: [] }]], 'paid'],
  ['doesn’t stand', [[]], 'failed'],
  ['may stand', [[], null], 'unsure'],
])('an order in cash that comes to another total than was agreed %s', async (_, orders, end) => {
  const ordered = { data: { ...order, amount: 4500 } };
  const { world } = openBank({ answers: [], ordered, orders });
  const cart = payment({ payWith: 'cash', cartId: `cart of ${end}` });
  expect(endOf(await payCart(world, cart))).toBe(end);
});

// Either side of the comparison may be missing: the page's own total, or the new one. Both cases
// must stop before `verify`.
test.each<[string, Partial<Payment>, number | undefined]>([
  ['its page shows none', { amount: undefined }, 450],
  ['nobody can say what the new one is', {}, undefined],
])('nothing is ordered while the total isn’t known: %s', async (_, change, total) => {
  const { world, log } = openBank({
    answers: [paid],
    ordered: { data: { ...order, amount: 4500 } },
    total,
  });
  expect(endOf(await payCart(world, payment({ payWith: 'cash', ...change })))).toBe('failed');
  expect(log).not.toContain('verify');
});

test('a total that somebody was told of is forgotten once their page shows another', async () => {
  // Sets the total in the store and builds the payment from the same amount, as a page showing it
  // would.
  const showing = (amount: number) => {
    store.dispatch(setCart({ cart_id: 70, gross_amount: amount }));
    return payment({ cartId: 'shared', amount });
  };
  const ordered = { data: { ...order, amount: 39015 } };
  const { world } = openBank({ answers: [paid], ordered });
  const first = showing(200);
  expect(endOf(await payCart(world, first))).toBe('failed');
  // The order stays at 390.15 throughout. The first press at 200 is told of that; then the page
  // itself shows 390.15, which uses up the telling. Back at 200, the press has to fail again
  // instead of counting as agreed.
  showing(390.15);
  expect(endOf(await payCart(world, showing(200)))).toBe('failed');
});

// The cart is the same in both rounds, so having been told of 470 must not count as a yes to 500.
test('who was told of one new total is told of the next one, too', async () => {
  for (const total of [470, 500]) {
    const { world } = openBank({
      answers: [],
      ordered: { data: { ...order, amount: total * 100 } },
    });
    expect(await payCart(world, payment({ cartId: 'twice' }))).toMatchObject({
      error: { error: { new_cart_amount: total } },
    });
  }
});

test('who went away before they could be told of a new total is told the next time', async () => {
  const cart = payment({ cartId: 'left', amount: 450 });
  const { world, log } = openBank({ answers: [], ordered: { data: { ...order, amount: 90000 } } });
  // The person counts as gone from the moment the order request is in the log, which is before the
  // new total could be shown to them.
  const press = beginPress({ now: Date.now, isThere: () => !log.includes('order') });
  expect(await payCart(world, { ...cart, press })).toEqual({ kind: 'left' });
  // Had the first press been recorded as told, this one would go on to the checkout. Instead it
  // reports the 900, from 90000 paise.
  expect(await payCart(world, cart)).toMatchObject({ error: { error: { new_cart_amount: 900 } } });
  expect(log).not.toContain('checkout');
});
