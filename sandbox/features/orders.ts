/*
 * Shows placed orders and lets them be repeated. The routes start from `ordersOf`, which gives one
 * person's orders with the newest first; those for a single order narrow that down through `find`.
 * An order's status isn't read from a field here but worked out from the order and the sandbox's
 * clock on each request, so moving the clock changes the replies. Repeating is the one route that
 * writes, and what it changes is a cart, not the order.
 */
import type { FastifyRequest } from 'fastify';

import type { CartInfo } from '@/cart/cartTypes';
import type { OrderingType } from '@/core/store/types';
import type { PreviousOrder } from '@/menu/outletTypes';
import type { OrderHistoryPage } from '@/orders/historyTypes';
import type { OrderSummary } from '@/orders/summaryTypes';
import type { OrderTrackingStatus } from '@/orders/trackingTypes';

import { findRestaurant } from '../data/restaurants';
import { readMode, text, type Query } from '../http/query';
import { notFound } from '../http/refusal';
import { signedIn } from '../http/session';
import type { PlacedOrder } from '../records/orders';
import type { Person } from '../records/people';
import { putIn } from '../rules/cart/cart';
import { cartInfo } from '../rules/cart/cartInfo';
import { cartOf, startCart } from '../rules/cart/cartOwner';
import { activeOrdersOf } from '../rules/orders/activeOrders';
import { drawInvoice } from '../rules/orders/invoice';
import { progressOf, statusOf } from '../rules/orders/orderCourse';
import { historyEntryOf, linesOf, summaryOf } from '../rules/orders/orders';
import { trackingOf } from '../rules/orders/tracking';
import type { Feature } from '../sandbox';
import type { Sent } from '../sent';
import type { ActiveOrder } from '../types/orders';

const PAGE = 10;

/** What the history can be narrowed to, and the status that it stands for. */
const FILTERS: Record<string, string> = {
  All: '',
  'In progress': 'Processing',
  Scheduled: 'PROORDER',
  Delivered: 'Delivered',
  Cancelled: 'Cancelled',
};

export const orders: Feature = async (app, { sandbox }) => {
  // The filter makes a new array, so sorting it doesn't disturb the world's own list.
  const ordersOf = (person: Person | null): PlacedOrder[] =>
    sandbox.world.orders
      .filter(({ personId }) => personId === person?.id)
      .sort((a, b) => b.placedAt - a.placedAt);

  app.get('/v1/orders/listing_page_active_orders', async ({ person }): Promise<ActiveOrder[]> =>
    activeOrdersOf(sandbox.world, person, ordersOf(person)),
  );

  app.get<{ Querystring: Query }>(
    '/v1/orders/previous_order',
    async ({ person, query }): Promise<Sent<PreviousOrder> | Record<string, never>> => {
      // The orders come newest first, so the first match is the latest one from this restaurant.
      // Without any, the reply is an empty object and not a refusal.
      const last = ordersOf(person).find(
        ({ restaurantId }) => restaurantId === Number(text(query, 'merchant_id')),
      );
      if (!last) return {};
      return {
        id: last.id,
        order_items: linesOf(last).map(({ name, image, attribute, total }) => ({
          name,
          item_image: image,
          item_attribute: attribute,
          subtotal: total,
        })),
      };
    },
  );

  /** Somebody else's order is none. */
  const find = (request: FastifyRequest<{ Params: { id: string } }>): PlacedOrder => {
    // The route lets only digits through, but they are still text, and ids are compared as
    // numbers.
    const order = ordersOf(signedIn(request)).find(({ id }) => id === Number(request.params.id));
    if (!order) throw notFound('This order');
    return order;
  };

  app.get<{ Params: { id: string } }>(
    '/v1/orders/:id(^\\d+$)/new_order_status',
    async (request): Promise<Sent<OrderTrackingStatus>> =>
      trackingOf(find(request), sandbox.world.clock.now),
  );

  app.get<{ Params: { id: string } }>(
    '/v1/orders/:id(^\\d+$)/order_summary',
    async (request): Promise<Sent<OrderSummary>> =>
      summaryOf(find(request), sandbox.world.clock.now),
  );

  app.get<{ Params: { id: string } }>('/v1/orders/:id(^\\d+$)/invoice', async (request, reply) => {
    const order = find(request);
    const { now } = sandbox.world.clock;
    // Until the order is over there is no invoice, and the refusal is the same kind as for an
    // unknown order.
    if (progressOf(order, now).step !== 'over') throw notFound('The invoice of this order');
    return reply.type('application/pdf').send(drawInvoice(order, now));
  });

  // The app shows these keys and sends one back as order_status, so a key and its use in the query
  // can't differ.
  app.get('/v1/orders/order_history_filters', async () => Object.keys(FILTERS));

  app.get<{ Querystring: Query }>(
    '/v1/orders',
    async (request): Promise<Sent<OrderHistoryPage>> => {
      const { now } = sandbox.world.clock;
      // `All` gives an empty string and an unknown name gives undefined. Both are falsy, and the
      // history then stays whole.
      const wanted = FILTERS[text(request.query, 'order_status')];
      const found = ordersOf(signedIn(request)).filter(
        (order) => !wanted || statusOf(progressOf(order, now)) === wanted,
      );
      // Pages count from 1: page 3 starts at (3 - 1) * 10 = 20 and holds the orders 20 to 29. A
      // page of 0 or below counts as the first. With 23 orders total_pages is 3, and with none it
      // is 0.
      const from = (Math.max(1, Number(text(request.query, 'page_no'))) - 1) * PAGE;
      return {
        orders: found.slice(from, from + PAGE).map((order) => historyEntryOf(order, now)),
        total_pages: Math.ceil(found.length / PAGE),
      };
    },
  );

  /** Puts an old order into the restaurant's cart, in place of what was there. */
  app.post<{ Params: { id: string }; Body: { cart_id?: unknown; ordering_type?: OrderingType } }>(
    '/v1/orders/:id(^\\d+$)/repeat',
    async (request): Promise<Sent<CartInfo>> => {
      const order = find(request);
      const { person } = request;
      // History repeats an order without a word about its cart.
      const body = request.body ?? {};
      const { world } = sandbox;
      // The `!` holds as long as the restaurant of a placed order stays in the data.
      const restaurant = findRestaurant(order.restaurantId)!;
      const named = { cart_id: body.cart_id, merchant_id: restaurant.id };
      // The cart that the request names is used if there is one for this restaurant; otherwise a
      // new one is begun.
      const cart = cartOf(world, person, named) ?? startCart(world, person, restaurant);
      // A mode in the request goes before the one that the old order had.
      cart.orderType = body.ordering_type ? readMode(body.ordering_type) : order.orderType;
      cart.usedAt = world.clock.now.epoch;
      // Emptied before the loop, so repeating an order twice doesn't double its dishes.
      cart.lines = [];
      for (const { dish, options, quantity, isGift } of order.lines) {
        // `putIn` isn't told about gifts, so a copied gift would enter the cart like any chosen
        // dish.
        if (!isGift) putIn(cart, dish, options, quantity);
      }
      return cartInfo(cart, world, person, true);
    },
  );
};
