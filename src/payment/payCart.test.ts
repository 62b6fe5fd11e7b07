/*
 * Plays payments against a test bank and compares both what the person is told and the exact log
 * of requests and waits. In that log a word is a request or the checkout, and a number is a wait
 * in milliseconds. The largest table breaks a first payment off, then lets the person take the
 * next step against a second bank; only the payments kept in keyValueStore link the two. A step
 * too many in the log can be a second order, so the steps matter as much as the end.
 */
import type { VerifyPaymentResult } from '@/core/store/paymentTypes';
import { strings } from '@/core/tables/strings';
import { keyValueStore } from '@/platform/keyValueStore';

import type { Answer } from './api';
import { beginPress } from './beginPress';
import { askAboutPayment } from './findEarlierPayment';
import { askOnceMore, payCart } from './payCart';
import type { PaymentOutcome } from './paymentOutcome';
import type { Payment } from './pressedPayment';
import type { PaymentWorld } from './settlePayment';
import {
  dosaOrder,
  endOf,
  no,
  openBank,
  order,
  payment,
  proof,
  silence,
  trouble,
  type Bank,
} from './testBank';

const paid: Answer<VerifyPaymentResult> = { data: { order_id: 900 } };
/**
 * With time left the bank is asked again after 5000 ms. With pending(0) it isn't asked again, and
 * the payment ends as not verified.
 */
const pending = (time: number): Answer<VerifyPaymentResult> => ({
  data: { payment_pending: true, time_left: time },
});

/**
 * Gives the words of a failure but the kind of any other outcome, so that one column of the table
 * can hold both.
 */
const textOf = (outcome: PaymentOutcome) =>
  outcome.kind === 'failed' ? outcome.error.error.description : outcome.kind;
beforeEach(() => keyValueStore.clear());

// The third column is what follows the usual steps of PAYS. A first no is doubted: it takes three,
// 2000 ms apart, and the words of the last are shown. After a wait, a single no ends it, as in the
// row that goes wait, wait, no.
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
  expect(log.join(' ')).toBe([PAYS, ...then].join(' '));
});

// The last column is the payment id that the backend is asked about. A rejected checkout names it
// inside a JSON description, and payOnline reads it there except for a quick payment without a UPI
// app: the description names pay_9 in all three rows, but the last request goes without it.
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

/**
 * An app that is closed during the checkout never hears from it again, so this promise never
 * settles. The payment is then known only by what was kept before the checkout opened.
 */
const never = () => new Promise<never>(() => {});
const cancelled = () => Promise.reject({});

/** Where a payment breaks off, by how it was to be paid, and what the person is told there. */
const BREAKS = {
  'online, app closed': [{ answers: [], checkout: never }, undefined],
  'online, trouble': [{ answers: [trouble('Oops')] }, 'undecided'],
  'online, refused': [{ answers: [no()] }, 'failed'],
  'cancelled, trouble': [{ answers: [trouble('Oops')], checkout: cancelled }, 'failed'],
  'cancelled, silence': [{ answers: [silence], checkout: cancelled }, 'undecided'],
  'cash, first reply lost': [{ answers: [], ordered: silence }, 'unordered'],
  'cash, trouble': [{ answers: [trouble('Oops')] }, 'unordered'],
  'cash, all silent': [{ answers: [silence], orders: [[], null] }, 'unsure'],
  'cash, refused': [{ answers: [no()] }, 'failed'],
} satisfies Record<string, [Bank, string | undefined]>;

/**
 * Its terms differ from those of the kept order in cash, so orderInCash doesn't ask about that one
 * again but places a new order.
 */
const kulfi = { dishes: '1 Kulfi', terms: 'a kulfi for home' };
const cash = payment({ payWith: 'cash' });

