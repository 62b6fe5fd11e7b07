/*
 * Serves a restaurant's menu, a single dish of it, and the small extras to offer with a cart. The
 * handlers first settle on a counter, which joins the restaurant with the time, the kitchen's news
 * and the slot, then gather the offers for the person and order type, and build the items from
 * both. A cart is optional: the menu carries its details if there is one, and the extras are
 * chosen around it.
 */
import type { CartInfo } from '@/cart/cartTypes';
import type { MenuItem } from '@/cart/itemTypes';
import type { RestaurantMenu } from '@/menu/menuTypes';

import { findRestaurant } from '../data/restaurants';
import { orderType, text, type Query } from '../http/query';
import { notFound } from '../http/refusal';
import { cartInfo, counterOf } from '../rules/cart/cartInfo';
import type { Counter } from '../rules/cart/cartLines';
import { cartOf } from '../rules/cart/cartOwner';
import { findDishOf } from '../rules/cart/dishes';
import { availability, canBeHad, NO_NEWS } from '../rules/cart/kitchenNews';
import { menuOf } from '../rules/cart/menu';
import { toMenuItem } from '../rules/cart/menuItems';
import { offersFor, sidesOf } from '../rules/cart/offers';
import { slotMoment } from '../rules/cart/preOrders';
import type { Feature, Sandbox } from '../sandbox';
import type { Sent } from '../sent';

const UPSELLS = 8;

/** The kitchen that a query asks, at the slot that it names. */
function counterFor({ world }: Sandbox, query: Query): Counter {
  const restaurant = findRestaurant(Number(text(query, 'merchant_id')));
  if (!restaurant) throw notFound('This restaurant');
  const { now } = world.clock;
  // A restaurant without news gets NO_NEWS, so the rules need no case for it. Date and time of the
  // slot are handed on together with the present moment.
  return {
    restaurant,
    now,
    news: world.kitchenNews.get(restaurant.id) ?? NO_NEWS,
    slot: slotMoment(text(query, 'pre_order_date'), text(query, 'pre_order_time'), now),
  };
}

export const menus: Feature = async (app, { sandbox }) => {
  app.get<{ Querystring: Query }>(
    '/v1/listings/menu',
    async ({ query, person }): Promise<Sent<RestaurantMenu>> => {
      const counter = counterFor(sandbox, query);
      const offers = offersFor(counter.restaurant, person, orderType(query));
      const cart = cartOf(sandbox.world, person, query);
      const details: Sent<CartInfo> | null = cart && cartInfo(cart, sandbox.world, person);
      const wanted = Number(text(query, 'search_pos_item_id'));
      // `cart_details` is null when the person has no cart here.
      return { ...menuOf(counter, offers, wanted), cart_details: details };
    },
  );

  app.get<{ Querystring: Query }>(
    '/v1/listings/menu_item',
    async ({ query, person }): Promise<{ items: Sent<MenuItem> }> => {
      const counter = counterFor(sandbox, query);
      // The dish is sought in this restaurant only, so the query needs a fitting merchant_id as
      // well.
      const dish = findDishOf(counter.restaurant, Number(text(query, 'pos_item_id')));
      if (!dish) throw notFound('This dish');
      const offers = offersFor(counter.restaurant, person, orderType(query));
      return { items: toMenuItem(dish, counter, offers) };
    },
  );

  /** Small things that the cart lacks: a list when there are none. */
  app.get<{ Querystring: Query }>(
    '/v1/listings/cart_upsells',
    async ({ query, person }): Promise<Record<string, Sent<MenuItem>> | []> => {
      const cart = cartOf(sandbox.world, person, query);
      // A cart brings its own restaurant, and merchant_id is read only when there is none.
      const counter = cart ? counterOf(cart, sandbox.world) : counterFor(sandbox, query);
      const offers = offersFor(counter.restaurant, person, orderType(query));
      // The cut comes last, so that dishes in the cart or out of reach don't use up places: of
      // twelve sides with two in the cart and one not to be had, nine remain and eight are shown.
      const missing = sidesOf(counter.restaurant)
        .filter(({ posId }) => !cart?.lines.some(({ dish }) => dish === posId))
        .filter((dish) => canBeHad(availability(dish, counter.restaurant, counter)))
        .slice(0, UPSELLS);
      if (missing.length === 0) return [];
      // Cart lines are compared by posId, but the reply is keyed by the dish's id. `upsell` stands
      // after the spread so that it replaces whatever the item had there.
      return Object.fromEntries(
        missing.map((dish) => [dish.id, { ...toMenuItem(dish, counter, offers), upsell: [] }]),
      );
    },
  );
};
