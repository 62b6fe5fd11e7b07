import { sameId } from '@/core/sameId';
import { rememberCart } from '@/core/session/merchantCarts';
import { onSessionEnd, sessionNumber } from '@/core/session/sessionEnd';
import { beginPress, endPress, setCart, setCartId, type PressMarks } from '@/core/store/cartSlice';
import { setBottomBumper } from '@/core/store/homeSlice';
import { store } from '@/core/store/store';
import type { Id } from '@/core/store/types';
import { findEarlierPayment } from '@/payment/findEarlierPayment';
import { announce } from '@/platform/announce/announce';
import { createQueue } from '@/platform/queue';
import { wait } from '@/platform/wait';

import { cartToJoin, noteLostCart } from './accountCart';
import type { CartReply, Order } from './cartRequests';
import type { CartInfo, CartLine } from './cartTypes';
import { isBeingPaid } from './coverCart';
import { isAddressOwed, readDelivered } from './deliveryAddress';
import { dishMark } from './dishCounts';
import { noteLostReply, noteRemovals } from './removals';

/**
 * The way to the cart that the backend keeps. Requests leave one after another, so that the last
 * reply is always the newest cart. One that was pressed while the first dish still opened the cart
 * goes to that cart. Nothing but the address is ever sent again by itself.
 */

/** What a press is about when it begins. */
export const presentOrder = (): Order => {
  const { activeMerchant, cartId, orderingType } = store.getState().cartReducer;
  return { merchantId: activeMerchant, cartId, orderingType };
};

const line = createQueue();
/** Requests that were begun in this run, and those that are still to be answered. */
let begun = 0;
let waiting = 0;
/** A reading of the cart at the end of the line, which hasn't left yet. */
let lastReading: { order: Order; reply: Promise<CartReply | null> } | null = null;
/** The reply to a change was lost, and nobody could say what the cart is like since. */
let isUnsure = false;
/** How long to wait between readings while the cart is unsure. */
const PAUSES_MS = [2000, 4000, 8000, 16_000, 32_000];
/** The cart of the last reply. */
let newest: CartInfo | null = null;
onSessionEnd(() => {
  newest = null;
  isUnsure = false;
  lastReading = null;
});

export interface Change {
  order?: Order;
  /** Shown as under way until the reply is there. */
  marks?: PressMarks;
  /** Changes nothing: when the reply is lost there is nothing to find out. */
  isReading?: boolean;
  /** May be the first dish here. It joins the cart that the account has, before it opens another. */
  joins?: boolean;
  /** Which lines may go because the person wants it: unless said otherwise, those of a marked dish. */
  isMeant?: (line: CartLine) => boolean;
  /** `cart` is the newest one of this order; undefined while none is known. */
  send: (order: Order, cart: CartInfo | undefined) => Promise<CartReply | null>;
}

const readFor = (order: Order): Promise<CartReply> => readDelivered(order, newestOf(order));

/**
 * Takes its turn, sends a change and keeps the cart of the reply. Resolves to the reply; to null
 * when there was nothing to send any more.
 */
export function changeCart({
  order = presentOrder(),
  marks = {},
  isReading = false,
  joins = false,
  isMeant = ({ item_id: dish }) => dishMark(dish) in marks,
  send,
}: Change): Promise<CartReply | null> {
  const session = sessionNumber();
  const known = newest;
  begun += 1;
  waiting += 1;
  lastReading = null;
  store.dispatch(beginPress(marks));

  const isWanted = () => session === sessionNumber() && (isReading || !isBeingPaid(order));
  return line.add(async () => {
    try {
      if (!isWanted()) return null;
      const isNewer = newest !== known && sameId(newest?.merchant_id, order.merchantId);
      const cartId =
        order.cartId ??
        (isNewer ? newest!.cart_id : null) ??
        (joins ? await cartToJoin(order.merchantId) : null);
      if (!isWanted()) return null;
      const present = { ...order, cartId };
      const before = newestOf(present);
      const reply = await send(present, before);
      const hasNoReply = reply?.cart === null && reply.isOpen;
      if (hasNoReply && before) noteLostReply(before, isMeant);
      const isLost = hasNoReply && !isReading;
      if (isLost && cartId === null) noteLostCart(order.merchantId);
      const lostId = isLost ? (cartId ?? (await cartToJoin(order.merchantId))) : null;
      const found = lostId === null ? null : (await readFor({ ...present, cartId: lostId })).cart;
      const cart = found ?? reply?.cart ?? null;
      const wasUnsure = isUnsure;
      isUnsure = cart === null && (isUnsure || lostId !== null);
      if (isUnsure && !wasUnsure) void findOut(session);
      if (cart && session === sessionNumber()) {
        const count = newestOf(present)?.item_count ?? 0;
        takeCart(cart, present, isMeant);
        // After quick presses only the last number is news.
        if (!isReading && waiting === 1 && cart.item_count !== count) {
          announce(`${cart.item_count} item${cart.item_count === 1 ? '' : 's'} in the cart`);
        }
      }
      if (reply && isRefusedOrAnother(reply, cartId)) {
        void findEarlierPayment({ merchantId: order.merchantId, cartId }, { isRefused: true });
      }
      return found && reply ? { ...reply, found } : reply;
    } finally {
      waiting -= 1;
      store.dispatch(endPress(marks));
    }
  });
}

