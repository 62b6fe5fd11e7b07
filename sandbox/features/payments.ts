/*
 * Takes a cart from its bill to a placed order. One route lists the saved methods, one opens a
 * payment for the cart, and verify tells how that payment went. Before opening, the cart is
 * checked against the total that the person last saw, which is kept on the cart as `shownTotal`; a
 * refusal there also changes what the next try is compared with. Verify finds the payment by its
 * id and its owner, and for cash it places the order itself.
 */
import type { PaymentGatewayKey, VerifyPaymentResult } from '@/core/store/paymentTypes';
import type { PaymentOrder as PaymentOrderReply } from '@/payment/paymentTypes';

import { isGooglePay } from '../data/paymentMethods';
import { findRestaurant } from '../data/restaurants';
import { notFound, Refusal } from '../http/refusal';
import { signedIn } from '../http/session';
import type { OpenCart } from '../records/carts';
import type { PaymentOrder } from '../records/orders';
import type { Person, SavedMethod } from '../records/people';
import { counterOf, settleCart } from '../rules/cart/cartInfo';
import { takeOutMissing } from '../rules/cart/cartLines';
import { openCart, type Named } from '../rules/cart/cartOwner';
import {
  isForged,
  isTaken,
  openPayment,
  placeOrder,
  stateOf,
  type Claim,
} from '../rules/orders/payments';
import { TOKENS_PER_RUPEE } from '../rules/people/tokens';
import type { Feature } from '../sandbox';
import type { Sent } from '../sent';
import type { World } from '../world';

const GATEWAY_KEY = 'rzp_test_sandbox';

/** The rider takes the cash, and carries no more change than that. */
const MOST_CASH = 2000;

/**
 * Two decimals and no grouping: 2000 reads ₹2000.00.
 */
const rupees = (amount: number): string => `₹${amount.toFixed(2)}`;

/** Refuses a cart that is not what the person agreed to. The next try agrees to what this one says. */
function checkTotal(cart: OpenCart, world: World, person: Person): void {
  // Dishes that ran out must leave before the bill is settled, so that the total covers only what
  // can still be had.
  const gone = takeOutMissing(cart, counterOf(cart, world));
  const { bill, lines } = settleCart(cart, world, person);
  // An empty cart is told apart from one that has just lost its last dish, which gets the names of
  // what ran out.
  if (lines.length === 0 && gone.length === 0) throw new Refusal(422, 'Your cart is empty.');
  const shown = cart.shownTotal;
  // Stored before any of the refusals below. With 450 shown and a bill of 480, the first try is
  // refused and leaves 480 behind; a second try with an unchanged bill then passes.
  cart.shownTotal = bill.total;
  if (gone.length > 0) {
    const names = gone.join(', ');
    if (lines.length === 0) throw new Refusal(422, `Nothing is left to order: ${names} ran out.`);
    throw new Refusal(422, `${names} ran out. Your new total is ${rupees(bill.total)}.`, {
      error_code: 21,
      cart_info: { gross_amount: bill.total },
    });
  }
  // Reached only if nothing ran out: missing dishes have their own error_code, even when the total
  // has changed as well.
  if (bill.total !== shown) {
    throw new Refusal(422, `Your total has changed to ${rupees(bill.total)}.`, {
      error_code: 20,
      cart_info: { gross_amount: bill.total },
    });
  }
}

/**
 * A method without a card counts as UPI. The absent one of the two goes out as null, not left out.
 */
function toToken({ id, lastUsed, upi, card }: SavedMethod) {
  const method = card ? 'card' : 'upi';
  return {
    id,
    method,
    last_used: new Date(lastUsed).toISOString(),
    upi: upi ?? null,
    card: card ?? null,
  };
}

