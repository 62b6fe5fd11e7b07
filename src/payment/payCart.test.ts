import type { ErrorBody } from '@/core/net/results';
import type { SelectedPaymentMethod, VerifyPaymentResult } from '@/core/store/paymentTypes';
import { strings } from '@/core/tables/strings';
import { keyValueStore } from '@/platform/keyValueStore';

import type { Answer } from './api';
import { findEarlierPayment } from './findEarlierPayment';
import { payCart, type Payment } from './payCart';
import type { PaymentOutcome } from './settlePayment';
import { openBank, order, proof } from './testBank';

const paid: Answer<VerifyPaymentResult> = { data: { order_id: 900 } };
const pending = (time: number): Answer<VerifyPaymentResult> => ({
  data: { payment_pending: true, time_left: time },
});
const no = (refusal: ErrorBody | null = {}): { data: null; refusal: ErrorBody | null } => ({
  data: null,
  refusal,
});

const card: SelectedPaymentMethod = {
  method: 'card',
  'card[number]': '4111111111111111',
  'card[cvv]': '123',
  save: 1,
  cardIssuer: 'visa',
};

const payment = (change: Partial<Payment> = {}): Payment => ({
  merchantId: 5,
  cartId: 70,
  amount: 450,
  customerId: 'cust_1',
  payWith: { method: card },
  isQuick: false,
  purchase: { restaurant: {} },
  ...change,
});

const textOf = (outcome: PaymentOutcome) =>
  outcome.kind === 'failed' ? outcome.error.error.description : outcome.kind;

beforeEach(() => keyValueStore.clear());

const usual = ['order', 'checkout', 1000, 'verify'];

test.each<[string, Answer<VerifyPaymentResult>[], (string | number)[], string | undefined]>([
  ['yes', [paid], [], 'paid'],
  ['yes, after a no', [no(), paid], [2000, 'verify'], 'paid'],
  ['wait, then yes', [pending(9), pending(4), paid], [5000, 'verify', 5000, 'verify'], 'paid'],
  [
    'no, three times',
    [no(), no(), no({ error_message: 'No funds' })],
    [2000, 'verify', 2000, 'verify'],
    'No funds',
  ],
  [
    'wait, wait, no',
    [pending(9), pending(4), no()],
    [5000, 'verify', 5000, 'verify'],
    strings.lblPaymentNotVerified,
  ],
  ['wait, but no longer', [pending(0)], [], strings.lblPaymentNotVerified],
])('the bank says %s', async (_, answers, then, end) => {
  const { world, log } = openBank({ answers });
  expect(textOf(await payCart(world, payment()))).toBe(end);
  expect(log).toEqual([...usual, ...then]);
});

test.each<[string, Partial<Payment>, string]>([
  ['of any method', {}, 'pay_9'],
  ['of an app, in one touch', { isQuick: true, payWith: { upiApp: 'com.phonepe.app' } }, 'pay_9'],
  ['of a saved method, in one touch', { isQuick: true }, ''],
])('a closed checkout is asked about all the same: %s', async (_, change, id) => {
  const description = JSON.stringify({ error: { metadata: { payment_id: 'pay_9' } } });
  const { world, asked } = openBank({
    answers: [paid],
    checkout: () => Promise.reject({ description }),
  });
  expect(await payCart(world, payment(change))).toMatchObject({ kind: 'paid' });
  expect(asked).toEqual([
    { razorpay_payment_id: id, razorpay_signature: '', razorpay_order_id: 'order_1' },
  ]);
});

test('a payment that was cut off is settled before the cart can be paid again', async () => {
  const cutOff = openBank({ answers: [], checkout: () => new Promise(() => {}) });
  void payCart(cutOff.world, payment());
  await new Promise((resolve) => setTimeout(resolve, 5));
  const stored = (await keyValueStore.get('unanswered_payments')) ?? '';
  expect(stored).toContain('order_1');
  expect(stored).not.toMatch(/4111|123/);

  // Nobody answers: the money may be on its way, so there is no second checkout.
  const silent = openBank({ answers: [no(null), no(null), no(null)] });
  expect(await payCart(silent.world, payment())).toMatchObject({ kind: 'failed' });
  expect(silent.log).toEqual(['verify', 2000, 'verify', 2000, 'verify']);

  const { world, log } = openBank({ answers: [paid] });
  expect(await payCart(world, payment())).toMatchObject({ kind: 'paid' });
  expect(log).toEqual(['verify']);

  // It has been settled, and a new cart of the outlet is paid as usual.
  const next = openBank({ answers: [paid] });
  await payCart(next.world, payment());
  expect(next.log).toEqual(usual);
});

