import { sameId } from '@/core/sameId';
import { dropCart, whileCartBegins } from '@/core/session/merchantCarts';
import { onSessionEnd, sessionNumber } from '@/core/session/sessionEnd';
import { endUnderWay, markUnderWay, type PressMarks } from '@/core/store/cartSlice';
import { store } from '@/core/store/store';
import type { Id } from '@/core/store/types';
import { strings } from '@/core/tables/strings';
import { findEarlierPayment } from '@/payment/findEarlierPayment';
import { announce } from '@/platform/announce/announce';
import { createQueue } from '@/platform/queue';
import { wait } from '@/platform/wait';

import { cartToJoin, noteLostCart } from './accountCart';
import { cartFor } from './cartFor';
import { isNo, type CartReply, type Order } from './cartRequests';
import type { CartInfo, CartLine } from './cartTypes';
import { isBeingPaid } from './coverCart';
import { addressRefusal, isAddressOwed, readDelivered } from './deliveryAddress';
import { dishMark } from './dishCounts';
import { grantWishes, MOST_TRIES } from './grantWishes';
import { knownCart, noteBegun, takeCart } from './keptCart';
import { noteLostReply } from './removals';
import { owedTo, wishes } from './wishes';

/**
 * The way to the cart that the backend keeps. Requests leave one after another, so that the last
 * reply is always the newest cart. One that was pressed while the first dish still opened the cart
 * goes to that cart. No dish is ever sent again by itself; what else is owed to the cart is.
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
/** What the person was told of the last wish that was given up for want of an answer, since PAY looked. */
let givenUp: string | null = null;
onSessionEnd(() => {
  isUnsure = false;
  lastReading = null;
});

interface Question {
  /** Changes nothing: when the reply is lost there is nothing to find out. */
  isReading?: boolean;
  /** May be the first dish here. It joins the cart that the account has, before it opens another. */
  joins?: boolean;
  /** Begins a cart of its own, whatever there is. */
  isNew?: boolean;
  /** Which lines may go because the person wants it: unless said otherwise, those of a marked dish. */
  isMeant?: (line: CartLine) => boolean;
  /** `cart` is the newest one of this order; undefined while none is known. */
  send: (order: Order, cart: CartInfo | undefined) => Promise<CartReply | null>;
}

export interface Change extends Question {
  order?: Order;
  /** Shown as under way until the reply is there. */
  marks?: PressMarks;
}

/**
 * Takes its turn, sends a change and keeps the cart of the reply. Resolves to the reply; to null
 * when there was nothing to send any more.
 */
export function changeCart({
  order = presentOrder(),
  marks = {},
  isMeant = ({ item_id: dish }) => dishMark(dish) in marks,
  ...rest
}: Change): Promise<CartReply | null> {
  const question = { ...rest, isMeant };
  const { isReading } = question;
  const endMarks = showUnderWay(marks);
  return takeTurn(order, question, async (present) => {
    if (isReading) await grant(order, present);
    const count = knownCart(present.cartId)?.item_count ?? 0;
    const { reply, cart } = await ask(present, question);
    if (cart) takeCart(cart, order, isMeant);
    // In the same moment, or the number on the screen would jump.
    endMarks();
    // After quick presses only the last number is news.
    if (cart && !isReading && waiting === 1 && cart.item_count !== count) {
      announce(`${cart.item_count} item${cart.item_count === 1 ? '' : 's'} in the cart`);
    }
    if (cart && !isReading) void sendWishes({ ...order, cartId: cart.cart_id });
    return reply;
  }).finally(endMarks);
}

/** Marks dishes and lines as under way. Returns what ends that. */
function showUnderWay(marks: PressMarks): () => void {
  let isOver = false;
  store.dispatch(markUnderWay(marks));
  return () => {
    if (!isOver) store.dispatch(endUnderWay(marks));
    isOver = true;
  };
}

/** Begins the work once every press before it is answered. Null when it isn't wanted any more by then. */
function takeTurn<Outcome>(
  order: Order,
  { isReading = false, joins = false, isNew = false }: Omit<Question, 'send'>,
  work: (present: Order) => Promise<Outcome>,
): Promise<Outcome | null> {
  const session = sessionNumber();
  begun += 1;
  waiting += 1;
  lastReading = null;

  const isWanted = () => session === sessionNumber() && (isReading || !isBeingPaid(order));
  return line.add(async () => {
    try {
      if (!isWanted()) return null;
      const cartId = isNew ? null : await cartFor(order, joins);
      const present = { ...order, cartId };
      return isWanted() ? await work(present) : null;
    } finally {
      waiting -= 1;
    }
  });
}

