import { logoPicture } from '../data/pictures';
import { findRestaurant } from '../data/restaurants';
import { text, type Query } from '../http/query';
import { notFound } from '../http/refusal';
import { signedIn } from '../http/session';
import type { Person, PlacedOrder } from '../records';
import { linesOf, stepOf, summaryOf } from '../rules/orders';
import type { Feature } from '../sandbox';
import type { ActiveOrder, OrderSummary, PreviousOrder } from '../types/orders';

/** An order stays on Home for this long after it was placed. */
const SHOWN_FOR = 3 * 3_600_000;

export const orders: Feature = async (app, { sandbox }) => {
  const ordersOf = (person: Person | null): PlacedOrder[] =>
    sandbox.world.orders
      .filter(({ personId }) => personId === person?.id)
      .sort((a, b) => b.placedAt - a.placedAt);

  app.get('/v1/orders/listing_page_active_orders', async ({ person }): Promise<ActiveOrder[]> => {
    const { now } = sandbox.world.clock;
    return ordersOf(person)
      .filter(({ placedAt }) => now.epoch - placedAt < SHOWN_FOR)
      .map((order) => {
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
  });

  app.get<{ Querystring: Query }>(
    '/v1/orders/previous_order',
    async ({ person, query }): Promise<PreviousOrder | Record<string, never>> => {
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
};
