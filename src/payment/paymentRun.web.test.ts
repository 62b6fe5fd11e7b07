/*
 * Drives createPaymentRun from the press to the page that follows, with the real store and a
 * scripted bank in place of the backend's payment calls and the gateway. openPage fills the store,
 * enters the page and hands back what the tests look at: `log` for what the bank was asked, in
 * order, and `went` for the pages that were opened. Toasts and analytics calls are listened to
 * separately. The store and the key-value storage are shared by the tests, so both are reset
 * before each one.
 */
import { answerRequests } from '@/core/net/testBackend';
import { setActiveMerchant, setCart, setCartId } from '@/core/store/cartSlice';
import { setPaymentGatewayKey, setSelectedPaymentMethod } from '@/core/store/paymentSlice';
import type { SelectedPaymentMethod } from '@/core/store/paymentTypes';
import { sessionEnded } from '@/core/store/sessionEnded';
import { store } from '@/core/store/store';
import { strings } from '@/core/tables/strings';
import { toasts } from '@/core/util/toast';
import { keyValueStore } from '@/platform/keyValueStore';
import { listenToServices } from '@/platform/services/testCalls';

import type { PayWith } from './checkoutOptions';
import { confirmCartBy } from './isAgreedCart';
import { createPaymentRun } from './paymentRun';
import { no, openBank, proof, silence } from './testBank';

const heard = listenToServices();
/**
 * Keeps the names of tracked events in the order they were sent; calls to other services drop out.
 */
const eventsOf = (calls: Awaited<ReturnType<typeof heard>>) =>
  calls.flatMap(([call, name]) => (call === 'Mixpanel track' ? [name] : []));

const card: SelectedPaymentMethod = {
  method: 'card',
  'card[number]': '4111111111111111',
  'card[cvv]': '987',
  save: 1,
};
const paid = { data: { order_id: 900, redemption_amount: 20 } };

/** The page with a card chosen, for a cart of the store. */
function openPage(bank: Parameters<typeof openBank>[0]) {
  store.dispatch(setActiveMerchant(5));
  store.dispatch(setCartId(70));
  store.dispatch(setCart({ cart_id: 70, gross_amount: 450 }));
  store.dispatch(setSelectedPaymentMethod(card));
  store.dispatch(setPaymentGatewayKey({ key: 'rzp_1', customer_id: 'cust_1' }));
  const { world, log } = openBank(bank);
  const went: string[] = [];
  const front = { isThis: true };
  const run = createPaymentRun(world, {
    isInFront: () => front.isThis,
    toCart: () => went.push('cart'),
    toConfirmation: () => went.push('confirmation'),
  });
  // Takes the place first, as a press on the button does, because run.pay returns at once when no
  // payment has begun.
  const pay: typeof run.pay = (payWith) => {
    run.start();
    return run.pay(payWith);
  };
  return { run: { ...run, pay }, world, log, went, front, leave: run.enter() };
}

beforeEach(async () => {
  await keyValueStore.clear();
  store.dispatch(sessionEnded('logout'));
  // Takes away what was heard so far, the reset above included, so that a test finds its own calls
  // alone.
  await heard();
});

test('a paid order empties the cart, and nothing is left or told of the card', async () => {
  const { run, went } = openPage({ answers: [paid] });
  await run.pay({ method: card });
  expect(went).toEqual(['confirmation']);
  const { cartReducer, paymentReducer } = store.getState();
  expect(cartReducer.cartId).toBeNull();
  expect(paymentReducer).toMatchObject({ successObj: paid.data, selectedPaymentMethod: null });

  const calls = await heard();
  // The CVV is looked for with its quotes, since the bare digits 987 could turn up inside a longer
  // number such as a time.
  expect(JSON.stringify(calls)).not.toMatch(/4111111111111111|"987"/);
  expect(eventsOf(calls)).toEqual([
    'Payment Initiated',
    'RZP Payment Initiated',
    'Payment Success',
    'Purchase',
    'First Purchase',
    'Tokens redeemed',
  ]);

  // The storage isn't cleared between the two payments, so the second is no longer the person's
  // first. The page is opened anew because the first payment emptied the cart.
  await openPage({ answers: [paid] }).run.pay({ method: card });
  expect(eventsOf(await heard())).not.toContain('First Purchase');
});

