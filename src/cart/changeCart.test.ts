/*
 * Presses dishes in and out against a made-up backend, then compares what the screen would show
 * from the store with what that backend really holds. Each test opens its own kitchen, which
 * numbers the requests it gets and can spoil chosen ones by that number, so the expected cart
 * numbers and paths depend on how many requests were sent before. Presses go through `addDish` and
 * `takeOneAway`, and so through the single queue of `changeCart`. That queue and the store outlive
 * a test, which is why session, store and kept values are reset before each one.
 */
import { waitFor } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';

import { answerRequests, type Answer } from '@/core/net/testBackend';
import { cartAt } from '@/core/session/merchantCarts';
import { endSession } from '@/core/session/sessionEnd';
import {
  resetReduxAfterPayment,
  setActiveMerchant,
  setCart,
  setCartId,
  setUserProfile,
} from '@/core/store/cartSlice';
import { setOrderSource } from '@/core/store/orderSourceSlice';
import { store } from '@/core/store/store';
import { toasts } from '@/core/util/toast';
import { keyValueStore } from '@/platform/keyValueStore';

import { untilCartChanges } from './changeCart';
import { addDish, takeOneAway } from './changeDishes';
import { dishMark, linesOf, orderedOf } from './dishCounts';

const DOSA = 11;
const IDLI = 12;

/**
 * The two kinds of change share this shape: an add names the dish in `id`, a removal names the
 * line in `cart_item_id`. `cart_id` is null while no cart is known.
 */
interface Sent {
  cart_id: number | null;
  merchant_id: number;
  id?: number;
  cart_item_id?: number;
}

/** A backend that keeps carts. `lose` names requests, from 1, whose reply never arrives. */
function openKitchen({
  lose = [],
  cutOff = [],
  refuse = [],
  missing = [],
  delay = 0,
}: {
  /**
   * The numbers count every request to this kitchen, readings and lookups of the account's carts
   * included. `lose` and `cutOff` strike after a change has been made, `refuse` and `missing`
   * before it, so only the first two leave the cart different from what the app knows.
   */
  [fate in 'lose' | 'cutOff' | 'refuse' | 'missing']?: number[];
} & {
  /** Of the list of the account's carts. */
  delay?: number;
} = {}) {
  const carts: { cart_id: number; merchant_id: number; lines: { [dish: number]: number } }[] = [];
  let number = 0;
  const requests = answerRequests(async ({ path, body }): Promise<Answer> => {
    number += 1;
    // Taken before the first wait, because `number` may have moved on by the time this request is
    // answered.
    const turn = number;
    // Replies of very different length: without turns they would overtake each other.
    await new Promise((resolve) => setTimeout(resolve, turn % 2 ? 6 : 1));
    // Of the four fates only `lose` applies to this lookup, but it still uses up a number.
    if (path.endsWith('active_orders')) {
      await new Promise((resolve) => setTimeout(resolve, delay));
      if (lose.includes(turn)) return 'timeout';
      const target = ({ cart_id: id, merchant_id }: (typeof carts)[0]) => ({
        redirect_url: { page: 'view_cart', id, merchant_id },
      });
      return { status: 200, body: carts.map(target) };
    }
    if (missing.includes(turn)) return { status: 404, body: { message: 'No such cart' } };
    if (refuse.includes(turn)) return { status: 422, body: { message: 'Sold out' } };
    const { cart_id: cartId, merchant_id: merchantId, id, cart_item_id: line } = body as Sent;
    let cart = carts.find((one) => one.cart_id === cartId);
    // Any number that isn't known here opens a cart, not only null. The new number tells which
    // request did it: 701 was opened by the first request, 702 by the second.
    if (!cart) carts.push((cart = { cart_id: 700 + turn, merchant_id: merchantId, lines: {} }));
    if (path === 'v1/carts/add') cart.lines[id!] = (cart.lines[id!] ?? 0) + 1;
    if (path === 'v1/carts/remove') cart.lines[line!]! -= 1;
    if (lose.includes(turn)) return 'timeout';
    if (cutOff.includes(turn)) return { status: 504, body: 'Gateway time-out' };
    // A dish taken down to 0 keeps its key in `lines` but is no longer sent, as if its line were
    // gone.
    const lines = Object.entries(cart.lines).filter(([, quantity]) => quantity > 0);
    // The line has the number of its dish, which is what lets a removal use `cart_item_id` as a
    // key of `lines`.
    const cart_items = lines.map(([dish, quantity]) => ({
      id: Number(dish),
      item_id: Number(dish),
      name: 'Dish',
      quantity,
    }));
    const item_count = cart_items.reduce((sum, { quantity }) => sum + quantity, 0);
    return { status: 200, body: { ...cart, cart_items, item_count } };
  });
  return { carts, requests };
}

const state = () => store.getState().cartReducer;
const inCart = (dish: number) => orderedOf(state().cart, dish);
/**
 * What the last reply said plus what the presses under way will still change: the number that a
 * person sees.
 */
