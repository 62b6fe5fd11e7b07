import type { PaidCart } from './api';
import type { PaymentOrder } from './paymentTypes';

/** The total that somebody was told last in place of the one on their page. */
let told: { cartId: PaidCart['cartId']; total: number } | undefined;

interface Shown extends Pick<PaidCart, 'cartId'> {
  /** What the cart page showed. */
  amount: number | undefined;
  isCash: boolean;
}

/**
 * What an order comes to when the person hasn't been told so: another tab or phone has changed the cart
 * since their page showed it. The gateway counts in paise; for cash nobody says, and it is in whole
 * rupees. Who goes on after they were told has agreed.
 */
export function newTotal(
  { cartId, amount: shown, isCash }: Shown,
  order: Pick<PaymentOrder, 'amount'>,
): number | undefined {
  const amount = Number(order.amount ?? NaN);
  if (shown === undefined || Number.isNaN(amount)) return undefined;
  const total = isCash && amount < shown * 10 ? amount : amount / 100;
  const isTold = told?.cartId === cartId && told.total === total;
  if (Math.abs(total - shown) < 1 || isTold) return undefined;
  told = { cartId, total };
  return total;
}