/** What the person does next: they open the menu or the cart, or press a button that pays. */
const NEXT = {
  // These use the cart of the payment that broke off. With another cart id they would have no
  // earlier payment to find.
  opens: (world) => askAboutPayment(payment(), { world }),
  'pays online': (world) => payCart(world, payment()),
  'orders in cash': (world) => payCart(world, cash),
  'orders a kulfi': (world) => payCart(world, { ...cash, order: kulfi }),
} satisfies Record<string, (world: PaymentWorld) => Promise<PaymentOutcome | null>>;

const ANSWERS = { yes: paid, no: no(), wait: pending(9), trouble: trouble('Oops'), silence };
/**
 * An empty list and null are not the same: the first says that nothing was ordered, the second
 * that nobody can say. After trouble with cash they end as unordered and unsure.
 */
const ORDERS = {
  none: [],
  dosa: [dosaOrder],
  kulfi: [{ ...dosaOrder, item_details: [{ item_name: 'Kulfi', quantity: 1 }] }],
  silence: null,
};

/**
 * What is sent is the log of the second bank alone; the steps of the payment that broke off are
 * not in it.
 */
type Case = [
  broken: keyof typeof BREAKS,
  next: keyof typeof NEXT,
  /** What the backend says then, one after another, and which orders it has. */
  answers: string,
  orders: keyof typeof ORDERS,
  sent: string,
  end: string,
];
/**
 * The 1000 is the pause that payOnline makes between the checkout and the first question to the
 * backend.
 */
const PAYS = 'order checkout 1000 verify';
/**
 * The look comes before the order, because it notes which orders there were; without that, a new
 * one couldn't be told from an old one with the same dishes.
 */
const ORDERS_IN_CASH = 'look cash-order verify';
const CHECKS = 'verify 2000 verify 2000 verify';
const ASKED = 'verify 3000';
const LOOKS = 'look 2000 look 2000 look 2000 look 2000 look 2000 look';