test('an order that the backend has confirmed is paid, whatever fails afterwards', async () => {
  const { run, went } = openPage({ answers: [paid] });
  // Each read of the storage fails from here on. The outcome is already "paid" when the steps
  // after it run, so a failure there must neither show an error nor keep the confirmation away.
  const broken = jest.spyOn(keyValueStore, 'get').mockRejectedValue(new Error('The disk is full'));
  await run.pay({ method: card });
  broken.mockRestore();
  expect(went).toEqual(['confirmation']);
  expect(store.getState().paymentReducer.errorObj).toBeNull();
});

test('after a refusal the cart is still there, and says why', async () => {
  const { run, went } = openPage({ answers: [no({ error_message: 'No funds' })] });
  await run.pay({ method: card });
  expect(went).toEqual(['cart']);
  const { cartReducer, paymentReducer } = store.getState();
  expect(cartReducer.cartId).toBe(70);
  expect(paymentReducer.errorObj).toEqual({ error: { description: 'No funds' } });
  expect(eventsOf(await heard())).toContain('Payment Failed');
});

test.each<[string, PayWith | 'cash']>([
  ['a card', { method: card }],
  ['an app', { upiApp: 'com.phonepe.app' }],
  ['cash', 'cash'],
])('with %s nobody orders what another device made of the cart meanwhile', async (_, payWith) => {
  const { run, log, went } = openPage({ answers: [paid] });
  const now = { cart_id: 70, gross_amount: 390.15, autoremoved_items: true, message: ['Vada'] };
  const told: unknown[] = [];
  const stop = toasts.listen(({ message }) => told.push(message));
  // The cart changes just as it is confirmed: 450 was shown at the press, 390.15 is in the store
  // afterwards. The run sees that they differ, gives the place back and asks for no order.
  confirmCartBy(async () => Boolean(store.dispatch(setCart(now))));
  await run.pay(payWith);
  expect([log, went, run.current().step]).toEqual([[], [], 'ready']);
  expect(told).toEqual([expect.stringMatching(/^Vada ran out. Your total is ₹390.15 now/)]);
  stop();
  // The page shows it by now.
  await run.pay(payWith);
  // The way to confirm a cart is shared by the whole module, so it is put back for the tests that
  // follow.
  confirmCartBy(async () => true);
  // The second press took the cart of 390.15 as the one shown, so it was agreed to. The pattern
  // fits both "order" and "cash-order".
  expect(log).toContainEqual(expect.stringMatching(/order/));
});

test('without a connection the person asks again until the order is confirmed', async () => {
  const { run, world, went } = openPage({ answers: [silence, silence, paid] });
  world.isOnline = () => false;
  await run.pay({ method: card });
  expect(run.current().step).toBe('unverified');
  await run.retryPayment();
  expect(run.current().step).toBe('unverified');
  // The first call sets the step to "verifying" before it waits, so the second finds nothing
  // unverified and returns. If both went on, the confirmation could open twice.
  await Promise.all([run.retryPayment(), run.retryPayment()]);
  expect(went).toEqual(['confirmation']);
});

/** What people are told while something happens. */
async function toldWhile(happen: () => Promise<void>): Promise<unknown[]> {
  const told: unknown[] = [];
  const stop = toasts.listen(({ message }) => told.push(message));
  await happen();
  // The run doesn't wait for tellNotBegun, so its toast may come after the payment has settled.
  // Without this pause it would be missed.
  await new Promise((resolve) => setTimeout(resolve, 5));
  stop();
  return told;
}

