/*
 * Follows orders through the sandbox server after they are placed: tracking, history, bill,
 * invoice and review, and at the end the way of a rider on the map. Apart from that last test,
 * which calls the map functions directly, each test opens its own sandbox with openHistory, signs
 * in and works through requests. Server state carries from one request to the next, so a test
 * first sets up how an order will go, then places it, then moves the clock. Most replies pass
 * through the app's own read functions before anything is compared.
 */
import { readCart } from '@/cart/cartTypes';
import { readVerification } from '@/core/store/paymentTypes';
import { readOrderHistoryPage } from '@/orders/historyTypes';
import { readPendingReviewReply, readSubmittedReview } from '@/orders/reviewTypes';
import { readOrderSummary } from '@/orders/summaryTypes';
import { readOrderTrackingStatus } from '@/orders/trackingTypes';

import { findRestaurant } from './data/restaurants';
import { isWater } from './rules/map/landShapes';
import { placeOnWay } from './rules/map/ways';
import { project } from './rules/map/worldMap';
import { openSandbox } from './testing';

/** Delivered this morning; the one before it is on its way. */
const LAST = 7300;

/**
 * Gives the sandbox's own methods together with helpers that are bound to one signed-in person, so
 * the tests needn't pass the token along.
 */
async function openHistory() {
  const sandbox = await openSandbox();
  const token = await sandbox.signIn('9876543210');
  // Hands back the body alone. A refusal shows in the fields of the reply, never as a status, so a
  // test that needs the status has to use call or fetch.
  const post = async (path: string, body?: object) =>
    (await sandbox.call<Record<string, unknown>>('POST', path, body, token)).body;
  return {
    ...sandbox,
    token,
    post,
    read: (path: string) => sandbox.get<unknown>(path, token),
    /** Orders the last meal again, for cash. */
    orderAgain: async (type: 'delivery' | 'take_away') => {
      // Only a pick-up names its type; for a delivery the repeat request goes out without a body.
      const wish = type === 'take_away' ? { ordering_type: type } : undefined;
      const cart = readCart(await post(`/v1/orders/${LAST}/repeat`, wish))!;
      const named = { merchant_id: cart.merchant_id, cart_id: cart.cart_id };
      const home = { ...named, address_id: 61 };
      await sandbox.call('PUT', `/v1/carts/${cart.cart_id}`, home, token);
      // Paying with tokens gives the order a discount, which the test of the bill relies on.
      await post('/v1/carts/apply_offer', { ...named, redeem_tokens: true });
      const payment = await post('/v2/payments', { ...named, payment_gateway: 'offline' });
      const asked = { payment_order_id: payment.order_id };
      // The payment's order_id is not yet the order's number. It goes into verify as
      // payment_order_id, and the order_id that comes back from there is the one that the order
      // routes take.
      return readVerification(await post('/v2/payments/verify', asked))!.order_id!;
    },
  };
}

/** Every ten minutes of forty. */
test.each<[string, 'delivery' | 'take_away', seen: string[]]>([
  [
    'on_time',
    'delivery',
    ['placed', 'preparing', 'picked_up rider', 'picked_up rider', 'Delivered'],
  ],
  [
    'late',
    'delivery',
    [
      'placed',
      'preparing late',
      'preparing late',
      'picked_up late rider',
      'picked_up late rider',
      'picked_up late rider',
      'Delivered',
    ],
  ],
  ['cancelled', 'delivery', ['placed', 'preparing', 'Cancelled']],
  [
    'self_delivered',
    'delivery',
    ['placed self', 'preparing self', 'picked_up self', 'picked_up self', 'Delivered'],
  ],
  [
    'tracked_elsewhere',
    'delivery',
    ['placed', 'preparing', 'picked_up page', 'picked_up page', 'Delivered'],
  ],
  [
    'on_time',
    'take_away',
    ['placed', 'preparing', 'ready_for_pickup', 'ready_for_pickup', 'Delivered'],
  ],
])('an order that goes %s (%s)', async (next, type, expected) => {
  const { post, read, orderAgain } = await openHistory();
  // Has to come before orderAgain, because it settles the course of the order that is placed next.
  await post('/sandbox/orders', { next, minutes: 40 });
  const id = await orderAgain(type);
  const seen: string[] = [];
  // Looks at minutes 0, 10 and so on up to 60, seven times at most. An order on time is over at
  // the fifth look, minute 40; the late one needs all seven.
  for (let minutes = 0; minutes <= 60; minutes += 10) {
    const { redirect_to_summary_page: isOver, ...now } = readOrderTrackingStatus(
      await read(`/v1/orders/${id}/new_order_status`),
    )!;
    // Once tracking sends the app on to the summary, the final word, such as Delivered or
    // Cancelled, is read there and the loop ends.
    if (isOver) {
      seen.push(readOrderSummary(await read(`/v1/orders/${id}/order_summary`))!.order_status!);
      break;
    }
    const { current_stage: stage = '', delayed } = now.current_order_status.stage_details!;
    const map = now.map_data!;
    // Joins the stage, without its first word, and the flags that are set, in this fixed order. A
    // delayed order that has been picked up and has a rider on the map becomes "picked_up late
    // rider"; flags that are unset are filtered out.
    seen.push(
      [
        stage.replace(/^(order|food|rider)_/, ''),
        delayed && 'late',
        map.rider_coordinates && 'rider',
        map.self_delivery && 'self',
        map.show_tracker_url_popup && 'page',
      ]
        .filter(Boolean)
        .join(' '),
    );
    // The clock moves after the look, so the first look is at minute 0.
    await post('/sandbox/clock', { advance_minutes: 10 });
  }
  expect(seen).toEqual(expected);
});

