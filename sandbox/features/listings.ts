/*
 * Answers what people ask before they order: which restaurants there are, whether one of them
 * reaches a place, and what its details and sister outlets are. The handlers find a restaurant by
 * its id, turn the request into a view or a wish, and leave the judging to the rules. Cuisines,
 * filters and static addresses go out as they stand. The check of serviceability also writes: it
 * stores a place within reach in the world's destinations.
 */
import type { MerchantDetail } from '@/cart/outletTypes';
import type { ServiceabilityResult, StaticUrls } from '@/core/store/types';
import type { SiblingOutlet } from '@/menu/outletTypes';

import { IndiaTime } from '../clock';
import { roadKilometres } from '../data/places';
import { findRestaurant, outletsOf } from '../data/restaurants';
import { isOn, orderType, point, text, type Query } from '../http/query';
import { notFound } from '../http/refusal';
import type { OpenCart } from '../records/carts';
import {
  betterOutlet,
  closestOutlet,
  obstacleOnTheWay,
  obstacleTo,
} from '../rules/cart/serviceability';
import { slotDays } from '../rules/cart/slots';
import { cuisineList } from '../rules/restaurants/cuisines';
import { sortsAndFilters } from '../rules/restaurants/filters';
import { listingPage } from '../rules/restaurants/listing';
import { deliversTo, toDetail, toMerchant } from '../rules/restaurants/merchants';
import { viewOf } from '../rules/view';
import type { Feature } from '../sandbox';
import type { Sent } from '../sent';

export const listings: Feature = async (app, { sandbox }) => {
  app.get<{ Querystring: Query }>('/v1/listings', async (request) =>
    listingPage(viewOf(request, sandbox), request.query),
  );

  app.get('/v1/listings/sorts_and_filters', async () => sortsAndFilters);

  app.get('/v1/listings/cuisines', async () => ({ cuisines: cuisineList }));

  app.get('/v1/listings/date_and_time_slots', async () => slotDays(sandbox.world.clock.now));

  // The two page paths end in the keys `cancellation` and `faq` of PAGES in pages.ts. Renaming a
  // key there without changing it here would leave the app with a page that is refused.
  app.get('/v1/listings/static_urls', async (): Promise<Sent<StaticUrls>> => ({
    support_url: 'https://wa.me/910000000000',
    cancellation_policy_page: '/pages/cancellation',
    faq_page: '/pages/faq',
  }));

  app.get<{ Querystring: Query }>(
    '/v1/listings/check_serviceability',
    async ({ query, person }): Promise<Sent<ServiceabilityResult>> => {
      const restaurant = findRestaurant(Number(text(query, 'merchant_id')));
      if (!restaurant) throw notFound('This restaurant');
      const { carts, clock } = sandbox.world;
      // Who chooses where a cart goes asks about the way alone: the cart itself knows when.
      const isForCart = isOn(query, 'setup_location');
      const isTheirs = ({ restaurantId, personId }: OpenCart) =>
        restaurantId === restaurant.id && personId === person?.id;
      // Of several carts the one added last wins, since a Map keeps the order in which its keys
      // went in. Unless the query is for a cart this is false, and false and undefined both become
      // a null slot in the wish.
      const slot = isForCart && [...carts.values()].findLast(isTheirs)?.slot;
      const wish = {
        orderType: orderType(query),
        place: point(query),
        now: clock.now,
        slot: slot ? new IndiaTime(slot) : null,
      };
      // An empty message means that nothing stands in the way: is_serviceable is read from that
      // alone.
      const message = (isForCart ? obstacleOnTheWay : obstacleTo)(restaurant, wish);
      const distance = roadKilometres(restaurant, wish.place);
      // A place that is too far away isn't taken: the bill stays with the one before.
      if (deliversTo(restaurant, distance)) {
        // A request without a person is kept under the key null.
        sandbox.world.destinations.set(person?.id ?? null, wish.place);
      }
      return {
        is_serviceable: message === '',
        distance,
        message,
        nearest_serviceable_outlet: betterOutlet(restaurant, wish) ?? null,
      };
    },
  );

  // Only digits match here, so a named path such as /v1/listings/cuisines is never taken for an
  // id.
  app.get<{ Params: { id: string }; Querystring: Query }>(
    '/v1/listings/:id(^\\d+$)',
    async (request): Promise<Sent<MerchantDetail>> => {
      const { params, query } = request;
      const asked = findRestaurant(Number(params.id));
      if (!asked) throw notFound('This restaurant');
      const view = viewOf(request, sandbox);
      const wish = { orderType: view.orderType, place: view.point, now: view.now, slot: null };
      // This is false when the query doesn't ask for the closest outlet. Any falsy result falls
      // back to the restaurant that was asked for.
      const closest = isOn(query, 'show_closest_outlet') && closestOutlet(asked, wish);
      return toDetail(closest || asked, view);
    },
  );

  app.get<{ Querystring: Query }>(
    '/v1/listings/sibling_outlets',
    async (request): Promise<Sent<SiblingOutlet>[]> => {
      const asked = findRestaurant(Number(text(request.query, 'id')));
      if (!asked) throw notFound('This restaurant');
      const view = viewOf(request, sandbox);
      // Outlets without the wanted order type drop out before toMerchant has to work on them. Of
      // its result only the fields named here are passed on.
      return outletsOf(asked)
        .filter(({ modes }) => modes.includes(view.orderType))
        .map((one) => toMerchant(one, view))
        .map(({ id, location, open_now, delivery_possible, delivery_time, distance }) => ({
          id,
          location,
          open_now,
          delivery_possible,
          delivery_time,
          distance,
        }));
    },
  );
};