const shown = (dish: number) => inCart(dish) + (state().underWay[dishMark(dish)]?.ahead ?? 0);
const add = (dish: number) => addDish({ itemId: dish }, { countsAtOnce: true });
const takeAway = (dish: number) => takeOneAway(dish, (cart) => linesOf(cart, dish)[0]);

// Ending the session also drops the doubt and the waiting reading that `changeCart` keeps outside
// the store, so an unsure cart isn't read again during the next test.
beforeEach(async () => {
  await keyValueStore.clear();
  endSession();
  store.dispatch(resetReduxAfterPayment());
  store.dispatch(setActiveMerchant(5));
});

test('quick presses on a new cart all reach that one cart, show at once, and are told of once', async () => {
  const said = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');
  const { carts } = openKitchen();
  store.dispatch(setOrderSource({ id: 42, type: 'Feed::Post' }));
  const presses = [...Array(10).fill(DOSA), IDLI].map(add);
  // Nothing has been answered yet, so both numbers come from the marks alone.
  expect([shown(DOSA), shown(IDLI)]).toEqual([10, 1]);
  await Promise.all([...presses, takeAway(DOSA), takeAway(DOSA)]);

  expect(carts).toEqual([{ cart_id: 701, merchant_id: 5, lines: { [DOSA]: 8, [IDLI]: 1 } }]);
  expect([inCart(DOSA), inCart(IDLI), state().cartId]).toEqual([8, 1, 701]);
  expect(state().underWay).toEqual({});
  expect(await cartAt(5)).toBe(701);
  // The count goes 11, 10, 9 over the last three replies, but only the last finds no other press
  // waiting, so only 9 is announced.
  expect(said.mock.calls.map(([text]) => text)).toEqual(['9 items in the cart']);
});

test('a refused press goes back and says why, a lost reply is found out about, nothing is sent twice', async () => {
  const { carts, requests } = openKitchen({ refuse: [2], lose: [3], cutOff: [5] });
  const said: unknown[] = [];
  const stop = toasts.listen(({ message }) => said.push(message));
  await add(DOSA);
  expect(await add(DOSA)).toBeNull();
  expect(shown(DOSA)).toBe(1);
  // Request 3 puts the dish in and loses its reply. Reading 4 finds 2 where there was 1 before,
  // which proves that the press worked without sending it again. Request 5 and reading 6 do the
  // same for the 504, from 2 to 3.
  expect(await add(DOSA)).not.toBeNull();
  expect([shown(DOSA), carts[0]!.lines[DOSA]]).toEqual([2, 2]);
  expect(await add(DOSA)).not.toBeNull();
  expect([shown(DOSA), carts[0]!.lines[DOSA]]).toEqual([3, 3]);
  expect(said).toEqual(['Sold out']);
  stop();
  expect(requests.map(({ path }) => path)).toEqual([
    'v1/carts/add',
    'v1/carts/add',
    'v1/carts/add',
    'v1/carts/info',
    'v1/carts/add',
    'v1/carts/info',
  ]);
});

test('only the first dish of a new cart tells what led to the restaurant', async () => {
  const { requests } = openKitchen();
  store.dispatch(setOrderSource({ id: 42, type: 'Feed::Post' }));
  await Promise.all([add(DOSA), add(DOSA)]);
  const source = { entity_source_id: 42, entity_source_class: 'Feed::Post' };
  expect(requests[0]!.body).toMatchObject({ ...source, cart_id: null, redeem_tokens: true });
  // Both presses began without a cart, but the second takes its turn after the first reply and
  // finds the cart there.
  expect(requests[1]!.body).not.toHaveProperty('entity_source_id');
});

test('a dish joins the cart that another tab has opened since the menu came', async () => {
  const { carts } = openKitchen();
  await add(DOSA);
  // Only the store forgets the cart; its number is still kept for the restaurant.
  store.dispatch(setCart({}));
  store.dispatch(setCartId(null));
  await add(IDLI);
  expect(carts).toEqual([{ cart_id: 701, merchant_id: 5, lines: { [DOSA]: 1, [IDLI]: 1 } }]);
  expect([inCart(DOSA), inCart(IDLI)]).toEqual([1, 1]);
});

/** Another restaurant, where nothing is known of a cart. */
const goTo = (merchantId: number) => {
  store.dispatch(setActiveMerchant(merchantId));
  store.dispatch(setCart({}));
  store.dispatch(setCartId(null));
};

test('a first dish whose reply got lost keeps its cart, and no second one is begun', async () => {
  store.dispatch(setUserProfile({ id: 7 }));
  // The account is asked for a cart first.
  const atOnce = openKitchen({ lose: [2] });
  // Request 1 asks the account, request 2 opens cart 702 and loses its reply. The account is then
  // asked again and names 702, and one dish where none was before counts as success.
  expect(await add(DOSA)).not.toBeNull();
  expect([state().cartId, shown(DOSA)]).toEqual([702, 1]);
  expect(atOnce.carts).toHaveLength(1);

  // Two replies in a row: the number of the cart is known, but not what is in it.
  goTo(6);
  const twice = openKitchen({ lose: [2, 4] });
  expect(await add(DOSA)).toBeNull();
  expect(await cartAt(6)).toBe(702);
  await add(IDLI);
  expect(twice.carts).toEqual([{ cart_id: 702, merchant_id: 6, lines: { [DOSA]: 1, [IDLI]: 1 } }]);

  // The connection stays away for a while.
  goTo(8);
  const later = openKitchen({ lose: [1, 2, 3, 4, 5] });
  expect(await add(DOSA)).toBeNull();
  await add(IDLI);
  expect(later.carts).toEqual([{ cart_id: 702, merchant_id: 8, lines: { [DOSA]: 1, [IDLI]: 1 } }]);
});