export const payments: Feature = async (app, { sandbox }) => {
  app.post<{ Body: Named }>(
    '/v2/payments/generate_key',
    async (request): Promise<Sent<PaymentGatewayKey>> => {
      const person = signedIn(request);
      const { world } = sandbox;
      const cart = openCart(world, person, request.body);
      const { bill } = settleCart(cart, world, person);
      // The pair comes in the order of the flags: methods with a card first, then the rest.
      const [cards, upiIds] = [true, false].map((isCard) =>
        person.savedMethods.filter(({ card }) => Boolean(card) === isCard),
      ) as [SavedMethod[], SavedMethod[]];
      // Cash is on offer under the same bound that opening a payment enforces, so 2000 is allowed
      // and 2000.01 isn't.
      return {
        key: GATEWAY_KEY,
        customer_id: `cust_${person.id}`,
        offline_payment_available: cart.orderType === 'delivery' && bill.total <= MOST_CASH,
        tokens: {
          saved_cards: cards.map(toToken),
          saved_gpay_vpa: upiIds.filter(({ upi = '' }) => isGooglePay(upi)).map(toToken),
          saved_vpa: upiIds.filter(({ upi = '' }) => !isGooglePay(upi)).map(toToken),
        },
      };
    },
  );

  app.post('/v2/payments/downtime', async () => ({ items: sandbox.world.bank.downtime }));

  app.post<{ Body: Named & { payment_gateway?: string } }>(
    '/v2/payments',
    async (request): Promise<Sent<PaymentOrderReply>> => {
      const person = signedIn(request);
      const { world } = sandbox;
      // Asked before the cart is opened or checked, so a refusal here leaves `shownTotal` alone.
      if (isTaken(world, Number(request.body.cart_id))) {
        throw new Refusal(409, 'This cart has been paid, or your bank is still at it.');
      }
      const cart = openCart(world, person, request.body);
      checkTotal(cart, world, person);
      // `checkTotal` hands nothing back, so the cart is settled once more for the obstacle and the
      // place.
      const { obstacle, place } = settleCart(cart, world, person);
      if (obstacle) throw new Refusal(422, obstacle);
      // Only a delivery needs an address; other order types go through without a place.
      if (cart.orderType === 'delivery' && !place) {
        throw new Refusal(422, 'Please choose the address that we shall deliver to.');
      }
      const isCash = request.body.payment_gateway === 'offline';
      // `shownTotal` equals the bill here, since `checkTotal` would have thrown otherwise.
      if (isCash && cart.shownTotal > MOST_CASH) {
        throw new Refusal(422, `We take cash for orders up to ${rupees(MOST_CASH)}.`);
      }
      const { id, draft } = openPayment(world, person, cart, isCash);
      // Rounding keeps the paise whole: 19.99 * 100 is 1998.9999999999998 in floating point, and
      // 1999 is sent.
      return {
        order_id: id,
        description: `Your order from ${findRestaurant(draft.restaurantId)!.name}`,
        key: GATEWAY_KEY,
        // Of a hundred paise to the rupee, as the gateway counts.
        amount: Math.round(draft.bill.total * 100),
        prefill: { email: person.email, contact: `+91${person.mobile}` },
        callback_url: isCash ? `/v2/payments/${id}/placed` : null,
      };
    },
  );

  const find = (person: Person, { razorpay_order_id, payment_order_id }: Asked): PaymentOrder => {
    // The id of a cash payment goes first if both are given. An unknown id leaves `payment`
    // undefined, whose owner matches nobody, so it is refused like somebody else's payment.
    const payment = sandbox.world.payments.get(String(payment_order_id ?? razorpay_order_id));
    if (payment?.draft.personId !== person.id) throw notFound('This payment');
    return payment;
  };

  app.post<{ Body: Asked }>(
    '/v2/payments/verify',
    async (request): Promise<Sent<VerifyPaymentResult>> => {
      const payment = find(signedIn(request), request.body);
      // Checked before anything is placed, so a claim that doesn't fit leaves no order behind.
      if (isForged(payment, request.body)) {
        throw new Refusal(400, 'The signature does not fit this payment.');
      }
      // Nobody else is asked about cash: with this question the order stands.
      if (payment.isCash) placeOrder(sandbox.world, payment);
      // Read after the cash order is placed, so that the state can take it into account.
      const state = stateOf(sandbox.world, payment);
      if (state.is === 'refused') throw new Refusal(422, state.reason);
      // There is an order only in the state `paid`. While the payment is pending the order's
      // fields are null, and `time_left` is filled instead.
      const order = state.is === 'paid' ? state.order : null;
      // `bill.tokens` is an amount in rupees, and the constant turns it into a number of tokens: 5
      // rupees at ten tokens each would be 50.
      return {
        payment_pending: state.is === 'pending',
        time_left: state.is === 'pending' ? state.secondsLeft : null,
        order_id: order?.id ?? null,
        redemption_amount: order?.bill.tokens ?? null,
        tokens: order ? order.bill.tokens * TOKENS_PER_RUPEE : null,
        cart_value: order?.bill.subTotal ?? null,
        total_discount: order?.bill.discount ?? null,
        gross_amount: order?.bill.total ?? null,
      };
    },
  );
};

interface Asked extends Claim {
  razorpay_order_id?: string;
  /** Of cash on delivery. */
  payment_order_id?: string;
}
