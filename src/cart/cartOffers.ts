import { setOfferAppliedData } from '@/core/store/cartSlice';
import { store } from '@/core/store/store';
import type { Id } from '@/core/store/types';

import { deleteOffer, postOffer, type CartReply, type Order } from './cartRequests';
import { changeCart } from './changeCart';

/** Nothing is said about an offer that the backend refuses: the cart shows what it has. */
const change = async (send: (order: Order) => Promise<CartReply | null>): Promise<boolean> => {
  const reply = await changeCart({
    send: async (order) => (order.cartId === null ? null : send(order)),
  });
  return Boolean(reply?.cart);
};

const redeemsTokens = () => store.getState().tokenReducer.shouldRedeemTokens;

/** Sends an offer that somebody has chosen. Once it is on the cart, the cart page celebrates it. */
export async function postChosenOffer(
  order: Order,
  offer: Parameters<typeof postOffer>[1],
): Promise<CartReply> {
  const reply = await postOffer(order, offer);
  if (reply.cart) store.dispatch(setOfferAppliedData(reply.cart));
  return reply;
}

/** Puts the offer on the cart that it suggests. */
export const applyOffer = ({ id, code }: { id?: Id; code?: string }): Promise<boolean> =>
  change((order) =>
    postChosenOffer(order, { redeem_tokens: redeemsTokens(), offer_id: id, offer_code: code }),
  );

export const removeOffer = (): Promise<boolean> => change((order) => deleteOffer(order, false));