test.each<['goBack' | 'leave', 'cart' | 'order', RegExp[]]>([
  ['goBack', 'cart', [/^Nothing has been ordered yet/]],
  ['goBack', 'order', [/^Nothing has been ordered yet/]],
  ['leave', 'order', []],
])('%s while the %s is asked for: no checkout, and no trouble later', async (how, when, words) => {
  const { run, world, log, went, leave } = openPage({ answers: [], ordered: silence });
  const go = { goBack: run.goBack, leave }[how];
  const { createPaymentOrder } = world;
  // The person goes away while the order is being asked for, and the request still goes out. That
  // is why the log holds "order" in this case, and nothing when they go during the check of the
  // cart.
  jest.spyOn(world, 'createPaymentOrder').mockImplementation((...asked) => {
    go();
    return createPaymentOrder(...asked);
  });
  const told = await toldWhile(async () => {
    const payment = run.pay({ method: card });
    if (when === 'cart') go();
    await payment;
  });
  expect(told).toEqual(words.map((word) => expect.stringMatching(word)));
  expect([log, went]).toEqual([when === 'cart' ? [] : ['order'], []]);
  expect(store.getState().paymentReducer.errorObj).toBeNull();
  // Going back frees the place for another payment. After leaving, start refuses even though the
  // step is "ready", until the page is entered again.
  expect(run.start()).toBe(how === 'goBack');
});

test('who goes back after an earlier payment isn’t told that nothing has been ordered', async () => {
  // This checkout never settles, so the first payment stays open for the rest of the test.
  const first = openPage({ answers: [silence], checkout: () => new Promise(() => {}) });
  void first.run.pay({ method: card });
  // Gives the first payment time to reach its checkout before the second page opens. That page has
  // a run of its own, whose place is free.
  await new Promise((resolve) => setTimeout(resolve, 20));
  const { run, log } = openPage({ answers: [] });
  const told = await toldWhile(async () => {
    const payment = run.pay({ method: card });
    run.goBack();
    await payment;
  });
  expect(told).toEqual([expect.stringMatching(/^Your earlier payment is not verified yet/)]);
  expect(log).toEqual([]);
});

test.each<[string, Partial<Parameters<typeof openBank>[0]>, RegExp]>([
  ['there is an order', {}, /press the button again/],
  ['there is none', { ordered: no({ message: 'Not today' }) }, /^Not today$/],
])('over the list of banks no checkout opens, and nothing closes: %s', async (_, bank, reason) => {
  const { run, world, log, went, front } = openPage({ answers: [], ...bank });
  const { createPaymentOrder } = world;
  jest.spyOn(world, 'createPaymentOrder').mockImplementation((...asked) => {
    // The page is in front at the press and covered by the time the order is answered. The run
    // then gives up with a toast and leaves the cart page unopened, so `went` stays empty.
    front.isThis = false;
    return createPaymentOrder(...asked);
  });
  const told = await toldWhile(() => run.pay({ method: card }));
  expect([log, went]).toEqual([['order'], []]);
  expect(told).toEqual([expect.stringMatching(reason)]);
  // The button pays again.
  expect(run.start()).toBe(true);
});

test('who has opened another cart reads there what became of the first, but not as its own', async () => {
  const page = openPage({
    answers: [no({ error_message: 'No funds' })],
    checkout: async () => {
      page.leave();
      // Cart 70 is being paid while 71 is open. The step is "verifying" by the time the refusal
      // comes, so the person still hears of it, but in a toast: errorObj stays null.
      store.dispatch(setCartId(71));
      return proof;
    },
  });
  const told = await toldWhile(() => page.run.pay({ method: card }));
  expect(told).toEqual(['No funds']);
  expect(store.getState().paymentReducer.errorObj).toBeNull();
});

test('the page stays covered until the confirmation lies over it', async () => {
  const { run, went } = openPage({ answers: [paid] });
  const steps: unknown[] = [];
  // Notes each step with the number of pages opened by then. A last entry of "bare" with 1 shows
  // that the cover went only after the confirmation was opened.
  run.subscribe(() => steps.push([run.current().step, went.length]));
  await run.pay({ method: card });
  expect(steps.slice(-2)).toEqual([
    ['verifying', 0],
    ['bare', 1],
  ]);
});

