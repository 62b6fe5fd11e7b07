/*
 * Runs menu visits against a fake backend and checks the visit's own state, the cart slice of the
 * store and the requests that were sent. A test names only the paths that answer in a special way,
 * and `openBackend` covers the rest. Remembered carts, filters and the mode live in the store and
 * the key-value storage, so they have to be set before the visit opens. Answers come
 * asynchronously, so time has to pass before a result is read.
 */
import { sendWishes } from '@/cart/changeCart';
import { answerRequests, type Answer, type SentRequest } from '@/core/net/testBackend';
import { rememberCart } from '@/core/session/merchantCarts';
import { endSession } from '@/core/session/sessionEnd';
import { setActiveLocation } from '@/core/store/addressSlice';
import {
  resetReduxAfterPayment,
  setCart,
  setOrderingType,
  setUserProfile,
} from '@/core/store/cartSlice';
import { setPreOrderFilter } from '@/core/store/filterSlice';
import { store } from '@/core/store/store';
import type { PreOrderFilter } from '@/core/store/types';
import { keyValueStore } from '@/platform/keyValueStore';

import { createMenuVisit } from './menuVisit';
import { presentSlot } from './slots/presentSlot';

/**
 * Waits 20 ms of real time for the fake answers and the promises behind them. Under fake timers it
 * would hang, so the test that uses those moves the clock itself.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve, 20));
const state = () => store.getState().cartReducer;

const outlet = (id: number) => ({
  id,
  name: `Outlet ${id}`,
  ordering_types: ['delivery', 'take_away'],
  on_demand: true,
  pre_order: true,
});
/**
 * `findSlotOfHome` cuts off the "+530" and asks for the day "14 March" from 19:30 to 21:30.
 */
const slotFilter: PreOrderFilter = {
  pre_order_start_time: '14/03/2027 19:30 +530',
  pre_order_end_time: '14/03/2027 21:30 +530',
  pre_order_available: true,
};
const cart = (merchantId: number) => ({
  cart_id: 70,
  merchant_id: merchantId,
  item_count: 1,
  cart_items: [{ id: 1, item_id: 11, name: 'Dosa', quantity: 1 }],
});
const menu = (name: string) => ({
  brands: [{ categories: [{ pos_category_id: 'c1', name }] }],
});

/** Answers like a backend in order, but for the paths of which `special` knows better. */
function openBackend(special: (request: SentRequest) => Answer | Promise<Answer> | undefined) {
  // Undefined from `special` hands the request on to the usual answers, so a test can also use it
  // just to watch.
  return answerRequests((request): Answer | Promise<Answer> => {
    const { path, query } = request;
    const answer = special(request);
    if (answer) return answer;
    const id = Number(query.get('merchant_id'));
    // The category is named after the mode that was asked for, so the name on show tells which
    // request its menu came from.
    if (path === 'v1/listings/menu')
      return { status: 200, body: menu(query.get('ordering_type')!) };
    if (path.endsWith('check_serviceability'))
      return { status: 200, body: { is_serviceable: true } };
    // "v1/listings/" has 12 characters; what follows is the id.
    if (/listings\/\d+$/.test(path)) return { status: 200, body: outlet(Number(path.slice(12))) };
    // `Number(null)` is 0, so a cart request without a merchant in its query gets the cart of
    // outlet 5.
    if (/carts/.test(path)) return { status: 200, body: cart(id || 5) };
    return { status: 200, body: [] };
  });
}

/**
 * `open` isn't awaited, so that a test can hold an answer back and still go on. `shown` is a
 * function because it has to read the state anew at each call.
 */
async function visitOutlet(merchantId = 5) {
  const visit = createMenuVisit({ merchantId });
  void visit.open();
  await settle();
  const shown = () => visit.current().menu?.brands[0]?.categories[0]?.name;
  return { visit, shown };
}

// The store outlives a single test: a mode, filter or cart left in it would change how the next
// visit opens.
beforeEach(async () => {
  endSession();
  await keyValueStore.clear();
  store.dispatch(resetReduxAfterPayment());
  store.dispatch(setOrderingType('delivery'));
  store.dispatch(setPreOrderFilter(null));
  store.dispatch(setActiveLocation([{ lat: 12.97, lon: 77.64 }]));
});