/** Reads an unsure cart again by itself: the person may go on looking at what is no longer in it. */
async function findOut(session: number): Promise<void> {
  for (const pause of PAUSES_MS) {
    await wait(pause);
    if (!isUnsure || session !== sessionNumber()) return;
    const order = presentOrder();
    if (!isBeingPaid(order)) await readCartAgain(order);
  }
}

/**
 * For a press that a stepper keeps back for a moment: whoever waits for the cart waits for it, too. Returns
 * what ends that, once the press is sent or dropped.
 */
export function keepBack(): () => void {
  let end = () => {};
  const ended = new Promise<void>((resolve) => {
    end = resolve;
  });
  void line.add(() => ended, ['kept back']);
  return end;
}

/**
 * Resolves once no change is on its way any more: to whether the cart on the screen is the backend's, as
 * far as anybody can tell.
 */
export async function cartSettled(): Promise<boolean> {
  await line.settled();
  if (isInDoubt()) {
    await readCartAgain(presentOrder());
    await line.settled();
  }
  return !isInDoubt();
}

const isInDoubt = (): boolean => isUnsure || isAddressOwed(store.getState().cartReducer.cart);

const isSameOrder = (a: Order, b: Order): boolean =>
  sameId(a.merchantId, b.merchantId) &&
  sameId(a.cartId, b.cartId) &&
  a.orderingType === b.orderingType;

/**
 * Reads the cart again, without what can't be had any more. A reading that still waits for its turn,
 * with no change behind it, serves everybody who asks meanwhile.
 */
export function readCartAgain(order: Order): Promise<CartReply | null> {
  if (lastReading && isSameOrder(lastReading.order, order)) return lastReading.reply;
  const reply = changeCart({
    order,
    isReading: true,
    send: async (present) => {
      lastReading = null;
      return present.cartId === null ? null : readFor(present);
    },
  });
  lastReading = { order, reply };
  return reply;
}

/** The cart that a request named may be gone, and a payment is what usually takes a cart away. */
const isRefusedOrAnother = (reply: CartReply, cartId: Id | null): boolean =>
  cartId !== null && (reply.cart ? !sameId(reply.cart.cart_id, cartId) : !reply.isOpen);

function newestOf({ cartId }: Order): CartInfo | undefined {
  const { cart } = store.getState().cartReducer;
  return [newest, cart as Partial<CartInfo>].find((one): one is CartInfo =>
    sameId(one?.cart_id, cartId),
  );
}

/**
 * Replaces the stored cart, unless the person has gone on to another outlet. A cart that wasn't in hand
 * before is the one to go on with at its restaurant: only now is it certain that there is one.
 */
export function takeCart(
  cart: CartInfo,
  { merchantId, cartId }: Order,
  isMeant?: Change['isMeant'],
): void {
  if (!sameId(cart.cart_id, newest?.cart_id)) void rememberCart(merchantId, cart.cart_id);
  newest = cart;
  noteRemovals(cart, isMeant);
  if (sameId(store.getState().cartReducer.activeMerchant, merchantId)) {
    store.dispatch(setCart(cart));
    store.dispatch(setCartId(cart.cart_id));
  }
  // Home shows open carts.
  if (cartId === null) store.dispatch(setBottomBumper(true));
}

/**
 * For replies that bring a cart beside other things, such as a menu: the answer turns false once a
 * change of the cart is under way, whose own reply is the newer one.
 */
export function untilCartChanges(): () => boolean {
  const [at, wasQuiet] = [begun, waiting === 0];
  return () => wasQuiet && at === begun;
}