test('who leaves before the bank is there never meets it; who has paid by then hears of the order', async () => {
  const { run, world, log, leave } = openPage({ answers: [] });
  const openCheckout = jest.spyOn(world.gateway, 'openCheckout');
  openCheckout.mockImplementation(async (_, isWanted) => {
    leave();
    // Leaving has ended the press, so the checkout is no longer wanted and null comes back.
    // Nothing is verified then, and "order" remains the only entry.
    return isWanted() ? {} : null;
  });
  await run.pay({ method: card });
  expect(log).toEqual(['order']);
  expect(store.getState().paymentReducer.errorObj).toBeNull();

  const late = openPage({
    answers: [paid],
    // Here the person leaves too, but the bank's proof still arrives. The payment is verified and
    // the cart emptied, and a toast takes the place of the confirmation page.
    checkout: async () => {
      late.leave();
      return proof;
    },
  });
  expect(await toldWhile(() => late.run.pay({ method: card }))).toEqual([strings.lblOrderConfirm]);
  expect(store.getState().cartReducer).toMatchObject({ cartId: null, activeMerchant: 5 });
});

test('without the gateway’s key the payment asks for it', async () => {
  const { run, log } = openPage({ answers: [paid] });
  // Takes away the key that openPage has stored, so the gateway has to be started with the one the
  // backend answers, rzp_2.
  store.dispatch(setPaymentGatewayKey(null));
  answerRequests(() => ({ status: 200, body: { key: 'rzp_2', customer_id: 'cust_1' } }));
  await run.pay({ method: card });
  expect(log.slice(0, 4)).toEqual(['order', 'start rzp_2', 1000, 'checkout']);
});

test('one payment at a time; a closed question for cash leaves room for another', async () => {
  const { run, log } = openPage({ answers: [paid] });
  expect([run.start(), run.start()]).toEqual([true, false]);
  // The question gives up the press but keeps the place, as its step isn't "ready". Only the
  // release after it lets another payment start.
  run.confirmCash();
  run.release();
  // The press on its button came just before.
  await run.placeMyOrder({});
  expect(log).toEqual([]);

  expect(run.start()).toBe(true);
  run.confirmCash();
  const { cart } = store.getState().cartReducer;
  // Of two quick presses the first moves the step on from "confirmingCash" at once, so the second
  // returns and one cash order is made.
  await Promise.all([run.placeMyOrder(cart), run.placeMyOrder(cart)]);
  expect(log.filter((step) => step === 'cash-order')).toHaveLength(1);
});

test('who goes back from cash at once, and presses to pay in another way, orders nothing in cash', async () => {
  const { run, log } = openPage({ answers: [paid] });
  run.confirmCash();
  // Not awaited: the order is still in its short pause when the person goes back.
  const cash = run.placeMyOrder(store.getState().cartReducer.cart);
  run.goBack();
  expect(run.start()).toBe(true);
  // The cash payment holds on to the press it began with. After the pause it finds that one over
  // and stops, without touching the press that has the place now.
  await cash;
  expect(log).not.toContain('cash-order');
});

test('nobody orders in cash for another amount than the question named', async () => {
  const { run, log } = openPage({ answers: [paid] });
  const { cart } = store.getState().cartReducer;
  run.confirmCash();
  // The question named 450 and the store now says 500. The old cart is passed on as the one shown,
  // so the two are compared and the order is stopped.
  store.dispatch(setCart({ ...cart, gross_amount: 500 }));
  const told = await toldWhile(() => run.placeMyOrder(cart));
  expect(told).toEqual([expect.stringMatching(/^Your total is ₹500 now/)]);
  expect(log).not.toContain('cash-order');
});

test('a UPI app is remembered, and pays in place of the card that is chosen', async () => {
  const { run, world } = openPage({ answers: [paid] });
  // The spy lets the call through to the scripted gateway, so the payment runs to its end.
  const openCheckout = jest.spyOn(world.gateway, 'openCheckout');
  await run.pay({ upiApp: 'com.phonepe.app' });
  expect(openCheckout.mock.calls[0]![0]).toMatchObject({ method: 'upi' });
  expect(await keyValueStore.get('saved_upi_intent')).toBe('com.phonepe.app');
});

test('a new total is read before somebody pays it', async () => {
  const { run, went } = openPage({ answers: [] });
  store.dispatch(setCart({ cart_id: 70, gross_amount: 230 }));
  await run.pay({ method: card });
  expect(went).toEqual(['cart']);
  // The run sets this only for a failure that carries a title, before it goes back to the cart.
  expect(store.getState().cartReducer.refreshCart).toBe(true);
});