test('the cart that was left at the outlet is there again, another’s is not', async () => {
  await rememberCart(5, 70);
  store.dispatch(setCart({ ...cart(9), ordering_type: 'delivery', sub_total: 0 } as never));
  const seen: unknown[] = [];
  const requests = openBackend(({ path }) => {
    // Read while the outlet is being asked for, so the check covers the start of the visit and not
    // just its end. A second request for the outlet would add two more entries and fail it.
    if (path === 'v1/listings/5') seen.push(state().cart, state().cartId);
    return undefined;
  });
  await visitOutlet();
  expect(seen).toEqual([{}, 70]);
  expect(state().cart).toMatchObject({ cart_id: 70, merchant_id: 5 });
  expect(requests.find(({ method }) => method === 'put')).toMatchObject({
    path: 'v1/carts/70',
    body: { merchant_id: 5, cart_id: 70, ordering_type: 'delivery', order_type: 'delivery' },
  });
});

test('a cart that the account has from another phone shows its dishes, and gets the mode in use', async () => {
  store.dispatch(setUserProfile({ id: 7 }));
  const open = { page: 'view_cart', id: 70, merchant_id: 5 };
  // Replaced at once, as a promise runs its executor synchronously; calling it later resolves
  // `late`.
  let answer = (_: Answer) => {};
  const late = new Promise<Answer>((resolve) => (answer = resolve));
  const requests = openBackend(({ path }) => (path.endsWith('active_orders') ? late : undefined));
  const { visit } = await visitOutlet();
  // The visit already has its mode while the account's orders are still unanswered, and no cart is
  // assumed.
  expect([visit.current().mode, state().cartId]).toEqual(['delivery', null]);
  answer({ status: 200, body: [{ redirect_url: open }] });
  await settle();
  expect(state()).toMatchObject({ cartId: 70, cart: { cart_id: 70, item_count: 1 } });
  expect(requests.at(-1)).toMatchObject({
    method: 'put',
    body: { cart_id: 70, ordering_type: 'delivery' },
  });
});

test('a lost answer of whether the outlet takes the order is asked for again, then the person is told', async () => {
  jest.useFakeTimers();
  let isUp = false;
  const requests = openBackend(({ path }) =>
    path.endsWith('check_serviceability') && !isUp ? 'timeout' : undefined,
  );
  const asked = () => requests.filter(({ path }) => path.endsWith('serviceability')).length;
  // Long enough for one repeated question. The first is sent on opening and nobody is told; after
  // this pass there are two, and only then is `isUnchecked` set.
  const pass = () => jest.advanceTimersByTimeAsync(2100);
  const visit = createMenuVisit({ merchantId: 5 });
  void visit.open();
  await jest.advanceTimersByTimeAsync(100);
  expect([asked(), visit.current().isUnchecked]).toEqual([1, false]);
  await pass();
  expect([asked(), visit.current().isUnchecked]).toEqual([2, true]);

  // The backend reads `isUp` at each request, so only questions from here on get an answer.
  isUp = true;
  visit.checkAgain();
  await pass();
  jest.useRealTimers();
  expect(visit.current().isUnchecked).toBe(false);
  expect(state().serviceAble).toMatchObject({ is_serviceable: true });
});

test('a menu for a mode that was left changes nothing', async () => {
  let release = () => {};
  openBackend(({ path, query }) =>
    path === 'v1/listings/menu' && query.get('ordering_type') === 'delivery'
      ? new Promise((resolve) => {
          // Keeps the delivery menu waiting until the one for take-away is shown, so that the
          // older request is answered last.
          release = () => resolve({ status: 200, body: menu('delivery') });
        })
      : undefined,
  );
  const { visit, shown } = await visitOutlet();
  visit.chooseMode('take_away');
  await settle();
  release();
  await settle();
  expect([shown(), visit.current().mode]).toEqual(['take_away', 'take_away']);
});

test('a menu that can’t be renewed stays, unless the server itself is in trouble', async () => {
  let status = 200;
  openBackend(({ path }) =>
    path === 'v1/listings/menu' && status !== 200 ? { status } : undefined,
  );
  const { visit, shown } = await visitOutlet();
  const broken = [];
  // The loop assigns the outer `status`, which the backend reads at each request: the first
  // opening gets a menu, the next two fail with 404 and 500.
  for (status of [404, 500]) {
    void visit.open();
    await settle();
    broken.push(visit.current().broken);
  }
  // `shown` is called after both failures, so the menu is still held under the 500 that is
  // reported.
  expect([shown(), ...broken]).toMatchObject([
    'delivery',
    null,
    { at: 'menu', isServerError: true },
  ]);
});