/** Sends a request, and finds out what the cart is like where its reply gets lost. */
async function ask(
  present: Order,
  { isReading = false, joins = false, isMeant, send }: Question,
): Promise<{ reply: CartReply | null; cart: CartInfo | null }> {
  const session = sessionNumber();
  const { merchantId, cartId } = present;
  const before = knownCart(cartId);
  const wished = wishes.current();
  const sent = () => send(present, before);
  const reply = await (joins && cartId === null ? whileCartBegins(merchantId, sent) : sent());
  const isLost = reply?.cart === null && reply.refusal === null;
  if (isLost && before) noteLostReply(before, isMeant);
  const found = isLost && !isReading ? await lookAgain(present, joins) : null;
  if (session !== sessionNumber()) return { reply, cart: null };

  const cart = found ?? reply?.cart ?? null;
  if (cart) isUnsure = false;
  else if (isLost && !isReading) void doubt();
  if (cart && joins) noteBegun(cart, present, wished);
  if (reply && isRefusedOrAnother(reply, cartId)) {
    void findEarlierPayment({ merchantId, cartId }, { isRefused: true });
  }
  return { reply: found ? { cart: null, refusal: null, found } : reply, cart };
}

/** After a lost reply: the cart as it is. A dish may have begun one whose number was in that reply. */
async function lookAgain(present: Order, joins: boolean): Promise<CartInfo | null> {
  const { merchantId, cartId } = present;
  if (cartId !== null) {
    const reading = await readFor(present);
    if (!joins || !isNo(reading)) return reading.cart;
    await dropCart(merchantId, cartId);
  }
  noteLostCart(merchantId);
  const begun = await cartToJoin(merchantId);
  return begun === null ? null : (await readFor({ ...present, cartId: begun })).cart;
}

/** Sends what is owed to the cart of an order. */
export async function sendWishes(order: Order = presentOrder()): Promise<void> {
  if (order.cartId === null || owedTo(order).length === 0) return;
  await takeTurn(order, {}, (present) => grant(order, present));
}

async function grant(order: Order, present: Order): Promise<void> {
  const keep = async (question: Question) => {
    const { reply, cart } = await ask(present, question);
    if (cart) takeCart(cart, order);
    return reply;
  };
  const told = await grantWishes(present, {
    exchange: (send) => keep({ send }),
    read: () => keep({ isReading: true, send: readFor }),
  });
  givenUp = told ?? givenUp;
}

const readFor = (order: Order): Promise<CartReply> => readDelivered(order, knownCart(order.cartId));

/** Reads an unsure cart again by itself: the person may go on looking at what is no longer in it. */
async function doubt(): Promise<void> {
  if (isUnsure) return;
  isUnsure = true;
  const session = sessionNumber();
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
 * far as anybody can tell, and has all that was wished. `read` may bring the cart up to date first.
 */
export async function cartSettled(read?: () => Promise<CartInfo | null>): Promise<boolean> {
  givenUp = null;
  if (read && !(await read())) return false;
  await line.settled();
  let tries = 0;
  do {
    if (isInDoubt()) await readCartAgain(presentOrder());
    await line.settled();
    tries += 1;
  } while (isWishOwed() && givenUp === null && tries < MOST_TRIES);
  return !isInDoubt() && givenUp === null;
}

/** Why the cart isn't settled, for who has pressed a button that pays. */
export const whyUnsettled = (): string =>
  givenUp ?? addressRefusal(presentOrder().cartId) ?? strings.lblSomethingWent;

const isWishOwed = (): boolean => owedTo(presentOrder()).length > 0;
const isInDoubt = (): boolean =>
  isUnsure || isAddressOwed(store.getState().cartReducer.cart) || isWishOwed();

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
  cartId !== null && (reply.cart ? !sameId(reply.cart.cart_id, cartId) : reply.refusal !== null);

/**
 * For replies that bring a cart beside other things, such as a menu: the answer turns false once a
 * change of the cart is under way, whose own reply is the newer one.
 */
export function untilCartChanges(): () => boolean {
  const [at, wasQuiet] = [begun, waiting === 0];
  return () => wasQuiet && at === begun;
}
