import { asSent, id, listOf, needed, record, type Read } from '@/core/net/records';
import { keyValueStore } from '@/platform/keyValueStore';

import type { PaidCart } from './api';
import type { VerifyPaymentPayload } from './paymentTypes';

/**
 * Payments whose end nobody knows, from the moment when money can be on its way until the backend
 * has said yes or no. Whoever closes the app in between is asked about them before paying again.
 */
const KEY = 'unanswered_payments';

const readPayments = listOf(
  record({ merchant_id: needed(id), cart_id: needed(id), payload: needed(asSent) }),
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
  const others = (await storedPayments()).filter((payment) => !isOf(cart)(payment));
  await store([...others, { merchant_id: merchantId, cart_id: cartId, payload }]);
}

export const forgetPayment = async (cart: PaidCart): Promise<void> =>
  store((await storedPayments()).filter((payment) => !isOf(cart)(payment)));

export async function unansweredPayment(cart: PaidCart): Promise<VerifyPaymentPayload | null> {
  const payment = (await storedPayments()).find(isOf(cart));
  return (payment?.payload as VerifyPaymentPayload | undefined) ?? null;
}