test('pressing the mode that is on asks for nothing', async () => {
  await rememberCart(5, 70);
  const requests = openBackend(() => undefined);
  const { visit } = await visitOutlet();
  // Emptied in place, because new requests are added to this same array.
  requests.length = 0;
  visit.chooseMode('delivery');
  await settle();
  expect(requests).toEqual([]);
});

// `isAsked` is the expected outcome; the other flags set up where a time could come from: the
// cart, or the filter of Home with or without a matching slot.
test.each<[string, { isAsked: boolean; cartTime?: string; isWished?: true; isFound?: true }]>([
  ['none is chosen', { isAsked: true }],
  ['the cart has one', { isAsked: false, cartTime: '2027-03-14T19:30:00+05:30' }],
  ['one suits the time of Home', { isAsked: false, isWished: true, isFound: true }],
  ['none suits the time of Home', { isAsked: true, isWished: true }],
])('an outlet that takes no orders for now, when %s', async (_, given) => {
  const { isAsked, cartTime, isWished, isFound } = given;
  if (cartTime) await rememberCart(5, 70);
  if (isWished) store.dispatch(setPreOrderFilter(slotFilter));
  const slot = { id: '07:30 PM', name: '07:30 PM' };
  openBackend(({ path }) => {
    if (path === 'v1/listings/5') return { status: 200, body: { ...outlet(5), on_demand: false } };
    if (path.endsWith('for_day'))
      return { status: 200, body: { order_day: '2027-03-14', slot: isFound ? slot : null } };
    // With a time, the menu's own cart details and the cart requests both carry it, so the two
    // sources agree.
    const cart_details = { ...cart(5), schedule_time: cartTime };
    if (path === 'v1/listings/menu' && cartTime)
      return { status: 200, body: { ...menu('delivery'), cart_details } };
    return /carts/.test(path) ? { status: 200, body: cart_details } : undefined;
  });
  const { visit } = await visitOutlet();
  // The second round closes the scheduling by hand and opens again: whoever still has no time is
  // asked again, and a missed slot is still reported.
  for (const _time of ['at first', 'on coming back']) {
    expect(visit.current()).toMatchObject({
      isScheduling: isAsked,
      isSlotMissed: Boolean(isWished && !isFound),
    });
    visit.put({ isScheduling: false });
    await visit.open();
    await settle();
  }
});

test.each<[string, boolean]>([
  ['waits for its first dish', false],
  ['is in the cart', true],
])('a slot that can’t be had any more and %s ends, and the person hears of it', async (_, isIn) => {
  if (isIn) await rememberCart(5, 70);
  let slots = ['07:30 PM', '08:00 PM'];
  let schedule_time: string | null = isIn ? '2027-03-14T19:30:00+05:30' : null;
  const requests = openBackend(({ path, method, body }) => {
    if (path.endsWith('pre_order_time')) {
      return { status: 200, body: slots.map((id) => ({ id, name: id })) };
    }
    if (!path.startsWith('v1/carts')) return undefined;
    // Nobody chooses a slot for the existing cart here, so a change that names `pre_order_date`
    // can only be the one that ends it. The backend then forgets the time.
    if (method === 'put' && 'pre_order_date' in (body as object)) schedule_time = null;
    // False only while the cart keeps its time and 07:30 PM is no longer offered; once the time is
    // dropped the cart can be served again.
    const is_serviceable = schedule_time === null || slots.includes('07:30 PM');
    return { status: 200, body: { ...cart(5), schedule_time, is_serviceable } };
  });
  const { visit } = await visitOutlet();
  if (!isIn) {
    visit.chooseSlot('07:30 PM', 'March 14 (Sunday)');
    // Gives the choice far longer than `settle` to go through before the slots change.
    await new Promise((resolve) => setTimeout(resolve, 1050));
  }
  const comeBack = async () => {
    await visit.open();
    await settle();
    return [presentSlot() !== null, visit.current().isSlotMissed];
  };
  // With the slot still on offer, coming back must leave it alone; otherwise the next check would
  // prove nothing about its loss.
  expect(await comeBack()).toEqual([true, false]);

  slots = ['08:00 PM'];
  expect(await comeBack()).toEqual([false, true]);
  // The last menu has to be one without a date, or the dishes would still be those of the lost
  // time.
  const lastMenu = requests.findLast(({ path }) => path === 'v1/listings/menu');
  expect(lastMenu?.query.has('pre_order_date')).toBe(false);
});

