import { asSent, flag, id, listOf, needed, record, type Read } from '@/core/net/records';
import { keyValueStore } from '@/platform/keyValueStore';

import type { PaidCart } from './api';
import type { VerifyPaymentPayload } from './paymentTypes';

/**
 * Payments whose end nobody knows, from the moment when money can be on its way until the backend
 * has said yes or no. Whoever closes the app in between is asked about them before paying again. The
 * last one that was paid at a restaurant stays, for other tabs of the browser that still show its cart.
 */
const KEY = 'unanswered_payments';

const readPayments = listOf(
  record({ merchant_id: needed(id), cart_id: needed(id), payload: needed(asSent), is_paid: flag }),
);
type Payments = Read<typeof readPayments>;

async function storedPayments(): Promise<Payments> {
  try {
    return readPayments(JSON.parse((await keyValueStore.get(KEY)) ?? '[]')) ?? [];
  } catch {
    return [];
  }
}

const store = (payments: Payments): Promise<void> =>
  keyValueStore.set(KEY, JSON.stringify(payments)).catch(() => undefined);

const isOf =
  ({ merchantId, cartId }: PaidCart) =>
  (payment: Payments[number]): boolean =>
    String(payment.merchant_id) === String(merchantId) &&
    String(payment.cart_id) === String(cartId);

/** `payload` asks the backend about it, and holds nothing about a card. */
export async function rememberPayment(
  cart: PaidCart,
  payload: VerifyPaymentPayload,
): Promise<void> {
  const { merchantId, cartId } = cart;
  if (cartId === null) return;
  const others = (await storedPayments()).filter(
    (payment) =>
      !isOf(cart)(payment) &&
      !(payment.is_paid && String(payment.merchant_id) === String(merchantId)),
  );
  await store([...others, { merchant_id: merchantId, cart_id: cartId, payload }]);
}

export const forgetPayment = async (cart: PaidCart): Promise<void> =>
  store((await storedPayments()).filter((payment) => !isOf(cart)(payment)));

export const keepPaidPayment = async (cart: PaidCart): Promise<void> =>
  store(
    (await storedPayments()).map((payment) =>
      isOf(cart)(payment) ? { ...payment, is_paid: true } : payment,
    ),
  );

async function find(cart: PaidCart, isPaid: boolean): Promise<VerifyPaymentPayload | null> {
  const payment = (await storedPayments()).find(isOf(cart));
  if (!payment || Boolean(payment.is_paid) !== isPaid) return null;
  return payment.payload as VerifyPaymentPayload;
}

export const unansweredPayment = (cart: PaidCart) => find(cart, false);
export const paidPayment = (cart: PaidCart) => find(cart, true);
