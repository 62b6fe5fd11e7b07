import { apiEndpoints } from '@/core/net/endpoints';
import { id, listOf, needed, number, or, record, text, type Read } from '@/core/net/records';
import { getRequestCall, requestCall } from '@/core/net/requests';
import { isRefused, type ErrorBody, type ReadResult } from '@/core/net/results';
import { viewer } from '@/core/session/viewer';
import {
  readGatewayKey,
  readVerification,
  type PaymentGatewayKey,
  type VerifyPaymentResult,
} from '@/core/store/paymentTypes';
import { store } from '@/core/store/store';
import type { Id, MerchantId } from '@/core/store/types';

import {
  readDowntime,
  readPaymentOrder,
  type DowntimeReply,
  type PaymentOrder,
  type VerifyPaymentPayload,
} from './paymentTypes';

export type Answer<Data> = { data: Data } | NoAnswer;

export interface NoAnswer {
  data: null;
  /** What the backend says of it, also when it is in trouble; null when no reply came at all. */
  words: ErrorBody | null;
  /** It has said no. Otherwise it may have done all the same what it was asked. */
  isRefused: boolean;
}

const answerOf = <Data>({ status, data, message }: ReadResult<Data>): Answer<Data> =>
  status
    ? { data }
    : {
        data: null,
        words: message.status === undefined ? null : (message.data ?? {}),
        // Whose session has ended is refused everything, which says nothing about their payment.
        isRefused: viewer() !== null && isRefused(message),
      };

export interface PaidCart {
  merchantId: MerchantId;
  cartId: Id | null;
}

/**
 * Has the gateway prepare to take the money for a cart. Cash goes without the gateway: the order may be
 * placed with this request already.
 */
export const createPaymentOrder = async (
  { merchantId, cartId }: PaidCart,
  { isCash = false } = {},
): Promise<Answer<PaymentOrder>> =>
  answerOf(
    await requestCall(
      apiEndpoints.CREATE_PAYMENT_ORDER,
      {
        merchant_id: merchantId,
        cart_id: cartId,
        ...(isCash && { payment_gateway: 'offline' }),
      },
      'v2/',
      { read: readPaymentOrder },
    ),
  );

/** Asks whether the money has come. In cash the order may be placed with this request. */
export const verifyPayment = async (
  merchantId: Id,
  payload: VerifyPaymentPayload,
): Promise<Answer<VerifyPaymentResult>> =>
  answerOf(
    await requestCall(apiEndpoints.VERIFY_PAYMENT, { ...payload, merchant_id: merchantId }, 'v2/', {
      read: readVerification,
    }),
  );

/** An order as the list of all names it. */
export type PlacedOrder = Read<typeof readPlacedOrder>;
const readPlacedOrder = record({
  id: needed(id),
  merchant_id: id,
  item_details: or(listOf(record({ item_name: or(text, ''), quantity: or(number, 1) })), []),
});
const readOrders = record({ orders: needed(listOf(readPlacedOrder)) });

/** The latest orders of the person; null when nobody can say. */
export const fetchOrders = async (): Promise<PlacedOrder[] | null> => {
  const query = { order_status: '', page_no: 1 };
  const { data } = await getRequestCall(apiEndpoints.ORDER_HISTORY, query, 'v1/', {
    read: readOrders,
  });
  return data?.orders ?? null;
};

/** What the cart comes to; undefined when nobody can say. */
export const fetchTotal = async ({ merchantId, cartId }: PaidCart): Promise<number | undefined> => {
  const { orderingType } = store.getState().cartReducer;
  const cart = { merchant_id: merchantId, cart_id: cartId, ordering_type: orderingType };
  const { data } = await requestCall(apiEndpoints.GET_CART_INFO, cart, 'v1/', {
    read: record({ gross_amount: number }),
  });
  return data?.gross_amount;
};

/** What the gateway is started with, and how the person has paid before. */
export const fetchGatewayKey = async ({
  merchantId,
  cartId,
}: PaidCart): Promise<Answer<PaymentGatewayKey>> =>
  answerOf(
    await requestCall(
      apiEndpoints.GENERATE_KEY,
      { merchant_id: merchantId, cart_id: cartId },
      'v2/',
      { read: readGatewayKey },
    ),
  );

/** Null when nobody can tell. */
export const fetchDowntime = async (merchantId: Id): Promise<DowntimeReply | null> =>
  (
    await requestCall(apiEndpoints.DOWNTIME_METHODS, { merchant_id: merchantId }, 'v2/', {
      read: readDowntime,
    })
  ).data;
