/*
 * Fills the home screen with categories, banners, explore sections and several short lists of
 * restaurants. Most routes turn the request into a view, ask findMerchants for matches and cut the
 * result; what differs is the filters and whether unreachable places are dropped. Categories,
 * banners and sections come from constant tables, whose filters also go to the app so that a tap
 * can open the full listing. Only the previously ordered list reads the world's orders.
 */
import type { MerchantCategory } from '@/home/types';

import { cuisineId, findDish } from '../data/kitchens';
import { bannerPicture, cardPicture, dishPicture } from '../data/pictures';
import { findRestaurant } from '../data/restaurants';
import { orderType, text, type Query } from '../http/query';
import { findMerchants } from '../rules/restaurants/listing';
import { toMerchant, type Merchant, type View } from '../rules/restaurants/merchants';
import { viewOf } from '../rules/view';
import type { Feature } from '../sandbox';
import type { Sent } from '../sent';
import type { Banner, ExploreSection } from '../types/listings';

/**
 * Gives a filter object whose value is a list of ids. As a query the list becomes one text joined
 * by commas, so ids 3 and 7 turn into "3,7".
 */
const cuisines = (...names: string[]) => ({ cuisines: names.map(cuisineId) });

/**
 * Each filter object serves twice: it picks the category's own restaurants and is sent along with
 * them. The order here also sets the ids, which are positions counted from 1.
 */
const CATEGORIES: readonly (readonly [title: string, filters: Record<string, unknown>])[] = [
  ['Lowest prices, we promise', { morsle_exclusive: true }],
  ['Biryani o’clock', cuisines('Biryani')],
  ['Breakfast till noon', cuisines('South Indian', 'Cafe', 'Bakery')],
  ['Easy on the pocket', { pocket_friendly: true }],
  ['Something sweet', cuisines('Desserts', 'Bakery')],
  ['Pure veg favourites', { pure_veg: true }],
];

/** The words by which a drawn banner is found, and what a tap on it filters by. Its text is in the picture. */
const BANNERS: readonly (readonly [words: string, filters: Record<string, unknown>])[] = [
  ['Biryani', cuisines('Biryani')],
  ['Offers', { has_offers: true }],
  ['Pizza', cuisines('Pizza', 'Italian')],
  ['Breakfast', cuisines('South Indian', 'Cafe')],
  ['Desserts', cuisines('Desserts', 'Bakery')],
  ['Healthy', cuisines('Healthy Food', 'Salads')],
];

/**
 * Builds a section from a dish, whose picture serves both the card and the page. Fields in page
 * replace the defaults as a whole and are not merged: a section with its own filters has to repeat
 * order_type, or it would lose it.
 */
const section = (
  id: number,
  title: string,
  card_title: string,
  dish: string,
  page: Partial<ExploreSection> = {},
): ExploreSection => ({
  id,
  title,
  category_type: 'explore_section',
  card_title,
  card_icon: cardPicture(findDish(dish)),
  page_title: card_title,
  page_subtitle: '',
  page_icon: dishPicture(findDish(dish)),
  page_bg_color: '',
  filters: { order_type: 'delivery' },
  ...page,
});

const SECTIONS: readonly ExploreSection[] = [
  section(1, 'offers', 'Offers', 'Smashed Chicken Burger'),
  section(2, 'new', 'New here', 'Tonkotsu Ramen'),
  section(3, 'gourmet', 'Gourmet', 'Salmon Nigiri (4 pcs)'),
  section(4, 'healthy', 'Eat clean', 'Grilled Chicken Salad', {
    page_title: 'Eat clean, feel great',
    page_subtitle: 'Bowls, salads and millets that love you back',
    page_bg_color: '#E9F7EF',
    filters: { order_type: 'delivery', cuisines: cuisineId('Healthy Food') },
  }),
  section(5, 'pocket', 'Under ₹300', 'Vada Pav', {
    page_title: 'Big taste, small bill',
    page_subtitle: 'A meal for two under ₹300',
    page_bg_color: '#FCF8D6',
    filters: { order_type: 'delivery', pocket_friendly: true },
  }),
];

/** Filters as a listing's query carries them. */
const asQuery = (filters: Record<string, unknown>): Query =>
  Object.fromEntries(Object.entries(filters).map(([key, value]) => [key, String(value)]));

/**
 * Drops places that can't deliver to the viewer, except for take-away, where delivery doesn't
 * matter and everything passes.
 */
const onlyReachable = ({ orderType: mode }: View, merchants: Merchant[]): Merchant[] =>
  merchants.filter((merchant) => mode === 'take_away' || merchant.delivery_possible);