test('a cart that another tab has paid for leads to its order, once it is refused', async () => {
  const first = openBank({ answers: [paid] });
  await payCart(first.world, payment());
  const second = { ordered: no({ message: 'This cart has been paid' }) };

  const { world, log, asked } = openBank({ answers: [paid], ...second });
  expect(await payCart(world, payment())).toMatchObject({ kind: 'paid', result: paid.data });
  expect(log).toEqual(['order', 'verify']);
  expect(asked).toMatchObject([{ razorpay_order_id: 'order_1' }]);

  const other = openBank({ answers: [], ...second });
  expect(textOf(await payCart(other.world, payment({ cartId: 71 })))).toMatch('has been paid');
});

test('after a no to the earlier payment the cart is paid anew', async () => {
  const cutOff = openBank({ answers: [no(null), no(null), no(null)] });
  await payCart(cutOff.world, payment());
  // Who only opened the cart and heard no has not forgotten it: the bank's page may still be open.
  await findEarlierPayment(payment(), { world: openBank({ answers: [no()] }).world });
  const { world, log } = openBank({ answers: [no(), paid] });
  expect(await payCart(world, payment())).toMatchObject({ kind: 'paid' });
  expect(log).toEqual(['verify', ...usual]);
});

test('what the bank has refused for good is not asked about again', async () => {
  await payCart(openBank({ answers: [no(), no(), no()] }).world, payment());
  const { world, log } = openBank({ answers: [paid] });
  await payCart(world, payment());
  expect(log).toEqual(usual);
});

test('without a connection the person can ask again; quick payment has no page for that', async () => {
  const offline = () => openBank({ answers: [no(null), no(null), no(null)], isOnline: false });
  expect(await payCart(offline().world, payment())).toMatchObject({
    kind: 'unreachable',
    payload: proof,
  });
  expect(await payCart(offline().world, payment({ cartId: 71, isQuick: true }))).toMatchObject({
    kind: 'failed',
  });
});

const changed = { message: 'The total is ₹470 now', cart_info: { gross_amount: 470 } };
const amounts = { title: 'Cart total updated', old_cart_amount: 450, new_cart_amount: 470 };

test.each<[string, Partial<Payment>, number, object]>([
  ['online, 20', {}, 20, amounts],
  ['online, 21', {}, 21, {}],
  ['cash, 21', { payWith: 'cash' }, 21, { ...amounts, error_code: 21 }],
  ['cash, for another reason', { payWith: 'cash' }, 5, {}],
  ['in one touch, 20', { isQuick: true }, 20, { ...amounts, error_code: 20 }],
])('a changed total: %s', async (_, change, code, expected) => {
  const { world, log } = openBank({ answers: [], ordered: no({ ...changed, error_code: code }) });
  expect(await payCart(world, payment(change))).toEqual({
    kind: 'failed',
    error: { error: { description: changed.message, ...expected } },
  });
  expect(log).toHaveLength(1);
});

test.each<[string, Partial<Payment>, number, number]>([
  ['online, in paise', {}, 89829, 898.29],
  ['online, in paise, when little is left of the cart', {}, 4400, 44],
  ['cash, in rupees', { payWith: 'cash' }, 899, 899],
])(
  'nobody pays more than their page says, unless they were told: %s',
  async (_, change, amount, total) => {
    const ordered = { data: { ...order, amount } };
    const cart = payment({ cartId: `cart of ${amount}`, ...change });
    const { world, log } = openBank({ answers: [paid], ordered });
    expect(await payCart(world, cart)).toMatchObject({
      error: { error: { ...amounts, new_cart_amount: total } },
    });
    expect(log).toHaveLength(1);
    expect(await payCart(world, cart)).toMatchObject({ kind: 'paid' });
  },
);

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
  expect(await payCart(world, cart, { hasLeft: () => true })).toEqual({ kind: 'left' });
  expect(await payCart(world, cart)).toMatchObject({ error: { error: { new_cart_amount: 900 } } });
  expect(log).not.toContain('checkout');
});

test('cash is asked about at once, without a checkout', async () => {
  const { world, log, asked } = openBank({
    answers: [paid],
    ordered: { data: { ...order, callback_url: 'https://back' } },
  });
  expect(await payCart(world, payment({ payWith: 'cash' }))).toMatchObject({ kind: 'paid' });
  expect(log).toEqual(['cash order', 'verify']);
  expect(asked[0]).toEqual({
    payment_order_id: 'order_1',
    callback_url: 'https://back',
    amount: 45000,
    payment_gateway: 'offline',
  });
});

test('an order in cash goes through without its person, and is asked about before another', async () => {
  const cash = payment({ payWith: 'cash' });
  const silent = openBank({ answers: [no(null), no(null), no(null)] });
  expect(await payCart(silent.world, cash, { hasLeft: () => true })).toMatchObject({
    kind: 'failed',
  });
  const { world, log } = openBank({ answers: [paid] });
  expect(await payCart(world, cash)).toMatchObject({ kind: 'paid' });
  expect(log).toEqual(['verify']);
});