test.each<[string, { delay?: number; isGuest?: true }, object[]]>([
  ['joins the cart that another phone has begun', {}, [{ cart_id: 600 }]],
  ['waits for that only a moment', { delay: 9000 }, [{ cart_id: 600 }, { lines: { [DOSA]: 1 } }]],
  ['goes in at once for a guest', { isGuest: true }, [{ cart_id: 600 }, { lines: { [DOSA]: 1 } }]],
])('a first dish %s', async (_, { delay = 0, isGuest }, carts) => {
  jest.useFakeTimers();
  if (!isGuest) store.dispatch(setUserProfile({ id: 7 }));
  const kitchen = openKitchen({ delay });
  kitchen.carts.push({ cart_id: 600, merchant_id: 5, lines: { [IDLI]: 2 } });
  const press = add(DOSA);
  // Long enough for the short replies and for giving up the lookup, but not for its 9000 ms. The
  // press has to get through its timers here, since those of the fake clock don't fire once the
  // real one is back.
  await jest.advanceTimersByTimeAsync(2500);
  jest.useRealTimers();
  expect(await press).not.toBeNull();
  // An array has to match in length, too, so a single entry also proves that no second cart was
  // begun.
  expect(kitchen.carts).toMatchObject(carts);
  expect([inCart(DOSA), inCart(IDLI)]).toEqual([1, carts.length === 1 ? 2 : 0]);
});

test('a cart that was ordered from another phone gives way to a new one', async () => {
  const { carts } = openKitchen({ missing: [1, 2] });
  store.dispatch(setCart({ cart_id: 690, merchant_id: 5, cart_items: [] }));
  store.dispatch(setCartId(690));
  expect(await add(DOSA)).toBeNull();
  // `addDish` doesn't wait for the missing cart to be left, so the store may still name 690 when
  // the press resolves.
  await waitFor(() => expect(state().cartId).toBeNull());
  await add(DOSA);
  // The two 404 replies open nothing, so the third request opens the cart: 703.
  expect(carts).toEqual([{ cart_id: 703, merchant_id: 5, lines: { [DOSA]: 1 } }]);
});

test('a cart stays with its outlet when the person goes on to another', async () => {
  openKitchen();
  const signal = () => store.getState().homeReducer.bottomBumper;
  const before = signal();
  // The order is fixed at the press, with restaurant 5, so the reply is kept for 5 though 6 is
  // open by then.
  const press = add(DOSA);
  store.dispatch(setActiveMerchant(6));
  store.dispatch(setCart({}));
  store.dispatch(setCartId(null));
  await press;
  expect([state().cart, state().cartId]).toEqual([{}, null]);
  expect(await cartAt(5)).toBe(701);
  // Home, where they may be by now, shows it.
  expect(signal()).toBe(!before);
});

test('a late reply about a cart that was left leaves the one that is open', async () => {
  openKitchen();
  await add(DOSA);
  const press = add(DOSA);
  // A link has opened an older one.
  store.dispatch(setCart({}));
  store.dispatch(setCartId(690));
  await press;
  expect([state().cart, state().cartId]).toEqual([{}, 690]);
});

test('presses on a cart that another phone has ordered meet in the one that the first of them begins', async () => {
  const { carts } = openKitchen();
  store.dispatch(setCart({ cart_id: 690, merchant_id: 5, cart_items: [] }));
  store.dispatch(setCartId(690));
  // All three presses hold 690, which this kitchen doesn't know. The first opens 701, and the
  // others look up their cart only at their turn, so they follow it there.
  await Promise.all([add(DOSA), add(IDLI), add(DOSA)]);
  expect(carts).toEqual([{ cart_id: 701, merchant_id: 5, lines: { [DOSA]: 2, [IDLI]: 1 } }]);
  expect(state().cartId).toBe(701);
});

test('a reply that was asked for before a change counts no more', async () => {
  openKitchen();
  const isCurrent = untilCartChanges();
  expect(isCurrent()).toBe(true);
  const press = add(DOSA);
  // A press counts as begun and waiting before anything is awaited. The old check fails because a
  // change has begun since, the new one because a change is still waiting.
  expect([isCurrent(), untilCartChanges()()]).toEqual([false, false]);
  await press;
  // The old check stays false for good; one made now, with the queue quiet, holds until the next
  // change.
  expect([isCurrent(), untilCartChanges()()]).toEqual([false, true]);
});
