/*
 * Takes a filled cart through payment by card, UPI, bank, wallet or cash, up to the placed order,
 * and checks what happens when the bank is slow, prices change or somebody pays twice. openTill
 * prepares a signed-in person with a cart and returns the steps: order opens a payment, checkOut
 * settles it at the bank's page, and verify asks the server what became of it. These steps share
 * the current cart, whose number ask adds to its requests. Between them the tests change the clock
 * and the kitchen through the sandbox's own routes.
 */
import { readCart, type CartInfo } from '@/cart/cartTypes';
import { readGatewayKey, readVerification } from '@/core/store/paymentTypes';
import { readMenu } from '@/menu/menuTypes';
import type { OrderSummary } from '@/orders/summaryTypes';
import { readPaymentOrder } from '@/payment/paymentTypes';
import type { UserReferral } from '@/rewards/types';

import { IndiaTime } from './clock';
import { roadKilometres } from './data/places';
import { restaurants } from './data/restaurants';
import { isOpen } from './rules/cart/opening';
import { deliversTo } from './rules/restaurants/merchants';
import { openSandbox } from './testing';

const PRIYA = '9876543210';
/**
 * The offset is written out, so the moment doesn't depend on the time zone of the machine.
 */
const NOON = new IndiaTime(Date.parse('2027-03-05T12:30:00+05:30'));
/** Where she lives. */
const HOME = { lat: 12.9703, lon: 77.6411 };

/**
 * Picks the first restaurant that fits instead of naming one: it takes orders, has two modes, is
 * open at NOON and has HOME strictly within its reach. It is chosen once, when the tests load. If
 * none fitted, the first use of place.id would throw.
 */
const place = restaurants.find(
  (one) =>
    one.takesNow &&
    one.modes.length === 2 &&
    isOpen(one, NOON) &&
    deliversTo(one, roadKilometres(one, HOME)) &&
    roadKilometres(one, HOME) < one.reachKm,
)!;

interface Ended {
  end: string;
  proof?: object;
  failure?: { metadata: { payment_id: string } };
}

/** Somebody with two dishes in the cart, ready to pay. */
async function openTill() {
  const sandbox = await openSandbox();
  const token = await sandbox.signIn(PRIYA);
  const menu = readMenu(
    await sandbox.get(`/v1/listings/menu?merchant_id=${place.id}&ordering_type=delivery`, token),
  )!;
  // Dishes with variations would need a choice; these can be added with an id and a quantity
  // alone.
  const dishes = Object.values(menu.items).filter(
    (dish) => dish.is_item_available && !dish.is_out_of_stock && !dish.variations.length,
  );
  // Shared by the helpers below. ask reads it at the moment of each call, so it follows the cart
  // through every refill.
  let cart: Partial<CartInfo> = {};
  const ask = async (path: string, body: object = {}) => {
    // The body is spread last and can override the restaurant or the cart. Before there is a cart,
    // its number goes out as null.
    const named = { merchant_id: place.id, cart_id: cart.cart_id ?? null, ...body };
    return sandbox.call<Record<string, unknown>>('POST', path, named, token);
  };
  const fillCart = async () => {
    // Forgetting the old cart makes the first add go out with null; the second add then carries
    // the number that came back from the first.
    cart = {};
    for (const { id } of dishes.slice(0, 2)) {
      cart = readCart((await ask('/v1/carts/add', { id, quantity: 1, redeem_tokens: true })).body)!;
    }
    const home = { merchant_id: place.id, cart_id: cart.cart_id, address_id: 61 };
    cart = readCart((await sandbox.call('PUT', `/v1/carts/${cart.cart_id}`, home, token)).body)!;
  };
  await fillCart();

  const order = async () => readPaymentOrder((await ask('/v2/payments')).body)!;
  // The cart given here is the one from this moment. A later fillCart changes which cart ask
  // names, but not this field.
  return {
    ...sandbox,
    token,
    cart: cart as CartInfo,
    dishes,
    fillCart,
    ask,
    order,
    key: async () => readGatewayKey((await ask('/v2/payments/generate_key')).body)!,
    /** Says yes or no at the bank's page. */
    checkOut: async (id: string, fields: object, approves = true) => {
      const form = { order_id: id, ...fields };
      const opened = await sandbox.call<{ id: string }>('POST', '/bank/checkouts', form);
      // When the bank won't open the page, only the status comes back. The cast to never keeps
      // that case out of the result type, so callers can read end and proof directly.
      if (opened.status !== 200) return { status: opened.status } as never;
      const path = `/bank/checkouts/${opened.body.id}`;
      const { body } = await sandbox.call<Ended>('POST', path, { approves });
      // Handing over the proof is a step of its own, so a test can leave it out and act like an
      // app that closed before the proof arrived.
      return { ...body, handOver: () => sandbox.call('POST', `${path}/proof_out`) };
    },
    verify: async (id: string) => {
      // A refusal has no verification to spread, which leaves its status and message to look at.
      const { status, body } = await ask('/v2/payments/verify', { razorpay_order_id: id });
      return { status, message: body.message, ...readVerification(body) };
    },
    wait: (minutes: number) => sandbox.call('POST', '/sandbox/clock', { advance_minutes: minutes }),
  };
}

