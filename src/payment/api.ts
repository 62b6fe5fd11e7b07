import { apiEndpoints } from '@/core/net/endpoints';
import { requestCall } from '@/core/net/requests';
import { isRefused, type ErrorBody, type ReadResult } from '@/core/net/results';
import {
  readGatewayKey,
  readVerification,
  type PaymentGatewayKey,
  type VerifyPaymentResult,
} from '@/core/store/paymentTypes';
import type { Id } from '@/core/store/types';

import {
  readDowntime,
  readPaymentOrder,
  type DowntimeReply,
  type PaymentOrder,
  type VerifyPaymentPayload,
} from './paymentTypes';

/** An answer, a refusal in the backend's words, or null when no reply came at all. */
export type Answer<Data> = { data: Data } | { data: null; refusal: ErrorBody | null };

const answerOf = <Data>({ status, data, message }: ReadResult<Data>): Answer<Data> =>
  status
    ? { data }
    : { data: null, refusal: message.status === undefined ? null : (message.data ?? {}) };

export interface PaidCart {
  merchantId: Id;
  cartId: Id | null;
}

/** Has the gateway prepare to take the money for a cart. Cash goes without the gateway. */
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

/**
 * Asks whether the money has come. Only a real no is a refusal: a backend in trouble has said nothing
 * about the money, and the cart could be paid for twice.
 */
export async function verifyPayment(
  merchantId: Id,
  payload: VerifyPaymentPayload,
): Promise<Answer<VerifyPaymentResult>> {
  const body = { ...payload, merchant_id: merchantId };
  const result = await requestCall(apiEndpoints.VERIFY_PAYMENT, body, 'v2/', {
    read: readVerification,
  });
  const isOpen =
    !result.status && !isRefused(result.message) && !result.message.data?.error_message;
  return isOpen ? { data: null, refusal: null } : answerOf(result);
}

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