export const home: Feature = async (app, { sandbox }) => {
  app.get<{ Querystring: Query }>(
    '/v1/morsle_categories',
    async (request): Promise<Sent<MerchantCategory>[]> => {
      const view = viewOf(request, sandbox);
      // Ids are given before empty categories are removed, so each keeps its id whatever the
      // others hold. If the second is empty, the ids run 1, 3, 4 and so on. Reachability is
      // checked before the cut to eight, so unreachable places don't use up slots.
      return CATEGORIES.map(([title, filters], index) => ({
        id: index + 1,
        title,
        merchants: onlyReachable(view, findMerchants(view, asQuery(filters))).slice(0, 8),
        filters,
      })).filter(({ merchants }) => merchants.length > 0);
    },
  );

  app.get<{ Querystring: Query }>('/v1/morsle_banners', async (request): Promise<Banner[]> => {
    // Takes the first gourmet restaurant that is open now. With no match, star is undefined and
    // only the drawn banners are sent.
    const [star] = findMerchants(viewOf(request, sandbox), { gourmet: 'true', open_now: 'true' });
    const banners: Omit<Banner, 'id'>[] = BANNERS.map(([words, filters]) => ({
      title: null,
      description: null,
      image_url: bannerPicture(words),
      is_clickable: true,
      filters,
    }));
    if (star) {
      banners.push({
        title: star.name,
        description: `${star.cuisines[0]} worth dressing up for`,
        image_url: star.background_image_url,
        is_clickable: true,
        // Only this one passes, so that a tap opens it at once.
        filters: { merchant_id: star.id },
      });
    }
    // Numbered last, so the ids have no gaps: the six drawn banners get 1 to 6, and the star, if
    // there is one, gets 7.
    return banners.map((banner, index) => ({ id: index + 1, ...banner }));
  });

  app.get('/v1/relevance_listings/menu_page_explore_sections', async () => SECTIONS);

  /** The lists that are a filtered listing, cut short. */
  const lists: Record<string, Query> = {
    top_picks: {},
    new_on_morsle_merchants: { new_on_morsle: 'true' },
    gourmet_merchants: { gourmet: 'true' },
    offer_merchants: { has_offers: 'true' },
  };
  // Each key becomes the last part of a path, so renaming a key moves its route. A new entry is
  // all that another such list needs.
  for (const [name, query] of Object.entries(lists)) {
    app.get(`/v1/relevance_listings/${name}`, async (request) => {
      const view = viewOf(request, sandbox);
      // Closed restaurants go before the cut, so the limit of 10 or 30 counts open ones only.
      // Unlike the categories, these lists aren't narrowed by reachability here.
      const open = findMerchants(view, query).filter((merchant) => merchant.currently_available);
      return { merchants: open.slice(0, name === 'top_picks' ? 10 : 30) };
    });
  }

  app.get('/v1/relevance_listings/previously_ordered', async (request) => {
    const view = viewOf(request, sandbox);
    // The filter makes a new array, so sorting in place leaves the world's orders as they are.
    const ordered = sandbox.world.orders
      .filter(({ personId }) => personId === request.person?.id)
      .sort((a, b) => b.placedAt - a.placedAt)
      .map(({ restaurantId }) => restaurantId);
    // The set keeps the first appearance, which is the latest order because of the sort. Orders
    // from A, B and A again, newest first, give A, B. Every ordered restaurant must still exist in
    // the data, as the assertion does no check.
    const merchants = [...new Set(ordered)].map((id) => toMerchant(findRestaurant(id)!, view));
    return { merchants: onlyReachable(view, merchants) };
  });

  app.get<{ Querystring: Query }>(
    '/v1/relevance_listings/merchants_similar_to_just_viewed',
    async (request) => {
      const view = viewOf(request, sandbox);
      const viewed = findRestaurant(Number(text(request.query, 'merchant_id')));
      // A missing or unknown merchant_id gives an empty list instead of an error.
      if (!viewed) return { merchants: [] };
      // Likeness means sharing the viewed kitchen's first cuisine; its further cuisines are
      // ignored.
      const query = {
        cuisines: String(cuisineId(viewed.kitchen.cuisines[0])),
        order_type: orderType(request.query),
      };
      // Compared by name rather than id, so other outlets with the same name are left out along
      // with the viewed one. This happens before the cut, so eight others can still be shown.
      const similar = onlyReachable(view, findMerchants(view, query)).filter(
        ({ name }) => name !== viewed.name,
      );
      return { merchants: similar.slice(0, 8) };
    },
  );
};
