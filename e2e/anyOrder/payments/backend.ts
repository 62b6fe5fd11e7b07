import type { Answer, SentRequest } from '@/core/net/testBackend';

/** For tests: a backend and a bank in memory that are as strict with money as one can be. */

export const RESTAURANT = 5;
const PRICES = { Dosa: 100, Kulfi: 50 };
export type Dish = keyof typeof PRICES;
type Dishes = Partial<Record<Dish, number>>;

/** What nobody knows of the real ones. */
export interface Rules {
  /** Takes no money for a cart that is paid, or whose payment is open. */
  guards: boolean;
  /** Hears of the money from the bank. Otherwise only an app that asks tells it. */
  hearsFromBank: boolean;
  /** An order in cash stands with the first request, not only with the question for it. */
  isQuickWithCash: boolean;
}

/** What comes of a payment at the bank. "never": it says neither yes nor no for a day. */
export type BankEnd = 'paid' | 'declined' | 'never' | { paidAfter: number };

/** The press that sent a request, and when. */
export interface Sender {
  press: number;
  at: number;
  /** The app had heard before which orders there are: later it can tell a new one from those. */
  knowsOrders: boolean;
}

export interface Payment {
  id: string;
  cartId: number;
  isCash: boolean;
  dishes: Dishes;
  total: number;
  sender: Sender;
  decidedAt?: number;
  end?: BankEnd;
}
export interface Order {
  id: number;
  payment: Payment;
  at: number;
  /** Of the request that placed it. */
  sender: Sender;
}

const DAY = 24 * 3_600_000;
const BANK_WAITS_MS = 60_000;
const yes = (body: object): Answer => ({ status: 200, body });
const no = (message: string, status = 422): Answer => ({
  status,
  body: { message, error_message: message },
});
const totalOf = (dishes: Dishes): number =>
  Object.entries(dishes).reduce((sum, [dish, count]) => sum + PRICES[dish as Dish] * count, 0);

export function openBackend(rules: Rules) {
  const carts = new Map<number, Dishes>();
  const payments = new Map<string, Payment>();
  const orders: Order[] = [];
  let lastCart = 70;

  const isPaid = ({ end, decidedAt = 0 }: Payment): boolean =>
    end === 'paid' || (typeof end === 'object' && Date.now() - decidedAt >= end.paidAfter);
  const isPending = (payment: Payment): boolean =>
    !isPaid(payment) &&
    (typeof payment.end === 'object' ||
      (payment.end === 'never' && Date.now() - payment.decidedAt! < DAY));

  function place(payment: Payment, sender: Sender): Order {
    const known = orders.find((one) =>
      rules.guards ? one.payment.cartId === payment.cartId : one.payment === payment,
    );
    if (known) return known;
    const order = { id: 900 + orders.length, payment, at: Date.now(), sender };
    orders.push(order);
    carts.delete(payment.cartId);
    return order;
  }

  function beginPayment(
    { cartId, dishes, isCash }: Pick<Payment, 'cartId' | 'isCash'> & { dishes?: Dishes },
    sender: Sender,
  ): Answer {
    if (!dishes || !carts.has(cartId)) return no('This cart was not found.');
    const others = [...payments.values()].filter((one) => one.cartId === cartId);
    if (rules.guards && others.some((one) => isPending(one) || isPaid(one))) {
      return no('This cart has been paid, or your bank is still at it.');
    }
    const [id, total] = [`order_${payments.size + 1}`, totalOf(dishes)];
    const payment = { id, cartId, isCash, dishes, total, sender };
    payments.set(id, payment);
    if (isCash && rules.isQuickWithCash) place(payment, sender);
    const order = { order_id: id, key: 'rzp', amount: total * 100 };
    return yes(isCash ? { ...order, callback_url: `/placed/${id}` } : order);
  }

  function verify(id: string, sender: Sender): Answer {
    const payment = payments.get(id);
    if (!payment) return no('This payment was not found.');
    if (payment.isCash || isPaid(payment)) return yes({ order_id: place(payment, sender).id });
    if (isPending(payment)) {
      const left = payment.decidedAt! + BANK_WAITS_MS - Date.now();
      return yes({ payment_pending: true, time_left: Math.max(0, Math.ceil(left / 1000)) });
    }
    return no(payment.end ? 'Your bank declined it.' : 'The payment was not completed.');
  }

  /** The bank tells the backend by itself. */
  function hear(): void {
    if (!rules.hearsFromBank) return;
    for (const payment of payments.values()) {
      if (!payment.isCash && isPaid(payment)) place(payment, payment.sender);
    }
  }

  function cartInfo(cartId: number) {
    const dishes = carts.get(cartId);
    if (!dishes) return null;
    const lines = Object.entries(dishes);
    return {
      ...{ cart_id: cartId, merchant_id: RESTAURANT },
      ...{ order_type: 'take_away' as const, ordering_type: 'take_away' as const },
      item_count: lines.reduce((sum, [, count]) => sum + count, 0),
      ...{ sub_total: totalOf(dishes), gross_amount: totalOf(dishes) },
      cart_items: lines.map(([name, quantity]) => {
        const id = Object.keys(PRICES).indexOf(name);
        return { id, item_id: id, name, quantity, subtotal: 0 };
      }),
    };
  }

  return {
    carts,
    payments,
    orders,
    isPaid,
    hear,

    begin(dish: Dish): number {
      lastCart += 1;
      carts.set(lastCart, { [dish]: 1 });
      return lastCart;
    },
    add(cartId: number, dish: Dish): void {
      const dishes = carts.get(cartId);
      if (dishes) carts.set(cartId, { ...dishes, [dish]: (dishes[dish] ?? 0) + 1 });
    },
    cart: cartInfo,

    /** What is ordered is what was in the cart when the request left: no app could help it otherwise. */
    receive({ path, body }: Pick<SentRequest, 'path' | 'body'>, sender: Sender): () => Answer {
      const sent = (body ?? {}) as Record<string, unknown>;
      const cartId = Number(sent.cart_id);
      const isCash = sent.payment_gateway === 'offline';
      const wanted = { cartId, isCash, dishes: carts.get(cartId) };
      return () => {
        hear();
        switch (path) {
          case 'v1/carts/info': {
            const cart = cartInfo(cartId);
            return cart ? yes(cart) : no('This cart was not found.', 404);
          }
          case 'v2/payments':
            return beginPayment(wanted, sender);
          case 'v2/payments/verify':
            return verify(String(sent.payment_order_id ?? sent.razorpay_order_id), sender);
          case 'v2/payments/generate_key':
            return yes({ key: 'rzp', customer_id: 'cust' });
          case 'v1/orders': {
            const list = orders.map(({ id, payment: { dishes } }) => ({
              ...{ id, merchant_id: RESTAURANT },
              item_details: Object.entries(dishes).map(([item_name, quantity]) => ({
                ...{ item_name, quantity },
              })),
            }));
            return yes({ orders: list.reverse() });
          }
          default:
            return { status: 503 };
        }
      };
    },

    /** What the bank makes of a payment once the person has said yes or no there. */
    decide(id: string, end: BankEnd): void {
      const payment = payments.get(id)!;
      if (payment.end === undefined) Object.assign(payment, { end, decidedAt: Date.now() });
    },
  };
}

export type Backend = ReturnType<typeof openBackend>;
