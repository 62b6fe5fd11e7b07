import { apiEndpoints, pathTo } from '@/core/net/endpoints';
import { requestCall, requestCallPut } from '@/core/net/requests';
import { isRefused, type ErrorBody, type ReadResult } from '@/core/net/results';
import { store } from '@/core/store/store';
import type { Id, MerchantId, OrderingType } from '@/core/store/types';

import { readCart, type CartInfo, type SelectedCustomization } from './cartTypes';

/** The outlet, its cart and the mode that a press is about, whatever changes before it is sent. */
export interface Order {
  merchantId: MerchantId;
  /** Null until the first dish opens a cart. */
  cartId: Id | null;
  orderingType: OrderingType;
}

/**
 * Every cart request answers with the whole cart, or with a no, of which `isMissing` says that there is no
 * such thing, mostly the cart. Without either, the request may have done its work: `found` is then the cart
 * as it was read afterwards.
 */
export type CartReply =
  | { cart: CartInfo }
  | { cart: null; refusal: ErrorBody | null; isMissing?: boolean; found?: CartInfo };

/** Whether the backend has refused. Where only a reading was asked for, it no longer has the cart. */
export const isNo = (reply: CartReply | null): boolean =>
  reply !== null && !reply.cart && reply.refusal !== null;

export interface NewLine {
  itemId: Id;
  options?: readonly SelectedCustomization[];
  /** The offer under which the dish is a gift. Null and missing are told apart on the wire. */
  offerId?: Id | null;
  autoAdded?: boolean;
}

/** While the backend is still at work on a cart, it has neither said yes nor no. */
const sayNo = (refusal: ErrorBody = {}, status: number | undefined): CartReply =>
  refusal.cart_operations_in_progress
    ? { cart: null, refusal: null }
    : { cart: null, refusal, isMissing: status === 404 };

const fromRead = ({ status, data, message }: ReadResult<CartInfo>): CartReply => {
  if (status) return { cart: data };
  return isRefused(message) ? sayNo(message.data, message.status) : { cart: null, refusal: null };
};

const post = async (path: Parameters<typeof requestCall>[0], body?: object): Promise<CartReply> =>
  fromRead(await requestCall(path, body, 'v1/', { read: readCart }));

const redeemTokens = () => ({ redeem_tokens: store.getState().tokenReducer.shouldRedeemTokens });

/** The first dish of a new cart tells which post or comment led to the restaurant. */
function sourceOf({ cartId }: Order) {
  const { id, type } = store.getState().orderSourceReducer;
  return cartId === null && id && type ? { entity_source_id: id, entity_source_class: type } : {};
}

export const postNewLine = (
  order: Order,
  { itemId, options = [], offerId, autoAdded = false }: NewLine,
): Promise<CartReply> =>
  post(apiEndpoints.ADD_TO_CART, {
    merchant_id: order.merchantId,
    cart_id: order.cartId,
    id: itemId,
    ...(offerId !== undefined && { offer_id: offerId }),
    autoadded: autoAdded,
    quantity: 1,
    ordering_type: order.orderingType,
    selected_customization: options,
    ...sourceOf(order),
    ...redeemTokens(),
  });

const oneOf = ({ merchantId, cartId, orderingType }: Order, lineId: Id | undefined) => ({
  merchant_id: merchantId,
  cart_id: cartId,
  cart_item_id: lineId,
  quantity: 1,
  ordering_type: orderingType,
  ...redeemTokens(),
});

export const postOneMore = (order: Order, lineId: Id): Promise<CartReply> =>
  post(apiEndpoints.ADD_TO_CART, { ...oneOf(order, lineId), ...sourceOf(order) });

export const postOneLess = (order: Order, lineId: Id): Promise<CartReply> =>
  post(apiEndpoints.REMOVE_FROM_CART, oneOf(order, lineId));

export const fetchCart = (order: Order, addressId?: Id): Promise<CartReply> =>
  post(apiEndpoints.GET_CART_INFO, {
    merchant_id: order.merchantId,
    cart_id: order.cartId,
    ordering_type: order.orderingType,
    address_id: addressId,
  });

/** With neither an offer nor a code, only the tokens are put on the cart. */
export const postOffer = (
  { merchantId, cartId }: Order,
  offer: { offer_id?: Id; offer_code?: string | null; redeem_tokens?: boolean },
): Promise<CartReply> =>
  post(apiEndpoints.APPLY_COUPON, { merchant_id: merchantId, cart_id: cartId, ...offer });

/** `removeTokens` true takes off the tokens alone, anything else the offer alone. */
export const deleteOffer = (
  { merchantId, cartId }: Order,
  removeTokens?: boolean,
): Promise<CartReply> =>
  post(apiEndpoints.REMOVE_COUPON, {
    merchant_id: merchantId,
    cart_id: cartId,
    remove_tokens: removeTokens,
  });

/**
 * Fills the cart with the dishes of an order, or a cart of the backend's choice. The reply names
 * those that are sold out.
 */
export const postRepeat = (orderId: Id, order?: Order): Promise<CartReply> =>
  post(
    pathTo(apiEndpoints.ORDERS, orderId, 'repeat'),
    order && { cart_id: order.cartId ?? undefined, ordering_type: order.orderingType },
  );

/** What can be changed about a cart besides its dishes. */
export type CartUpdate =
  | { ordering_type: OrderingType; order_type: OrderingType }
  | { pre_order_date: string; pre_order_time: string }
  | { pre_order_date: -1; pre_order_time: '' }
  | { address_id: Id }
  | { cooking_instructions: string };

export async function putCart(
  { merchantId, cartId }: Order,
  update: CartUpdate,
): Promise<CartReply> {
  const reply = await requestCallPut(
    pathTo(apiEndpoints.UPDATE_CART, cartId!),
    { merchant_id: merchantId, cart_id: cartId, ...update },
    'v1/',
    { read: readCart },
  );
  if (reply.status) return { cart: reply.data };
  return reply.isRefused ? sayNo(reply.data, reply.statusCode) : { cart: null, refusal: null };
}