test('history pages hold each order once, and only those of the filter', async () => {
  const { read } = await openHistory();
  const pagesOf = async (filter: string) => {
    const pages = [];
    // Starting with last at 1 gets the first page asked for; its total_pages then says how far to
    // go.
    for (let page = 1, last = 1; page <= last; page++) {
      const path = `/v1/orders?order_status=${encodeURIComponent(filter)}&page_no=${page}`;
      const { orders, total_pages: count } = readOrderHistoryPage(await read(path))!;
      last = count;
      pages.push(orders);
    }
    return pages;
  };
  const all = await pagesOf('');
  const ids = all.flat().map(({ id }) => id);
  expect(all.length).toBeGreaterThan(2);
  // A set drops repeats, so equal sizes mean that no order stands on two pages.
  expect(new Set(ids).size).toBe(ids.length);

  const filters = (await read('/v1/orders/order_history_filters')) as string[];
  // Without the first filter, the others have to share out the orders: their counts add up to the
  // whole list, with none missing and none counted twice.
  const parts = await Promise.all(filters.slice(1).map(pagesOf));
  expect(parts.flat(2).length).toBe(ids.length);
  for (const part of parts) {
    // Less than two statuses also lets a filter pass that finds no orders.
    expect(new Set(part.flat().map((order) => order.order_status)).size).toBeLessThan(2);
  }
});

test('the rows of a past bill add up to what was paid, tokens included', async () => {
  const { post, read, orderAgain } = await openHistory();
  await post('/sandbox/orders', { next: 'on_time' });
  const order = readOrderSummary(
    await read(`/v1/orders/${await orderAgain('delivery')}/order_summary`),
  )!;
  // Without a discount, the subtraction below would prove nothing.
  expect(order.discounts).toBe(true);
  // Food, packaging, delivery and tax, less the discount: 200 + 10 + 30 + 12 - 20 would have to be
  // billed as 232. The comparison leaves room for rounding below half a hundredth.
  const sum =
    Number(order.amount_spent) +
    Number(order.packaging_charges) +
    Number(order.delivery_charges) +
    Number(order.tax_details!.total) -
    Number(order.discount_amount);
  expect(sum).toBeCloseTo(Number(order.gross_amount));
});

