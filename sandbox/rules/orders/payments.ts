import { randomBytes } from 'node:crypto';

import type { OpenCart } from '../../records/carts';
import type { Attempt, PaymentOrder, PlacedOrder } from '../../records/orders';
import type { Person, SavedMethod } from '../../records/people';
import type { World } from '../../world';
import { spendCoupon } from '../people/referrals';
import { redeem } from '../people/tokens';
import { thankRecommender } from '../social/recommenders';
import { nextCourse } from './orderCourse';
import { orderOf } from './orders';

const SECOND = 1000;
const LATE_AFTER = 12 * SECOND;
/** So long the backend waits for a bank. */
const PATIENCE = 60 * SECOND;
/** And so long it takes until it is certain that nothing will come. */
const CERTAINTY = 2 * PATIENCE;

export const newId = (kind: 'order' | 'pay' | 'checkout' | 'token'): string =>
  `${kind}_${randomBytes(7).toString('hex')}`;

export function openPayment(
  world: World,
  person: Person,
  cart: OpenCart,
  isCash: boolean,
): PaymentOrder {
  const order: PaymentOrder = {
    id: newId('order'),
    isCash,
    draft: orderOf(cart, world, person),
    attempt: null,
  };
  world.payments.set(order.id, order);
  return order;
}

function keepMethod(person: Person, attempt: Attempt): void {
  if (!attempt.saved) return;
  const { id, upi, card } = attempt.saved;
  const isSame = (one: SavedMethod) =>
    one.id === id ||
    (upi !== undefined && one.upi === upi) ||
    (card !== undefined && one.card?.network === card.network && one.card.last4 === card.last4);
  const known = person.savedMethods.find(isSame);
  if (known) known.lastUsed = attempt.at;
  else person.savedMethods.push({ ...attempt.saved, lastUsed: attempt.at });
}

const placedOf = (world: World, cartId: number): PlacedOrder | undefined =>
  world.orders.find((order) => order.cartId === cartId);

/** The cart becomes an order, and what it used up is gone. A cart does so only once. */
export function placeOrder(world: World, { draft, attempt }: PaymentOrder): PlacedOrder {
  const placed = placedOf(world, draft.cartId);
  if (placed) return placed;
  const order: PlacedOrder = {
    ...draft,
    ...nextCourse(world.dispatch),
    id: world.nextId('order'),
    placedAt: world.clock.now.epoch,
    payment: attempt?.method ?? 'Cash on delivery',
  };
  world.orders.push(order);
  world.carts.delete(order.cartId);
  const person = world.people.find(({ id }) => id === order.personId)!;
  redeem(person, order);
  spendCoupon(person, order);
  if (attempt) keepMethod(person, attempt);
  thankRecommender(world, order);
  return order;
}

export type PaymentState =
  | { is: 'paid'; order: PlacedOrder }
  | { is: 'pending'; secondsLeft: number }
  | { is: 'refused'; reason: string };

/** Where the money is at this moment. Asking again changes nothing. */
export function stateOf(world: World, payment: PaymentOrder): PaymentState {
  const { attempt, draft } = payment;
  const placed = placedOf(world, draft.cartId);
  if (placed) return { is: 'paid', order: placed };
  if (!attempt) return { is: 'refused', reason: 'The payment was not completed.' };
  const age = world.clock.now.epoch - attempt.at;
  if (attempt.end === 'paid' || (attempt.end === 'late' && age >= LATE_AFTER)) {
    return { is: 'paid', order: placeOrder(world, payment) };
  }
  if (attempt.end === 'declined') {
    return { is: 'refused', reason: 'Your bank declined the payment. Please try another way.' };
  }
  if (age < CERTAINTY) {
    return { is: 'pending', secondsLeft: Math.max(0, Math.ceil((PATIENCE - age) / SECOND)) };
  }
  return { is: 'refused', reason: 'Your bank did not answer. Nothing was charged.' };
}

/** What an app says of a payment that it asks about. */
export interface Claim {
  razorpay_payment_id?: string;
  razorpay_signature?: string;
}

/** Whether an app that was given a proof shows another, or none. Who never got it can't show it. */
export const isForged = ({ attempt }: PaymentOrder, claim: Claim): boolean =>
  attempt !== null &&
  attempt.isProofOut &&
  (claim.razorpay_signature !== attempt.signature || claim.razorpay_payment_id !== attempt.id);

/** A cart is paid once: true when it has been, or while one of its payments may still go through. */
export const isTaken = (world: World, cartId: number): boolean =>
  placedOf(world, cartId) !== undefined ||
  [...world.payments.values()].some(
    (payment) => payment.draft.cartId === cartId && stateOf(world, payment).is !== 'refused',
  );