test('a slot that the cart has at once brings the menu of that time all the same', async () => {
  await rememberCart(5, 70);
  const schedule_time = '2027-03-14T19:30:00+05:30';
  const requests = openBackend(({ path, method, body }) => {
    // Only the reply to the change that names a date carries the time; other cart replies come
    // without it.
    const isChosen = method === 'put' && 'pre_order_date' in (body as object);
    return path.startsWith('v1/carts')
      ? { status: 200, body: { ...cart(5), ...(isChosen && { schedule_time }) } }
      : undefined;
  });
  const { visit } = await visitOutlet();
  visit.chooseSlot('07:30 PM', 'March 14 (Sunday)');
  // With the reply to a dish that was pressed before, for one.
  await sendWishes();
  await new Promise((resolve) => setTimeout(resolve, 1050));
  const lastMenu = requests.findLast(({ path }) => path === 'v1/listings/menu');
  // The cart has the slot before the wait is over, and the menu must be asked for with that time
  // even so.
  expect(lastMenu?.query.get('pre_order_time')).toBe('07:30 PM');
  expect(visit.current().isLoading).toBe(false);
});

test('the person is sent to an outlet that serves the place, but never back and forth', async () => {
  const requests = openBackend(({ path, query }) => {
    if (!path.endsWith('check_serviceability')) return undefined;
    // Each of the two outlets names the other as nearest, which would go on forever if 5 weren't
    // remembered as unable.
    const nearest = query.get('merchant_id') === '5' ? 6 : 5;
    return { status: 200, body: { is_serviceable: false, nearest_serviceable_outlet: nearest } };
  });
  const { visit } = await visitOutlet();
  // Moving to outlet 6 starts another round of requests, which needs its own time.
  await settle();
  expect(visit.current().merchantId).toBe(6);
  expect(state().autoChangedOutlet).toEqual({ merchant_id: 6, new_cart: false });
  // One question for each outlet; a third would mean that the visit had gone back to 5.
  expect(requests.filter(({ path }) => path.endsWith('check_serviceability'))).toHaveLength(2);
});

const refusal: Answer = { status: 422, body: {} };
// The columns are the answer to the change of mode, the answer when the cart is then read, and the
// cart id that remains. Without a reading the usual cart is returned. Only a refused change
// followed by a 404 for the cart itself loses the id; a busy or silent backend doesn't.
test.each<[string, Answer, Answer | undefined, number | null]>([
  ['refuses', refusal, undefined, 70],
  ['refuses with the whole cart', refusal, { status: 404, body: {} }, null],
  ['is still at work', { status: 409, body: { cart_operations_in_progress: true } }, undefined, 70],
  ['says nothing', 'timeout', undefined, 70],
])('the cart after a change of mode that the backend %s', async (_, answer, reading, cartId) => {
  await rememberCart(5, 70);
  openBackend(({ method, path }) => {
    if (method === 'put') return answer;
    return path.endsWith('carts/info') ? reading : undefined;
  });
  await visitOutlet();
  expect(state().cartId).toBe(cartId);
});

// With no earlier menu to fall back on, a 422 is reported too, and differs from a 500 only in
// `isServerError`.
test.each([500, 422])('an error %s covers an empty menu until a retry succeeds', async (status) => {
  let isDown = true;
  openBackend(({ path }) =>
    isDown && path === 'v1/listings/menu' ? { status, body: {} } : undefined,
  );
  const { visit, shown } = await visitOutlet();
  expect(visit.current().broken).toEqual({
    at: 'menu',
    isServerError: status === 500,
    isGone: false,
  });
  isDown = false;
  // Awaited without `settle`: once `retry` resolves, the error must be gone and the menu in place.
  await visit.retry();
  expect([visit.current().broken, shown()]).toEqual([null, 'delivery']);
});