test('the invoice is a PDF for whoever ordered, and asks for no language', async () => {
  const { origin, token, read } = await openHistory();
  const fetchInvoice = (id: number) =>
    fetch(`${origin}/v1/orders/${id}/invoice`, {
      headers: {
        authorization: token,
        'x-api-key': 'test',
        accept: 'application/pdf',
        'content-type': 'application/pdf',
      },
    });
  const reply = await fetchInvoice(LAST);
  expect(reply.headers.get('content-type')).toBe('application/pdf');
  // Latin-1 turns each byte into one character, so positions in the string equal the byte offsets
  // that the PDF's table holds.
  const file = Buffer.from(await reply.arrayBuffer()).toString('latin1');

  // Readers find everything by its place in the file.
  const table = file.slice(Number(/startxref\n(\d+)/.exec(file)![1]));
  expect(table.startsWith('xref')).toBe(true);
  // Entries in use end in n; the free one at the head of the table doesn't match. The first match
  // therefore belongs to object 1, and its offset has to lead to "1 0 obj".
  [...table.matchAll(/^(\d{10}) 00000 n/gm)].forEach(([, place], index) =>
    expect(file.slice(Number(place))).toMatch(new RegExp(`^${index + 1} 0 obj`)),
  );
  // Tj is the PDF operator that draws the text in the parentheses before it.
  const texts = [...file.matchAll(/\((.*)\) Tj/g)].map(([, text]) => text);
  const order = readOrderSummary(await read(`/v1/orders/${LAST}/order_summary`))!;
  for (const { item_name: dish, quantity } of order.item_details) {
    expect(texts).toContain(`${quantity} x ${dish}`);
  }
  // The total is the last text drawn, with two decimals: 250 reads 250.00.
  expect(texts.at(-1)).toBe(Number(order.gross_amount).toFixed(2));

  // The number after the last order has no invoice for this person.
  expect((await fetchInvoice(LAST + 1)).status).toBe(404);
});

test('a review is asked for once', async () => {
  const { read, post } = await openHistory();
  const pending = async () => readPendingReviewReply(await read('/v1/order_reviews'))!.data;
  const visit = (await pending())!;
  expect(visit.id).toBe(LAST);
  const review = {
    visit_id: visit.id,
    rating: 'liked',
    comment: 'Hot and on time.',
    media_data: [],
    order_item_reviews: visit.orders.map(({ item_id }) => ({ item_id, rating: 'liked' })),
  };
  const send = async () => readSubmittedReview(await post('/v1/order_reviews', review))!;
  const { success, order_review_id: id } = await send();
  expect(success).toBe(true);
  expect(await pending()).toBeUndefined();
  // The same review sent again is refused in the body and brings no second id.
  expect(await send()).toEqual({ success: false, message: expect.stringContaining('already') });
  expect(await read(`/v1/orders/${LAST}/order_summary`)).toMatchObject({
    order_review_rating: 'liked',
  });
  const { merchant } = visit;
  // Orders know a restaurant by its merchant id, posts by its eateryId; this lookup leads from one
  // to the other.
  const { eateryId } = findRestaurant(Number(merchant.id))!;
  expect(await read(`/v1/order_reviews/${id}/auto_generated_post`)).toMatchObject({
    merchant_data: { id: merchant.id, name: merchant.name },
    body: expect.stringMatching(`<!Restaurant-${eateryId}>.*Hot and on time`),
    mentions_data: { Restaurant: { [eateryId]: { name: merchant.name } } },
  });
});

test('nobody is asked about a restaurant that they have rated since the order', async () => {
  const { read, post } = await openHistory();
  const pending = async () => readPendingReviewReply(await read('/v1/order_reviews'))!.data;
  // Has to be looked up while the question is still open, since afterwards there is no merchant to
  // read.
  const { eateryId } = findRestaurant(Number((await pending())!.merchant.id))!;
  await post('/v2/track_restaurants/been_to', { restaurant_id: eateryId, rating: 'liked' });
  expect(await pending()).toBeUndefined();
});

test('riders keep to the roads around a lake', () => {
  const [west, east] = [
    { lat: 12.9838, lon: 77.612 },
    { lat: 12.9835, lon: 77.628 },
  ];
  // 101 spots, from share 0 to share 1, so both ends are included.
  const way = Array.from({ length: 101 }, (_, i) => placeOnWay(west, east, i / 100));
  expect(way[0]!.lat).toBeCloseTo(west.lat, 6);
  expect(way[100]!.lon).toBeCloseTo(east.lon, 6);
  const spots = way.map(({ lat, lon }) => project(lat, lon));
  expect(spots.some(isWater)).toBe(false);
  // Slicing off the first spot shifts the index by one, so spots[i] is the spot before the current
  // one.
  const steps = spots.slice(1).map(({ x, y }, i) => Math.hypot(x - spots[i]!.x, y - spots[i]!.y));
  // They never jump.
  expect(Math.max(...steps)).toBeLessThan(8);
});
