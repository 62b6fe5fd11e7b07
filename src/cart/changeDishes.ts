import type { Id } from '@/core/store/types';

import { postNewLine, postOneLess, postOneMore, type NewLine, type Order } from './cartRequests';
import type { CartInfo, CartLine } from './cartTypes';
import { changeCart } from './changeCart';
import { dishMark, lineMark, lineOf } from './dishCounts';

interface Press {
  /** The dish whose number on the screen follows the press at once, not only the reply. */
  countsAtOnce?: boolean;
}

/**
 * Adds one of a dish as a line of its own, to the open order unless another is given. Resolves to
 * the new cart, or null if it didn't work.
 */
export async function addDish(
  line: NewLine,
  { countsAtOnce = false, order }: Press & { order?: Order } = {},
): Promise<CartInfo | null> {
  const reply = await changeCart({
    order,
    marks: { [dishMark(line.itemId)]: countsAtOnce ? 1 : 0 },
    send: (order) => postNewLine(order, line),
  });
  return reply?.cart ?? null;
}

/** One more of a line, with the same options. */
export async function addOneMore(line: CartLine): Promise<CartInfo | null> {
  const reply = await changeCart({
    marks: { [dishMark(line.item_id)]: 0, [lineMark(line.id)]: 0 },
    send: (order) => postOneMore(order, line.id),
  });
  return reply?.cart ?? null;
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
  const reply = await changeCart({
    marks: { [dishMark(dish)]: countsAtOnce ? -1 : 0, ...(mark && { [mark]: 0 }) },
    send: async (order, cart) => {
      const line = choose(cart ?? {});
      return line ? postOneLess(order, line.id) : null;
    },
  });
  return reply?.cart ?? null;
}

/** One of this very line, wherever it stands by then. */
export const takeFromLine = (line: CartLine): Promise<CartInfo | null> =>
  takeOneAway(line.item_id, (now) => lineOf(now, line), { mark: lineMark(line.id) });
