import {
  anyRecord,
  asSent,
  flag,
  id,
  listOf,
  needed,
  number,
  or,
  record,
  text,
  type Read,
} from '@/core/net/records';
import { sameId } from '@/core/sameId';
import { storedList } from '@/core/session/storedList';
import type { PurchaseEventData } from '@/core/store/paymentTypes';
import type { Id, MerchantDetail } from '@/core/store/types';

import type { PaidCart } from './api';
import type { VerifyPaymentPayload } from './paymentTypes';

/** What is reported of an order once it is paid. Its cart is gone by then. */
export interface Purchase {
  restaurant: Pick<Partial<MerchantDetail>, 'id' | 'name'>;
  /** Missing for an app that was paid with directly. */
  method?: string;
  /** What analytics learns of the purchase. */
  normalObject?: PurchaseEventData;
  /** The same with the dishes, for the engagement service. */
  ctObject?: PurchaseEventData;
}

/** What a press on a button that pays has set going, and how far it got. Holds nothing about a card. */
export type KeptPayment = Read<typeof readPayment>;
const readPayment = record({
  merchant_id: needed(id),
  cart_id: needed(id),
  /** What the backend is asked with. */
  payload: needed(anyRecord),
  /** The checkout itself has said that it failed or was cancelled. */
  has_failed: flag,
  /** Epoch milliseconds. */
  pressed_at: or(number, 0),
  /** What the page showed at the press. */
  dishes: or(text, ''),
  terms: or(text, ''),
  /** The orders that there were before. Missing when nobody could say. */
  orders_before: listOf(id),
  /** The person was told that nobody can say whether it became an order: the next press is their answer. */
  is_told: flag,
  purchase: asSent,
});

/**
 * Payments whose end nobody knows, from before the first request that money or an order can come of, until
 * somebody has said yes or no. A cart has one at the gateway and one in cash at most.
 */
const payments = storedList('unanswered_payments', listOf(readPayment));

export const isCash = (payload: VerifyPaymentPayload): boolean =>
  payload.payment_gateway === 'offline';

const isOf =
  ({ merchantId, cartId }: PaidCart) =>
  (payment: KeptPayment): boolean =>
    sameId(payment.merchant_id, merchantId) && sameId(payment.cart_id, cartId);

const isSame =
  (one: KeptPayment) =>
  (other: KeptPayment): boolean =>
    isOf({ merchantId: one.merchant_id, cartId: one.cart_id })(other) &&
    isCash(one.payload) === isCash(other.payload);

/** In place of what was known of it. */
export const keepPayment = (payment: KeptPayment): Promise<void> =>
  payments.change((known) => [...known.filter((one) => !isSame(payment)(one)), payment]);

/** One that has come to nothing. The `earlier` one that it stood in place of may still become an order. */
export const forgetPayment = (payment: KeptPayment, earlier?: KeptPayment): Promise<void> =>
  payments.change((known) => [
    ...known.filter((one) => !isSame(payment)(one)),
    ...(earlier ? [earlier] : []),
  ]);

export async function keptPayments(
  cart: PaidCart,
): Promise<{ online?: KeptPayment; cash?: KeptPayment }> {
  const known = (await payments.read()).filter(isOf(cart));
  return {
    online: known.findLast(({ payload }) => !isCash(payload)),
    cash: known.findLast(({ payload }) => isCash(payload)),
  };
}

/**
 * Ends all that is kept of a cart which has become an order; no other cart can be that order. Resolves to what
 * is to be reported of it: for the first who asks, in whichever tab, and for nobody else.
 */
export async function takePurchase(
  cart: PaidCart,
  payload: VerifyPaymentPayload,
  orderId: Id | undefined,
): Promise<Purchase | null> {
  let taken: Purchase | null = null;
  await payments.change((known) => {
    const paid = known.find((one) => isOf(cart)(one) && isCash(one.payload) === isCash(payload));
    taken = (paid?.purchase as Purchase | undefined) ?? null;
    return known.flatMap((one) => {
      if (isOf(cart)(one)) return [];
      const before = one.orders_before;
      const isKnown = before !== undefined && orderId !== undefined;
      return isKnown ? [{ ...one, orders_before: [...before, orderId] }] : [one];
    });
  });
  return taken;
}
