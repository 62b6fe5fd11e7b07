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
  /** What the engagement service learns of it: the dishes, too. */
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
  /** It has come to nothing, as far as anybody knows. The bank may say otherwise within a day. */
  is_over: flag,
  /** Epoch milliseconds: when the first request left that money or an order could come of. */
  begun_at: or(number, 0),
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
 * Payments, from before the first request that money or an order can come of, until their end is known: a yes,
 * or a no long after the press. Each request for money is one; in cash a cart has one at most.
 */
const payments = storedList('unanswered_payments', listOf(readPayment));

export const isCash = (payload: VerifyPaymentPayload): boolean =>
  payload.payment_gateway === 'offline';

export type Named = Pick<KeptPayment, 'merchant_id' | 'cart_id' | 'payload'>;

/** Tells a payment from all others. */
export const nameOf = ({ merchant_id: merchant, cart_id: cart, payload }: Named): string =>
  [merchant, cart, isCash(payload) ? 'cash' : payload.razorpay_order_id].join('/');

const isSame =
  (one: Named) =>
  (other: Named): boolean =>
    nameOf(one) === nameOf(other);

const isOf =
  ({ merchantId, cartId }: Partial<PaidCart>) =>
  (payment: KeptPayment): boolean =>
    (merchantId === undefined || sameId(payment.merchant_id, merchantId)) &&
    (cartId === undefined || sameId(payment.cart_id, cartId));

/** In place of what was known of it. */
export const keepPayment = (payment: KeptPayment): Promise<void> =>
  payments.change((known) => [...known.filter((one) => !isSame(payment)(one)), payment]);

/** Adds to what is known of one, unless it has ended meanwhile. */
export const notePayment = (payment: KeptPayment, news: Partial<KeptPayment>): Promise<void> =>
  payments.change((known) =>
    known.map((one) => (isSame(payment)(one) ? { ...one, ...news } : one)),
  );

/** One that has come to nothing. The `earlier` one that it stood in place of may still become an order. */
export const forgetPayment = (payment: KeptPayment, earlier?: KeptPayment): Promise<void> =>
  payments.change((known) => [
    ...known.filter((one) => !isSame(payment)(one)),
    ...(earlier ? [earlier] : []),
  ]);

/** What is kept of the payments of a cart, of a restaurant, or of all. */
export const keptPayments = async (of: Partial<PaidCart> = {}): Promise<KeptPayment[]> =>
  (await payments.read()).filter(isOf(of));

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
    const own = known.filter(isOf(cart));
    const paid = own.find((one) => isSame({ ...one, payload })(one)) ?? own.at(-1);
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
