import type { CartInfo } from '@/cart/cartTypes';
import type { OrderingType } from '@/core/store/types';
import type { PreviousOrder } from '@/menu/outletTypes';

import { logoPicture } from '../data/pictures';
import { findRestaurant } from '../data/restaurants';
import { text, type Query } from '../http/query';
import { notFound } from '../http/refusal';
import { signedIn } from '../http/session';
import type { Person, PlacedOrder } from '../records';
import { putIn } from '../rules/cart';
import { cartInfo } from '../rules/cartInfo';
import { cartOf, startCart } from '../rules/cartOwner';
import { begins, linesOf, stepOf, summaryOf } from '../rules/orders';
import type { Feature } from '../sandbox';
import type { Sent } from '../sent';
import type { ActiveOrder, OrderSummary } from '../types/orders';

/** An order stays on Home for this long after the kitchen began. */
const SHOWN_FOR = 3 * 3_600_000;
/** And a cart after it was last used. */
const CART_SHOWN_FOR = 24 * 3_600_000;

export const orders: Feature = async (app, { sandbox }) => {
  const ordersOf = (person: Person | null): PlacedOrder[] =>
    sandbox.world.orders
      .filter(({ personId }) => personId === person?.id)
      .sort((a, b) => b.placedAt - a.placedAt);

  const openCartsOf = (person: Person | null): ActiveOrder[] => {
    const { carts, clock } = sandbox.world;
    return (
      [...carts.values()]
        .filter(({ personId, lines }) => person && personId === person.id && lines.length > 0)
        .filter(({ usedAt }) => clock.now.epoch - usedAt < CART_SHOWN_FOR)
        .sort((a, b) => b.usedAt - a.usedAt)
        // Somebody who lost a cart begins another: only the last one of a restaurant counts.
        .filter(
          ({ restaurantId }, index, all) =>
            index === all.findIndex((one) => one.restaurantId === restaurantId),
        )
        .map((cart) => {
          const restaurant = findRestaurant(cart.restaurantId)!;
          const count = cart.lines.reduce((sum, { quantity }) => sum + quantity, 0);
          return {
            name: restaurant.name,
            image: logoPicture(restaurant),
            message: `${count} ${count === 1 ? 'item waits' : 'items wait'} in your cart`,
            redirect_url: {
              page: 'view_cart',
              id: cart.id,
              merchant_id: restaurant.id,
              name: restaurant.name,
              ordering_type: cart.orderType,
            },
          };
        })
    );
  };

  app.get('/v1/orders/listing_page_active_orders', async ({ person }): Promise<ActiveOrder[]> => {
    const { now } = sandbox.world.clock;
    const running = ordersOf(person)
      .filter((order) => now.epoch - begins(order) < SHOWN_FOR)
      .map((order): ActiveOrder => {
        const restaurant = findRestaurant(order.restaurantId)!;
        const { finished, message } = stepOf(order, now);
        return {
          name: restaurant.name,
          image: logoPicture(restaurant),
          message,
          redirect_url: {
            page: finished ? 'order_status' : 'track_order',
            id: order.id,
            merchant_id: restaurant.id,
            name: restaurant.name,
            ordering_type: order.orderType,
          },
        };
      });
    return [...openCartsOf(person), ...running];
  });

  app.get<{ Querystring: Query }>(
    '/v1/orders/previous_order',
    async ({ person, query }): Promise<Sent<PreviousOrder> | Record<string, never>> => {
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

  app.get<{ Params: { id: string } }>(
    '/v1/orders/:id(^\\d+$)/order_summary',
    async (request): Promise<OrderSummary> => {
      const order = ordersOf(signedIn(request)).find(({ id }) => id === Number(request.params.id));
      if (!order) throw notFound('This order');
      return summaryOf(order, sandbox.world.clock.now);
    },
  );

  /** Puts an old order into the restaurant's cart, in place of what was there. */
  app.post<{ Params: { id: string }; Body: { cart_id?: unknown; ordering_type?: OrderingType } }>(
    '/v1/orders/:id(^\\d+$)/repeat',
    async ({ params, body, person }): Promise<Sent<CartInfo>> => {
      const order = ordersOf(person).find(({ id }) => id === Number(params.id));
      if (!order) throw notFound('This order');
      const { world } = sandbox;
      const restaurant = findRestaurant(order.restaurantId)!;
      const named = { cart_id: body.cart_id, merchant_id: restaurant.id };
      const cart = cartOf(world, person, named) ?? startCart(world, person, restaurant);
      if (body.ordering_type) cart.orderType = body.ordering_type;
      cart.usedAt = world.clock.now.epoch;
      cart.lines = [];
      for (const { dish, options, quantity, isGift } of order.lines) {
        if (!isGift) putIn(cart, dish, options, quantity);
      }
      return cartInfo(cart, world, person, true);
    },
  );
};