// Take the row with "no no no yes": the look finds no order, so the kept one is asked about as if
// just begun. Three times no means that it came to nothing, and only then is another placed, which
// the yes confirms. With trouble instead of no, the doubt remains: the list is looked at six times
// and no second order is sent.
test.each<Case>([
  ['online, app closed', 'opens', 'yes', 'none', 'verify', 'paid'],
  ['online, app closed', 'opens', 'no', 'none', 'verify', 'failed'],
  ['online, app closed', 'pays online', 'trouble', 'none', CHECKS, 'undecided'],
  ['online, app closed', 'pays online', 'no yes', 'none', `verify ${PAYS}`, 'paid'],
  ['online, app closed', 'orders in cash', 'no yes', 'none', `verify ${ORDERS_IN_CASH}`, 'paid'],
  ['online, trouble', 'opens', 'yes', 'none', 'verify', 'paid'],
  ['online, trouble', 'pays online', 'yes', 'none', 'verify', 'paid'],
  ['online, trouble', 'orders in cash', 'silence', 'none', CHECKS, 'undecided'],
  // It was said to have failed, but the money may have come since. Nobody waits long for that.
  ['online, refused', 'opens', 'no', 'none', 'verify', 'failed'],
  ['online, refused', 'pays online', 'yes', 'none', ASKED, 'paid'],
  ['online, refused', 'pays online', 'no yes', 'none', `${ASKED} ${PAYS}`, 'paid'],
  [
    'online, refused',
    'orders in cash',
    'wait no yes',
    'none',
    `${ASKED} verify ${ORDERS_IN_CASH}`,
    'paid',
  ],
  ['cancelled, trouble', 'pays online', 'yes', 'none', ASKED, 'paid'],
  ['cancelled, silence', 'pays online', 'silence', 'none', CHECKS, 'undecided'],
  [
    ...(['cancelled, silence', 'pays online', 'trouble trouble trouble yes'] as const),
    ...(['none', `${CHECKS} ${PAYS}`, 'paid'] as const),
  ],

  ['cash, first reply lost', 'opens', '', 'dosa', 'look', 'paid'],
  ['cash, first reply lost', 'orders in cash', 'yes', 'none', `look ${ORDERS_IN_CASH}`, 'paid'],
  ['cash, trouble', 'opens', '', 'dosa', 'look', 'paid'],
  ['cash, trouble', 'opens', '', 'kulfi', 'look', 'unordered'],
  ['cash, trouble', 'opens', '', 'silence', 'look', 'unsure'],
  ['cash, trouble', 'pays online', '', 'dosa', 'look', 'paid'],
  ['cash, trouble', 'pays online', 'yes', 'none', `look ${PAYS}`, 'paid'],
  ['cash, trouble', 'orders in cash', '', 'dosa', 'look', 'paid'],
  ['cash, trouble', 'orders in cash', 'yes', 'none', 'look verify', 'paid'],
  ['cash, trouble', 'orders in cash', 'trouble', 'none', `look ${CHECKS} ${LOOKS}`, 'unordered'],
  [
    ...(['cash, trouble', 'orders in cash', 'no no no yes'] as const),
    ...(['none', `look ${CHECKS} ${ORDERS_IN_CASH}`, 'paid'] as const),
  ],
  ['cash, trouble', 'orders a kulfi', 'yes', 'none', `look ${ORDERS_IN_CASH}`, 'paid'],
  ['cash, trouble', 'orders in cash', '', 'silence', 'look', 'unsure'],
  // They have been told so before: this press is their answer.
  ['cash, all silent', 'orders in cash', 'yes', 'silence', 'look verify', 'paid'],
  ['cash, refused', 'orders in cash', 'yes', 'none', ORDERS_IN_CASH, 'paid'],
])('%s; then the person %s: %s, %s', async (broken, next, answers, orders, sent, end) => {
  const [bank, told] = BREAKS[broken];
  const first = payCart(openBank(bank).world, broken.startsWith('cash') ? cash : payment());
  // The payment with the closed app never ends, so a timer of 200 ms takes its place and gives
  // null. The others have to be done by then, though their logged waits add up to more.
  const later = new Promise<null>((resolve) => setTimeout(resolve, 200, null));
  expect(endOf(await Promise.race([first, later]))).toBe(told);

  const words = answers.split(' ') as (keyof typeof ANSWERS)[];
  // A second bank starts a fresh log and gives its own answers, while the payments that the first
  // has left in keyValueStore stay.
  const { world, log } = openBank({
    answers: words.map((word) => ANSWERS[word]),
    laterMs: 60_000,
    orders: [ORDERS[orders]],
  });
  expect(endOf(await NEXT[next](world))).toBe(end);
  expect(log.join(' ')).toBe(sent);
});

test('what the checkout has returned is kept, and nothing of the card', async () => {
  // Silence leaves the payment undecided, so its record is still there to be read. The second bank
  // then has to be asked with the very proof that the checkout returned.
  await payCart(openBank({ answers: [silence] }).world, payment());
  expect(await keyValueStore.get('unanswered_payments')).not.toMatch(/4111|123/);
  const { world, asked } = openBank({ answers: [paid] });
  await askAboutPayment(payment(), { world });
  expect(asked).toEqual([proof]);
});

// Asking about an order in cash may itself place it. After a minute that is still done, but after
// three hours only the list of orders is looked at.
test.each([
  ['a minute', 60_000, `${ORDERS_IN_CASH} 2000 verify 2000 verify ${LOOKS}`],
  ['three hours', 3 * 3_600_000, `${ORDERS_IN_CASH} 2000 look`],
])('a phone that sleeps for %s sends no order long after the press', async (_, sleepMs, sent) => {
  const { world, log } = openBank({ answers: [trouble()], sleepMs });
  // The press has to run on the clock of this bank, or it wouldn't notice the sleep.
  await payCart(world, { ...cash, press: beginPress(world) });
  expect(log.join(' ')).toBe(sent);
});

