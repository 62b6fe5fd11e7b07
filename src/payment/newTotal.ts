import { store } from '@/core/store/store';

import type { PaidCart } from './api';
import type { PaymentOrder } from './paymentTypes';
import type { PaymentWorld } from './settlePayment';

interface Shown extends PaidCart {
  /** What the page showed. */
  amount: number | undefined;
  isCash: boolean;
}

/** The total that somebody was told last, until their page has shown another than it did then. */
let told: { cartId: PaidCart['cartId']; total: number } | undefined;
let stopWatching = () => {};

function remember(cartId: PaidCart['cartId'], total: number): void {
  const onPage = () => store.getState().cartReducer.cart.gross_amount;
  const before = onPage();
  stopWatching();
  told = { cartId, total };
  stopWatching = store.subscribe(() => {
    if (onPage() === before) return;
    told = undefined;
    stopWatching();
  });
}

const isNear = (a: number, b: number): boolean => Math.abs(a - b) < 1;

/**
 * What an order comes to when the page has shown otherwise: another tab or phone has changed the cart since.
 * The gateway counts in paise. For cash nobody says whether it is paise or rupees: what fits the page in
 * neither is another total, which the cart itself has to name. Who goes on after they were told has agreed.
 */
export async function newTotal(
  world: Pick<PaymentWorld, 'fetchTotal'>,
  { amount: shown, isCash, ...cart }: Shown,
  order: Pick<PaymentOrder, 'amount'>,
): Promise<number | 'agreed' | 'unknown'> {
  if (shown === undefined) return 'unknown';
  const amount = Number(order.amount ?? NaN);
  const isNamed = !Number.isNaN(amount) && !isCash;
  if (isCash && [amount, amount / 100].some((one) => isNear(one, shown))) return 'agreed';
  const total = isNamed ? amount / 100 : await world.fetchTotal(cart);
  if (total === undefined) return 'unknown';
  if (isNear(total, shown) || (told?.cartId === cart.cartId && told.total === total)) {
    return 'agreed';
  }
  remember(cart.cartId, total);
  return total;
}
