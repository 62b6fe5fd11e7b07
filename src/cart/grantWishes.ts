import { store } from '@/core/store/store';
import { setShouldRedeemTokens } from '@/core/store/tokenSlice';
import { AlertType } from '@/core/tables/enums';
import { strings } from '@/core/tables/strings';
import { showToastMessage } from '@/core/util/toast';

import { deleteOffer, isNo, postOffer, putCart, type CartReply, type Order } from './cartRequests';
import { followMode, knownCart, leaveCart } from './keptCart';
import { endWish, isOwed, owedTo, type Wish } from './wishes';

export const MOST_TRIES = 3;

function send(order: Order, { kind, value }: Wish): Promise<CartReply> {
  switch (kind) {
    case 'mode':
      return putCart(order, { ordering_type: value, order_type: value });
    case 'slot':
      return putCart(
        order,
        value
          ? { pre_order_date: value.strDate, pre_order_time: value.strTime.id }
          : { pre_order_date: -1, pre_order_time: '' },
      );
    case 'note':
      return putCart(order, { cooking_instructions: value });
    case 'redeemsTokens':
      return value ? postOffer(order, { redeem_tokens: true }) : deleteOffer(order, true);
  }
}

/** A wish that is over without a yes: the person sees what the cart has instead. */
function giveUp(order: Order, wish: Wish, message: string | null): void {
  endWish(wish, false);
  followMode();
  if (wish.kind === 'redeemsTokens') {
    const { token_amount: rupees = 0 } = knownCart(order.cartId) ?? {};
    store.dispatch(setShouldRedeemTokens(rupees > 0));
  }
  if (message !== null) showToastMessage({ type: AlertType.Error, message });
}

const whatFailed = ({ kind, value }: Wish): string =>
  kind === 'note' && value
    ? 'Your note to the chef could not be saved. It is still in its field.'
    : strings.lblSomethingWent;

interface Ways {
  /** Sends one request about the cart and keeps what it brings. */
  exchange: (send: (order: Order) => Promise<CartReply>) => Promise<CartReply | null>;
  read: () => Promise<CartReply | null>;
}

/**
 * Sends what is owed to a cart, one wish after the other. What gets no answer stays owed and goes out again
 * with the next request. Resolves to what the person was told when one was given up for want of an answer.
 */
export async function grantWishes(order: Order, { exchange, read }: Ways): Promise<string | null> {
  for (;;) {
    const [wish] = order.cartId === null ? [] : owedTo(order);
    const reply = wish && (await exchange((present) => send(present, wish)));
    if (!reply) return null;
    // A newer one has taken its place.
    if (!isOwed(wish)) continue;
    if (reply.cart) {
      endWish(wish, true);
      followMode();
    } else if (reply.refusal) {
      if (reply.isMissing || isNo(await read())) {
        // That is no answer: the cart that takes its place is asked. The cart page tells by itself.
        if (wish.kind === 'mode' || wish.kind === 'slot') leaveCart(order);
        return null;
      }
      // Each opening of the cart page sends the tokens: a no to them is nothing that the person did.
      const words = reply.refusal.message ?? whatFailed(wish);
      giveUp(order, wish, wish.kind === 'redeemsTokens' ? null : words);
    } else {
      wish.tries += 1;
      if (wish.tries < MOST_TRIES) return null;
      giveUp(order, wish, whatFailed(wish));
      return whatFailed(wish);
    }
  }
}
