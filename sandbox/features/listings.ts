import { findRestaurant, restaurants } from '../data/restaurants';
import { isOn, orderType, point, text, type Query } from '../http/query';
import { notFound } from '../http/refusal';
import { cuisineList } from '../rules/cuisines';
import { sortsAndFilters } from '../rules/filters';
import { listingPage } from '../rules/listing';
import { deliversTo, roadKilometres, toDetail } from '../rules/merchants';
import { slotDays } from '../rules/slots';
import { viewOf } from '../rules/view';
import type { Feature } from '../sandbox';
import type {
  ListingPage,
  MerchantDetail,
  SlotDay,
  SortsAndFilters,
  StaticUrls,
} from '../types/listings';
import type { Serviceability } from '../types/location';

export const listings: Feature = async (app, { sandbox }) => {
  app.get<{ Querystring: Query }>('/v1/listings', async (request): Promise<ListingPage> =>
    listingPage(viewOf(request, sandbox), request.query),
  );

  app.get('/v1/listings/sorts_and_filters', async (): Promise<SortsAndFilters> => sortsAndFilters);

  app.get('/v1/listings/cuisines', async () => ({ cuisines: cuisineList }));

  app.get('/v1/listings/date_and_time_slots', async (): Promise<SlotDay[]> =>
    slotDays(sandbox.world.clock.now),
  );

  app.get('/v1/listings/static_urls', async (): Promise<StaticUrls> => ({
    support_url: 'https://wa.me/910000000000',
    cancellation_policy_page: '/pages/cancellation',
    faq_page: '/pages/faq',
  }));

  app.get<{ Querystring: Query }>(
    '/v1/listings/check_serviceability',
    async ({ query }): Promise<Serviceability> => {
      const restaurant = findRestaurant(Number(text(query, 'merchant_id')));
      if (!restaurant) throw notFound('This restaurant');
      const place = point(query);
      const distance = roadKilometres(restaurant, place);
      if (orderType(query) === 'take_away' || deliversTo(restaurant, distance)) {
        return { is_serviceable: true, distance, message: '' };
      }
      const message = `${restaurant.name} does not deliver to this location.`;
      const outlet = outletFor(restaurant.chainId, query);
      return {
        is_serviceable: false,
        distance,
        message,
        ...(outlet && { nearest_serviceable_outlet: outlet }),
      };
    },
  );

  app.get<{ Params: { id: string }; Querystring: Query }>(
    '/v1/listings/:id(^\\d+$)',
    async (request): Promise<MerchantDetail> => {
      const { params, query } = request;
      const asked = findRestaurant(Number(params.id));
      if (!asked) throw notFound('This restaurant');
      const closer = isOn(query, 'show_closest_outlet') && outletFor(asked.chainId, query);
      return toDetail((closer && findRestaurant(closer)) || asked, viewOf(request, sandbox));
    },
  );
};

/** The chain's nearest outlet that delivers to the place. */
function outletFor(chainId: number | null, query: Query): number | undefined {
  if (chainId === null) return undefined;
  const place = point(query);
  return restaurants
    .filter((one) => one.chainId === chainId)
    .map((one) => ({ one, distance: roadKilometres(one, place) }))
    .filter(({ one, distance }) => deliversTo(one, distance))
    .sort((a, b) => a.distance - b.distance)[0]?.one.id;
}