test('without a connection the person can ask again; quick payment has no page for that', async () => {
  const offline = () => openBank({ answers: [silence], isOnline: false }).world;
  const outcome = await payCart(offline(), payment({ payWith: 'cash' }));
  // Fails with the kind that came instead, and narrows the type for askOnceMore, which takes only
  // this one.
  if (outcome.kind !== 'unreachable') throw new Error(outcome.kind);
  const again = openBank({ answers: [paid] });
  expect(await askOnceMore(again.world, outcome)).toMatchObject({ kind: 'paid' });
  expect(again.log).toEqual(['verify']);
  // Another cart, so that the payment above doesn't hold this one back. A quick payment sets
  // canAskAgain to false, hence undecided instead of unreachable.
  expect(endOf(await payCart(offline(), payment({ cartId: 71, isQuick: true })))).toBe('undecided');
});

test('who wants to pay online by now orders nothing in cash by asking again', async () => {
  await payCart(openBank({ answers: [trouble()] }).world, cash);
  const line = { answers: [], orders: [null], isOnline: false, laterMs: 60_000 };
  // What comes back as unreachable is the earlier order in cash, not the online payment just
  // pressed. A verify for it could place that order, so asking again must only look, even though
  // this bank would say yes.
  const outcome = await payCart(openBank(line).world, payment());
  if (outcome.kind !== 'unreachable') throw new Error(outcome.kind);
  const again = openBank({ answers: [paid], laterMs: 60_000 });
  expect(endOf(await askOnceMore(again.world, outcome))).toBe('unordered');
  expect(again.log).toEqual(['look']);
});

test('the no to a payment hides no order in cash that may still stand', async () => {
  void payCart(openBank({ answers: [], checkout: never }).world, payment());
  // The first press can't be awaited, as its checkout never ends. The pause lets it get far enough
  // to keep its payment.
  await new Promise((resolve) => setTimeout(resolve, 20));
  await payCart(openBank({ answers: [no(), trouble()] }).world, cash);
  const { world } = openBank({ answers: [no()], orders: [null] });
  // The no settles the online payment only. The orders can't be fetched, so the one in cash may
  // exist, and that doubt has to win over a plain failure.
  expect(endOf(await askAboutPayment(payment(), { world }))).toBe('unsure');
});

test('a payment whose checkout never opens leaves the one before it in mind', async () => {
  void payCart(openBank({ answers: [], checkout: never }).world, payment());
  await new Promise((resolve) => setTimeout(resolve, 20));
  const press = beginPress(Date);
  const ordered = { data: { ...order, order_id: 'order_2' } };
  const { world } = openBank({ answers: [no()], ordered });
  // onCheckout runs after the last isOver check in payOnline, so only press.commit, which the
  // gateway is given, can still stop this one. Forgetting it must not remove the earlier payment,
  // which the late bank then reports as paid.
  expect(endOf(await payCart(world, payment({ press }), { onCheckout: press.end }))).toBe('left');
  const late = openBank({ answers: [paid] });
  expect(endOf(await askAboutPayment(payment(), { world: late.world }))).toBe('paid');
});

test('who presses again while an order in cash is on its way places no second one', async () => {
  const { world, log } = openBank({ answers: [paid] });
  const press = () => payCart(world, cash);
  // Both presses share the end of one order. A second cash-order in the log would mean that the
  // dishes were ordered twice.
  expect((await Promise.all([press(), press()])).map(endOf)).toEqual(['paid', 'paid']);
  expect(log.join(' ')).toBe(ORDERS_IN_CASH);
});

test('cash is asked about at once, without a checkout', async () => {
  const { world, log, asked } = openBank({
    answers: [paid],
    ordered: { data: { ...order, callback_url: 'https://back' } },
  });
  expect(await payCart(world, cash)).toMatchObject({ kind: 'paid' });
  expect(log.join(' ')).toBe(ORDERS_IN_CASH);
  // orderInCash adds the id, callback_url and amount of the answer to the payload it began with,
  // and that is what the backend is asked with.
  expect(asked[0]).toEqual({
    payment_order_id: 'order_1',
    callback_url: 'https://back',
    amount: 45000,
    payment_gateway: 'offline',
  });
});
