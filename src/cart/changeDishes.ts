import { sameId } from '@/core/sameId';
import { sessionNumber } from '@/core/session/sessionEnd';
import type { Id } from '@/core/store/types';
import { AlertType } from '@/core/tables/enums';
import { strings } from '@/core/tables/strings';
import { showToastMessage } from '@/core/util/toast';

import { postNewLine, postOneLess, postOneMore, type NewLine, type Order } from './cartRequests';
import type { CartInfo, CartLine } from './cartTypes';
import { changeCart, presentOrder, type Change } from './changeCart';
import { dishMark, lineMark, lineOf, unitsOf } from './dishCounts';
import { leaveMissingCart } from './leaveMissingCart';

interface Press {
  /** The dish whose number on the screen follows the press at once, not only the reply. */
  countsAtOnce?: boolean;
}

/**
 * Resolves to the cart with one more of the dish. Null when it isn't there, which the person is told:
 * nobody should find out at the door.
 */
async function putIn(
  dish: Id,
  { send, order = presentOrder(), ...change }: Change,
): Promise<CartInfo | null> {
  const session = sessionNumber();
  /** The cart that it went to, and how many of the dish that had. */
  let asked: Id | null = null;
  let before = Infinity;
  const reply = await changeCart({
    ...change,
    order,
    send(order, cart) {
      asked = order.cartId;
      if (cart) before = unitsOf(cart, dish);
      else if (order.cartId === null) before = 0;
      return send(order, cart);
    },
  });
  if (!reply || reply.cart) return reply?.cart ?? null;
  const { found, refusal } = reply;
  // It may have begun a cart of its own.
  const least = sameId(found?.cart_id, asked) ? before : 0;
  if (found && unitsOf(found, dish) > least) return found;
  if (session === sessionNumber()) {
    const message = refusal?.message ?? strings.lblSomethingWent;
    showToastMessage({ type: AlertType.Error, message });
    if (reply.isMissing) void leaveMissingCart(order);
  }
  return null;
}

/**
 * Adds one of a dish as a line of its own, to the open order unless another is given. Resolves to
 * the new cart, or null if it didn't work.
 */
export function addDish(
  line: NewLine,
  { countsAtOnce = false, order }: Press & { order?: Order } = {},
): Promise<CartInfo | null> {
  return putIn(line.itemId, {
    order,
    marks: { [dishMark(line.itemId)]: countsAtOnce ? 1 : 0 },
    joins: true,
    send: (order) => postNewLine(order, line),
  });
}

/** One more of a line, with the same options. */
export function addOneMore(line: CartLine): Promise<CartInfo | null> {
  return putIn(line.item_id, {
    marks: { [dishMark(line.item_id)]: 0, [lineMark(line.id)]: 0 },
    send: (order) => postOneMore(order, line.id),
  });
}

/**
 * Takes one of a dish away. `choose` finds the line in the newest cart once it is this press's turn:
 * after quick presses the line seen at first can be gone.
 */
export async function takeOneAway(
  dish: Id,
  choose: (cart: Partial<CartInfo>) => CartLine | undefined,
  { countsAtOnce = true, mark }: Press & { mark?: string } = {},
): Promise<CartInfo | null> {
  const order = presentOrder();
  const reply = await changeCart({
    order,
    marks: { [dishMark(dish)]: countsAtOnce ? -1 : 0, ...(mark && { [mark]: 0 }) },
    send: async (order, cart) => {
      const line = choose(cart ?? {});
      return line ? postOneLess(order, line.id) : null;
    },
  });
  if (reply && !reply.cart && reply.isMissing) void leaveMissingCart(order);
  return reply?.cart ?? null;
}

/** One of this very line, wherever it stands by then. */
export const takeFromLine = (line: CartLine): Promise<CartInfo | null> =>
  takeOneAway(line.item_id, (now) => lineOf(now, line), { mark: lineMark(line.id) });
