/*
 * Finds eateries and tags for people who are writing, measured from the point in the query, the
 * person's first address or the centre. Eateries come from two searches, the known ones and the
 * unknown ones; the main route pages through the first and hands out the second only on request.
 * Choosing an unknown place goes through namePlace, which gives it an id.
 */
import type { PlaceDetails } from '@/compose/mentions/types';

import type { Eatery } from '../data/eateries';
import { CENTRE, kilometres } from '../data/places';
import { findRestaurant } from '../data/restaurants';
import { tags } from '../data/tags';
import { pageOf } from '../http/paging';
import { isOn, text, type Query } from '../http/query';
import { notFound } from '../http/refusal';
import type { Person } from '../records/people';
import { knownEateries, toHit, unknownEateries } from '../rules/restaurants/eaterySearch';
import { namePlace } from '../rules/restaurants/namedPlaces';
import { pointOf } from '../rules/social/feedOrder';
import type { Feature } from '../sandbox';
import type { Sent } from '../sent';

const PAGE = 20;
const TAGS = 12;
/**
 * Distance from the asked point within which a visited place counts as in town.
 */
const IN_TOWN_KM = 50;

/** Comments search without telling where: then it is where the person lives. */
const placeOf = (query: Query, person: Person | null) =>
  pointOf(query) ?? person?.addresses[0] ?? CENTRE;

/**
 * Spaces leave the search text but not the tag names: "Ice Cream" looks for "icecream" and finds
 * "IceCream". An empty search fits every tag and gives the first 12.
 */
const tagsLike = (query: Query) => {
  const wanted = text(query, 'search_query').trim().toLowerCase().replaceAll(' ', '');
  return tags.filter(({ name }) => name.toLowerCase().includes(wanted)).slice(0, TAGS);
};

/** What people can name in a text: places to eat, and tags. */
export const eateries: Feature = async (app, { sandbox }) => {
  /** The platform's own first. "Load more" asks the map service. */
  app.get<{ Querystring: Query }>('/v1/feed/restaurants', async ({ query, person }) => {
    const { world } = sandbox;
    const here = placeOf(query, person);
    const wanted = text(query, 'query');
    // Needed in both branches: as the result here, or to tell whether asking for more is
    // worthwhile.
    const others = unknownEateries(world, wanted, here);
    // These come as one page of at most 20, and has_next_page ends the loading there.
    if (isOn(query, 'from_places')) {
      return {
        restaurants: others.slice(0, PAGE).map((one) => toHit(one, here, person, false)),
        from_places: true,
        has_next_page: false,
      };
    }
    const page = pageOf(knownEateries(world, wanted, here), query, PAGE);
    const isMember = text(query, 'role') === 'member';
    // With 25 known and 3 unknown eateries, page 2 is the last of the known, yet has_next_page
    // stays true so that the caller goes on to from_places. For role=member it is false there.
    return {
      restaurants: page.items.map((one) => toHit(one, here, person)),
      from_places: false,
      has_next_page: page.hasNext || (!isMember && others.length > 0),
    };
  });

  app.get<{ Querystring: Query }>(
    '/v1/feed/restaurants/places_restaurant_details',
    async ({ query }): Promise<Sent<PlaceDetails>> => {
      const found = namePlace(sandbox.world, text(query, 'place_id'));
      if (!found) throw notFound('This place');
      return { restaurant_id: found.id, name: found.name, merchant_id: null, chain_id: null };
    },
  );

  app.get<{ Querystring: Query }>(
    '/v1/feed/comments/search_restaurant',
    async ({ query, person }) => {
      const here = placeOf(query, person);
      // Known eateries only, cut at 20 and without paging.
      const found = knownEateries(sandbox.world, text(query, 'query'), here);
      return found.slice(0, PAGE).map((one) => toHit(one, here, person));
    },
  );

  /** Where somebody has been lately in this town, then what is near. */
  app.get<{ Querystring: Query }>(
    '/v2/track_restaurants/suggested_restaurants',
    async ({ query, person }) => {
      const { world } = sandbox;
      const here = placeOf(query, person);
      // Newest order first. filter makes a new array, so the sort leaves world.orders in its
      // order. Restaurants that aren't found give undefined, which matches no eatery.
      const visited = world.orders
        .filter(({ personId }) => personId === person?.id)
        .sort((a, b) => b.placedAt - a.placedAt)
        .map(({ restaurantId }) => findRestaurant(restaurantId)?.eateryId);
      // With visited [7, 3, 7], eatery 7 ranks 0 and 3 ranks 1. All others, and visited ones 50 km
      // away or more, rank 3 and come after.
      const rank = (one: Eatery) =>
        visited.includes(one.id) && kilometres(one, here) < IN_TOWN_KM
          ? visited.indexOf(one.id)
          : visited.length;
      // The sort is stable, so eateries of equal rank keep the order in which knownEateries gave
      // them.
      const near = knownEateries(world, '', here).sort((a, b) => rank(a) - rank(b));
      const page = pageOf(near, query);
      return {
        restaurants: page.items.map((one) => toHit(one, here, person)),
        has_next_page: page.hasNext,
      };
    },
  );

  // The two versions differ in form: v2 sends whole tags, v1 only their names.
  app.get<{ Querystring: Query }>('/v2/feed/tags', async ({ query }) => tagsLike(query));
  app.get<{ Querystring: Query }>('/v1/feed/tags', async ({ query }) =>
    tagsLike(query).map(({ name }) => name),
  );
};
