import type { ErrorBody } from '@/core/net/results';
import type { SelectedPaymentMethod, VerifyPaymentResult } from '@/core/store/paymentTypes';
import type { CheckoutOptions } from '@/platform/paymentGateway/types';

import type { Answer, NoAnswer, PlacedOrder } from './api';
import { beginPress } from './beginPress';
import type { PaymentOutcome } from './paymentOutcome';
import type { PaymentOrder, VerifyPaymentPayload } from './paymentTypes';
import type { Payment } from './pressedPayment';
import type { PaymentWorld } from './settlePayment';

export const order: PaymentOrder = {
  order_id: 'order_1',
  key: 'rzp_1',
  amount: 45000,
  prefill: { email: 'asha@example.com', contact: '9123456780' },
};
export const proof = {
  razorpay_payment_id: 'pay_1',
  razorpay_order_id: 'order_1',
  razorpay_signature: 's',
};

const card: SelectedPaymentMethod = {
  method: 'card',
  'card[number]': '4111111111111111',
  'card[cvv]': '123',
  save: 1,
  cardIssuer: 'visa',
};

/** A press on a button that pays for a dosa. */
export const payment = (change: Partial<Payment> = {}): Payment => ({
  merchantId: 5,
  cartId: 70,
  press: beginPress(Date),
  amount: 450,
  order: { dishes: '1 Dosa', terms: 'a dosa for home' },
  customerId: 'cust_1',
  payWith: { method: card },
  isQuick: false,
  purchase: { restaurant: {} },
  ...change,
});

/** How the list of orders has it. */
export const dosaOrder: PlacedOrder = {
  ...{ id: 900, merchant_id: 5 },
  item_details: [{ item_name: 'Dosa', quantity: 1 }],
};
/** "paid", "failed", or what is known in place of that. */
export const endOf = (outcome: PaymentOutcome | null) =>
  outcome?.kind === 'failed' ? (outcome.error.state ?? 'failed') : outcome?.kind;

/** What the backend says in place of an answer: a no, trouble on its side, or nothing at all. */
export const no = (words: ErrorBody = {}): NoAnswer => ({ data: null, words, isRefused: true });
export const trouble = (error_message?: string): NoAnswer => ({
  ...no({ ...(error_message !== undefined && { error_message }) }),
  isRefused: false,
});
export const silence: NoAnswer = { data: null, words: null, isRefused: false };

export interface Bank {
  /** To the questions whether it is paid; the last one is the answer to all that follow. */
  answers: readonly Answer<VerifyPaymentResult>[];
  ordered?: Answer<PaymentOrder>;
  checkout?: (options: CheckoutOptions) => Promise<object>;
  isOnline?: boolean;
  /** The list of orders at each look; the last one stays. Null when nobody can say. */
  orders?: readonly (PlacedOrder[] | null)[];
  /** What the cart comes to when it is read. */
  total?: number;
  /** So long the phone sleeps in the first pause. */
  sleepMs?: number;
  /** How much later than now it is. */
  laterMs?: number;
}

/** For tests: a bank whose answers are given beforehand. Time passes at once, and is written down. */
export function openBank({
  answers,
  ordered = { data: order },
  checkout = async () => proof,
  isOnline = true,
  orders = [[]],
  total,
  sleepMs = 0,
  laterMs = 0,
}: Bank) {
  const log: (string | number)[] = [];
  const asked: VerifyPaymentPayload[] = [];
  const next = <Item>(items: readonly Item[], step: string) => {
    const before = log.filter((one) => one === step).length;
    log.push(step);
    return items[Math.min(before, items.length - 1)]!;
  };
  let now = Date.now() + laterMs;
  let sleep = sleepMs;
  const world: PaymentWorld = {
    now: () => now,
    wait: async (ms) => {
      log.push(ms);
      now += ms + sleep;
      sleep = 0;
      // What takes no time comes first.
      await new Promise((resolve) => setTimeout(resolve));
    },
    isOnline: () => isOnline,
    createPaymentOrder: async (_, { isCash = false } = {}) => {
      log.push(isCash ? 'cash-order' : 'order');
      return ordered;
    },
    verifyPayment: async (_, payload) => {
      asked.push(payload);
      return next(answers, 'verify');
    },
    fetchOrders: async () => next(orders, 'look'),
    fetchTotal: async () => total,
    gateway: {
      start: (keyId) => void log.push(`start ${keyId}`),
      openCheckout: async (options, isWanted) => {
        if (!isWanted()) return null;
        log.push('checkout');
        return (await checkout(options)) as VerifyPaymentPayload;
      },
    },
  };
  return { world, log, asked };
}