/**
 * The keys are flat form names: 'card[number]' is one key, not an object within an object.
 */
const card = (number: string) => ({ method: 'card', 'card[number]': number, 'card[cvv]': '123' });
const upi = (vpa: string) => ({ method: 'upi', vpa });

// Each row has what is sent to the bank, how the bank's page ends, and what verify answers, look
// by look, one minute apart.
test.each<[string, object, end: string, states: string[]]>([
  ['a card', card('4111111111111111'), 'paid', ['paid', 'paid']],
  ['a card without money', card('4000000000000002'), 'declined', ['declined', 'declined']],
  ['a slow bank', card('4000000000000077'), 'late', ['60', 'paid']],
  ['a silent bank', upi('silent@okaxis'), 'silent', ['60', '0', 'did not answer']],
  ['a saved card', { method: 'card', token: 'token_priya_visa' }, 'paid', ['paid']],
  ['a bank', { method: 'netbanking', bank: 'HDFC' }, 'paid', ['paid']],
  ['a wallet', { method: 'wallet', wallet: 'paytm' }, 'paid', ['paid']],
  ['a UPI app', { method: 'upi', upi_app_package_name: 'com.phonepe.app' }, 'paid', ['paid']],
])('%s', async (_, fields, end, states) => {
  const { order, checkOut, verify, wait } = await openTill();
  const { order_id: id } = await order();
  expect((await checkOut(id, fields)).end).toBe(end);
  for (const expected of states) {
    const answer = await verify(id);
    // While the payment is pending, the seconds left count, as text: "0" is still truthy and
    // doesn't fall through to the message. After that an order number means paid, and without one
    // the server's message is compared.
    const is = answer.payment_pending ? String(answer.time_left) : answer.order_id && 'paid';
    expect(is || answer.message).toMatch(expected);
    await wait(1);
  }
});

test('an app that was given a proof has to show it, one that never got it is believed', async () => {
  const { order, checkOut, verify, ask } = await openTill();
  const { order_id: id } = await order();
  const { proof, handOver } = await checkOut(id, card('4111111111111111'));
  expect(await verify(id)).toMatchObject({ status: 200, payment_pending: false });
  await handOver();
  // Verifying by number alone worked before the handover. Now it is refused, although the payment
  // itself hasn't changed, and only the proof gets through.
  expect((await verify(id)).status).toBe(400);
  expect((await ask('/v2/payments/verify', proof)).status).toBe(200);
});

test('a paid cart is an order with its lines and amounts, and is never paid twice', async () => {
  const { cart, order, checkOut, verify, token, get, ask, call } = await openTill();
  // Both payments are opened for the same cart before either is paid.
  const [first, second] = [await order(), await order()];
  // Carts count in rupees, payments in hundredths of them: 249.5 becomes 24950. Rounding matters
  // because 1.15 * 100 comes out just below 115.
  expect(first.amount).toBe(Math.round(cart.gross_amount! * 100));
  const before = await get<{ total_tokens: number }>('/v1/token_transactions/total', token);

  // Dearer food in between is not what was agreed to.
  await call('POST', '/sandbox/kitchen', { merchant_id: place.id, price_change: 10 });
  await checkOut(first.order_id, card('4111111111111111'));
  // Once one payment has gone through, the bank turns the other away, and no new one can be opened
  // for the cart.
  expect(await checkOut(second.order_id, upi('priya@ybl'))).toEqual({ status: 409 });
  expect((await ask('/v2/payments')).status).toBe(409);

  const paid = await verify(first.order_id);
  // The amounts are those of the cart before the price change. Ten tokens make a rupee, so 12
  // rupees off cost 120 tokens.
  expect(paid).toMatchObject({
    gross_amount: cart.gross_amount,
    cart_value: cart.sub_total,
    redemption_amount: cart.token_amount,
    tokens: cart.token_amount! * 10,
  });
  // Asking again, even about the payment that was never made, leads to the same order.
  expect((await verify(first.order_id)).order_id).toBe(paid.order_id);
  expect((await verify(second.order_id)).order_id).toBe(paid.order_id);
  const after = await get<{ total_tokens: number }>('/v1/token_transactions/total', token);
  // The tokens are taken once, although verify has run three times by now.
  expect(after.total_tokens).toBe(before.total_tokens - paid.tokens!);

  const summary = await get<OrderSummary>(`/v1/orders/${paid.order_id}/order_summary`, token);
  expect(summary).toMatchObject({
    gross_amount: String(cart.gross_amount),
    payment_method: 'Card ending in 1111',
    item_details: cart.cart_items!.map(({ name, subtotal }) => ({
      item_name: name,
      total_price: subtotal,
    })),
  });
  expect((await ask('/v1/carts/info')).status).toBe(404);
});

