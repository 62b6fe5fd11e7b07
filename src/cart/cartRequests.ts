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
 * Every cart request answers with the whole cart. `refusal` is null when no reply came at all, and
 * `isOpen` says that the change may have been made although nothing usable came back: `found` is then
 * the cart as it was read afterwards. `isMissing` says that there is no such thing, mostly the cart.
 */
export type CartReply =
  | { cart: CartInfo }
  | {
      cart: null;
      refusal: ErrorBody | null;
      isOpen: boolean;
      isMissing?: boolean;
      found?: CartInfo;
    };

export interface NewLine {
  itemId: Id;
  options?: readonly SelectedCustomization[];
  /** The offer under which the dish is a gift. Null and missing are told apart on the wire. */
  offerId?: Id | null;
  autoAdded?: boolean;
}

const fromRead = ({ status, data, message }: ReadResult<CartInfo>): CartReply => {
  if (status) return { cart: data };
  const refusal = message.status === undefined ? null : (message.data ?? {});
  const isMissing = message.status === 404;
  return { cart: null, refusal, isOpen: !isRefused(message), isMissing };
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
  return reply.status
    ? { cart: reply.data }
    : { cart: null, refusal: reply.data ?? null, isOpen: !reply.isRefused };
}
