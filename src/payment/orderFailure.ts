import { strings } from '@/core/tables/strings';

import type { NoAnswer } from './api';
import { newTotal } from './newTotal';
import { findPaidElsewhere } from './paidElsewhere';
import { failed, notBegun, type PaymentOutcome } from './paymentOutcome';
import { DISH_RAN_OUT, NEW_PRICES, type PaymentOrder } from './paymentTypes';
import type { Payment } from './pressedPayment';
import type { PaymentWorld } from './settlePayment';

const TOTAL_CHANGED = 'Cart total updated';

/** Why the backend made no order. The total of a cart can have changed since it was shown. */
function orderFailure(
  { amount, isQuick, payWith }: Payment,
  answer: NoAnswer,
): PaymentOutcome & { kind: 'failed' } {
  const { words } = answer;
  const code = Number(words?.error_code);
  const namesCode = isQuick || payWith === 'cash';
  const isNewTotal = code === NEW_PRICES || (code === DISH_RAN_OUT && namesCode);
  if (!isNewTotal) return code === DISH_RAN_OUT ? failed(words?.message) : notBegun(answer);
  const error = {
    ...(namesCode && { error_code: code }),
    description: words?.message,
    title: TOTAL_CHANGED,
    old_cart_amount: amount,
    new_cart_amount: words?.cart_info?.gross_amount,
  };
  return { kind: 'failed', error: { error } };
}

/** The backend makes no order, mostly because the total has changed, or because the cart is paid already. */
export async function refusedOrder(
  world: PaymentWorld,
  payment: Payment,
  answer: NoAnswer,
): Promise<PaymentOutcome> {
  const failure = orderFailure(payment, answer);
  if (failure.error.state !== 'refused') return failure;
  return (await findPaidElsewhere(world, payment, payment.order.dishes)) ?? failure;
}

/** Why an order isn't what the person has agreed to; null when it is. */
export async function totalFailure(
  world: PaymentWorld,
  payment: Payment,
  order: PaymentOrder,
): Promise<PaymentOutcome | null> {
  const total = await newTotal(world, { ...payment, isCash: payment.payWith === 'cash' }, order);
  if (total === 'agreed') return null;
  if (total === 'unknown') return failed(strings.lblSomethingWent);
  const amounts = { old_cart_amount: payment.amount, new_cart_amount: total };
  return { kind: 'failed', error: { error: { title: TOTAL_CHANGED, ...amounts } } };
}