test('cash stands once it is asked about', async () => {
  const { ask, cart } = await openTill();
  const cash = { payment_gateway: 'offline' };
  // Two requests for the same cart, as when the first reply gets lost and the app tries again.
  // Only the second payment is verified.
  const [lost, heard] = [await ask('/v2/payments', cash), await ask('/v2/payments', cash)];
  expect(lost.status).toBe(200);
  const named = { ...cash, payment_order_id: heard.body.order_id };
  const answers = [
    await ask('/v2/payments/verify', named),
    await ask('/v2/payments/verify', named),
  ];
  expect(answers[0]!.body).toMatchObject({ gross_amount: cart.gross_amount });
  // The whole answer is the same, order number included, so asking twice doesn't place two orders.
  expect(answers[1]).toEqual(answers[0]);
});

test('the coupon of a friend who joined is spent with the order', async () => {
  const { ask, get, token, dishes } = await openTill();
  await ask('/v1/carts/add', { id: dishes[0]!.id, quantity: 5 });
  const details = async () =>
    (await get<UserReferral>('/v1/app_referrals/user_referral', token)).user_details;
  const before = await details();
  const [coupon] = before.available_coupons;
  const reduced = await ask('/v1/carts/apply_offer', { offer_code: coupon!.promo_code });
  expect(readCart(reduced.body)).toMatchObject({ discount_amount: 150 });

  const cash = { payment_gateway: 'offline' };
  const { body } = await ask('/v2/payments', cash);
  await ask('/v2/payments/verify', { ...cash, payment_order_id: body.order_id });
  // The first coupon was used, so the rest of the list remains, and the savings grow by the same
  // 150 that came off the cart.
  expect(await details()).toMatchObject({
    available_coupons: before.available_coupons.slice(1),
    rewards_redeemed: before.rewards_redeemed + 1,
    total_saved: before.total_saved + 150,
  });
});

test('an empty cart is not ordered', async () => {
  const { cart, ask } = await openTill();
  // Lines are removed by their own cart_item_id, not by the dish's id, and with their full
  // quantity.
  for (const { id, quantity } of cart.cart_items!) {
    await ask('/v1/carts/remove', { cart_item_id: id, quantity });
  }
  // An emptied cart gets 422, unlike one that is already paid, which gets 409.
  expect(await ask('/v2/payments')).toMatchObject({
    status: 422,
    body: { message: 'Your cart is empty.' },
  });
});

test('a total that has changed is named before any money moves', async () => {
  const { ask, call, dishes, order, cart } = await openTill();
  const change = (news: object) =>
    call('POST', '/sandbox/kitchen', { merchant_id: place.id, ...news });
  await change({ price_change: 10 });
  const dearer = await ask('/v2/payments');
  // The refusal carries the cart with its new total. Having named it, the server accepts the next
  // request at that price.
  expect(dearer).toMatchObject({ status: 422, body: { error_code: 20 } });
  const { gross_amount: total } = dearer.body.cart_info as { gross_amount: number };
  expect(total).toBeGreaterThan(cart.gross_amount!);
  expect((await order()).amount).toBe(Math.round(total * 100));

  // A dish that is sold out has its own code and is named in the message; paying in cash goes
  // through the same check.
  await change({ price_change: 10, sold_out: [dishes[0]!.name] });
  const smaller = await ask('/v2/payments', { payment_gateway: 'offline' });
  expect(smaller.body).toMatchObject({ error_code: 21 });
  expect(smaller.body.message).toContain(dishes[0]!.name);
});

test('the gateway keeps what it is asked to keep, once it has been paid with', async () => {
  const { key, order, checkOut, fillCart } = await openTill();
  const known = await key();
  // toMatchObject compares the lengths of arrays, so saved_vpa really has to be empty here.
  expect(known.tokens).toMatchObject({
    saved_cards: [{ method: 'card', card: { last4: '1111' } }],
    saved_gpay_vpa: [{ method: 'upi', upi: 'priya.menon@okaxis' }],
    saved_vpa: [],
  });
  const { order_id: id } = await order();
  // The bank says no to this one, so nothing is kept despite save. The same payment can be tried
  // again afterwards.
  await checkOut(id, { ...upi('priya@ybl'), save: 1 }, false);
  expect(await key()).toEqual(known);
  await checkOut(id, { ...upi('priya@ybl'), save: 1 });
  // The old cart is paid and closed, and key names the current cart, so a new one is filled first.
  await fillCart();
  expect((await key()).tokens?.saved_vpa).toMatchObject([{ upi: 'priya@ybl' }]);
});
