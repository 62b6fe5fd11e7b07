import { asSent, flag, id, listOf, needed, record, type Read } from '@/core/net/records';
import { sameId } from '@/core/sameId';
import { storedList } from '@/core/session/storedList';
import type { PurchaseEventData } from '@/core/store/paymentTypes';
import type { MerchantDetail } from '@/core/store/types';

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

const readPayments = listOf(
  record({
    merchant_id: needed(id),
    cart_id: needed(id),
    payload: needed(asSent),
    is_paid: flag,
    /** Missing once it is reported. */
    purchase: asSent,
  }),
);
type Payments = Read<typeof readPayments>;

/**
 * Payments whose end nobody knows, from the moment when money can be on its way until the backend
 * has said yes or no. Whoever closes the app in between is asked about them before paying again. The
 * last one that was paid at a restaurant stays, for other tabs of the browser that still show its cart.
 */
const payments = storedList('unanswered_payments', readPayments);

const isOf =
  ({ merchantId, cartId }: PaidCart) =>
  (payment: Payments[number]): boolean =>
    sameId(payment.merchant_id, merchantId) && sameId(payment.cart_id, cartId);

/** `payload` asks the backend about it. Neither it nor the purchase holds anything about a card. */
export async function rememberPayment(
  cart: PaidCart,
  payload: VerifyPaymentPayload,
  purchase: Purchase,
): Promise<void> {
  const { merchantId, cartId } = cart;
  if (cartId === null) return;
  await payments.change((known) => [
    ...known.filter(
      (payment) =>
        !isOf(cart)(payment) && !(payment.is_paid && sameId(payment.merchant_id, merchantId)),
    ),
    { merchant_id: merchantId, cart_id: cartId, payload, purchase },
  ]);
}

export const forgetPayment = (cart: PaidCart): Promise<void> =>
  payments.change((known) => known.filter((payment) => !isOf(cart)(payment)));

export const keepPaidPayment = (cart: PaidCart): Promise<void> =>
  payments.change((known) =>
    known.map((payment) => (isOf(cart)(payment) ? { ...payment, is_paid: true } : payment)),
  );

/** What is to be reported of a paid order: for the first who asks, in whichever tab, and for nobody else. */
export async function takePurchase(cart: PaidCart): Promise<Purchase | null> {
  let taken: Purchase | null = null;
  await payments.change((known) =>
    known.map((payment) => {
      if (!isOf(cart)(payment)) return payment;
      const { purchase, ...others } = payment;
      taken = (purchase as Purchase | undefined) ?? null;
      return others;
    }),
  );
  return taken;
}

async function find(cart: PaidCart, isPaid: boolean): Promise<VerifyPaymentPayload | null> {
  const payment = (await payments.read()).find(isOf(cart));
  if (!payment || Boolean(payment.is_paid) !== isPaid) return null;
  return payment.payload as VerifyPaymentPayload;
}

export const unansweredPayment = (cart: PaidCart) => find(cart, false);
export const paidPayment = (cart: PaidCart) => find(cart, true);
