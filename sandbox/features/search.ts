/*
 * Answers a search by turning the typed words into restaurants, dishes and posts, either as full
 * results or as short suggestions while somebody types. Both routes trim and lower-case the words
 * first and answer with empty lists when nothing is left. Merchants are found first, and their
 * menus are then searched for dishes, so a dish turns up only through a merchant that was found.
 * For suggestions, a request about the feed takes its own branch and returns before restaurants,
 * cuisines or dishes are looked at.
 */
import type {
  FoundDish,
  SearchResults,
  SearchSuggestion,
  SearchSuggestions,
} from '@/search/searchTypes';

import { logoPicture } from '../data/pictures';
import { findRestaurant } from '../data/restaurants';
import { text, type Query } from '../http/query';
import { cuisineList } from '../rules/restaurants/cuisines';
import { foundDishes } from '../rules/restaurants/foundDishes';
import { findMerchants } from '../rules/restaurants/listing';
import type { Merchant } from '../rules/restaurants/merchants';
import { searchFeed } from '../rules/social/feedSearch';
import { beginsIn } from '../rules/textMatch';
import { viewOf } from '../rules/view';
import type { Feature } from '../sandbox';
import type { Sent } from '../sent';

type Suggestion = Sent<SearchSuggestion>;

/** Neither a post nor a person. */
const NEITHER = { post_type: null, record_type: null, username: null };

/** The most dishes that are found in one menu: other kitchens cook them, too. */
const MOST_OF_A_MENU = 5;

/**
 * Goes through the merchants in the order given, so the caller decides whose dishes come first
 * when the list is cut later. Each id must belong to a known restaurant, as the lookup is not
 * checked for a miss.
 */
const dishHits = (merchants: readonly Merchant[], wanted: string): Sent<FoundDish>[] =>
  merchants.flatMap(({ id, name }) =>
    foundDishes(findRestaurant(id)!, wanted)
      .slice(0, MOST_OF_A_MENU)
      .map((dish) => ({
        pos_item_id: dish.posId,
        name: dish.name,
        image: dish.picture,
        item_attribute: dish.attribute,
        display_item_price: dish.price,
        merchant: { id, name },
      })),
  );

/** The outlets of a chain are one suggestion: the nearest stands for all. */
function uniqueByName<T extends { name: string }>(items: readonly T[]): T[] {
  // Adding to a set returns the set, which counts as true, so the first item of a name passes and
  // later ones drop out. The order of the input therefore decides which one stays.
  const names = new Set<string>();
  return items.filter(({ name }) => !names.has(name) && names.add(name));
}

export const search: Feature = async (app, { sandbox }) => {
  app.get<{ Querystring: Query }>(
    '/v2/search/results',
    async (request): Promise<Sent<SearchResults>> => {
      const wanted = text(request.query, 'search_query').trim().toLowerCase();
      if (!wanted) return { merchants: [], dishes: [], feeds: [] };
      const query = { ...request.query, search_query: wanted };
      // The cleaned words replace the raw ones while the other parameters of the request still
      // apply to the merchants.
      const found = findMerchants(viewOf(request, sandbox), query);
      // A dish is there to be added.
      const openFirst = [...found].sort(
        (a, b) => Number(b.currently_available) - Number(a.currently_available),
      );
      // Merchants keep the order in which they were found; only the dishes follow the order with
      // open kitchens first. With 5 dishes at most from one menu, a full list of 40 draws on at
      // least 8 menus.
      return {
        merchants: found.slice(0, 40),
        dishes: dishHits(openFirst, wanted).slice(0, 40),
        feeds: searchFeed(sandbox.world, wanted, request.person).slice(0, 30),
      };
    },
  );

  app.get<{ Querystring: Query }>(
    '/v2/search/suggestions',
    async (request): Promise<Sent<SearchSuggestions>> => {
      const wanted = text(request.query, 'search_query').trim().toLowerCase();
      if (!wanted) return { suggestions: [] };
      if (text(request.query, 'entity') === 'feed') {
        // A person is known by user id, anything else by its slug. NEITHER is spread first so that
        // the fields which fit the hit overwrite its nulls.
        const names = searchFeed(sandbox.world, wanted, request.person).map((hit): Suggestion =>
          hit.record_type === 'User'
            ? {
                ...NEITHER,
                record_type: hit.record_type,
                type: 'Feed',
                id: hit.user_id,
                name: hit.display_name,
                username: hit.username,
                image_url: hit.image_url,
              }
            : {
                ...NEITHER,
                type: 'Feed',
                id: hit.slug,
                name: hit.title,
                image_url: '',
                post_type: hit.post_type,
              },
        );
        return { suggestions: names.slice(0, 10) };
      }
      // Only the words are passed on here, so other parameters in the query string do not narrow
      // the merchants as they do for results.
      const found = findMerchants(viewOf(request, sandbox), { search_query: wanted });
      const restaurants = uniqueByName(found.filter(({ name }) => beginsIn(name, wanted))).map(
        ({ id, name }): Suggestion => ({
          ...NEITHER,
          type: 'Restaurant',
          id,
          name,
          image_url: logoPicture(findRestaurant(id)!),
        }),
      );
      const cuisines = cuisineList
        .filter(({ name }) => beginsIn(name, wanted))
        .map(({ id, name, image }): Suggestion => ({
          ...NEITHER,
          type: 'Cuisine',
          id,
          name,
          image_url: image,
        }));
      // Dishes come from the merchants found, including those whose own name did not pass the
      // filter above.
      const dishes = uniqueByName(dishHits(found, wanted)).map(
        ({ pos_item_id, name, image }): Suggestion => ({
          ...NEITHER,
          type: 'Dish',
          id: pos_item_id,
          name,
          image_url: image,
        }),
      );
      // Each kind has its own limit, so many dishes cannot push out a cuisine: 3 + 5 + 5 makes 13
      // suggestions at most.
      return {
        suggestions: [...cuisines.slice(0, 3), ...restaurants.slice(0, 5), ...dishes.slice(0, 5)],
      };
    },
  );
};
