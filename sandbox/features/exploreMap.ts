/*
 * Serves the friends' map: a fixed menu of sorts and filters, markers for the visible piece of
 * map, and a paged list. Both data routes need a signed-in person, take the friends that person
 * has pinned and pass them with the raw query to findPlaces, so map and list narrow places in the
 * same way. The map measures from the middle of the view, the list from the point in the query.
 * Nothing here changes the world.
 */
import type { ExploreRestaurant } from '@/explore/map/types';
import type { SortsAndFilters } from '@/listings/filters/filterTypes';

import { cuisineId, cuisineNames } from '../data/kitchens';
import { kilometres, roadKilometres } from '../data/places';
import { pageOf } from '../http/paging';
import { point, text, type Query } from '../http/query';
import { Refusal } from '../http/refusal';
import { signedIn } from '../http/session';
import {
  findPlaces,
  pinnedBy,
  toFaces,
  toMarkers,
  type FriendsPlace,
  type MapView,
} from '../rules/people/friendsPlaces';
import { factsOf } from '../rules/restaurants/eateryFacts';
import { ratingsOf } from '../rules/restaurants/ratings';
import type { Feature } from '../sandbox';
import type { Sent } from '../sent';
import type { RestaurantPage } from '../types/restaurants';

const group = (
  id: string,
  name: string,
  options: { id: number | string; name: string }[] | null = null,
  is_multiselect = false,
) => ({ id, name, options, is_multiselect, filters: {}, show_on_filters: false });

const sortsAndFilters: Sent<SortsAndFilters> = {
  filters: [
    group('restaurant_type', 'Restaurant Type', [
      { id: 'been_to', name: 'Been to' },
      { id: 'wishlist', name: 'Wishlist' },
    ]),
    group(
      'cuisines',
      'Cuisines',
      cuisineNames.map((name) => ({ id: cuisineId(name), name })),
      true,
    ),
    group('pure_veg', 'Pure veg'),
    group('on_app', 'Delivers with us'),
    group('common_with_me', 'Common with me'),
  ],
  sorts: [
    { id: 'recommended', name: 'Recommended' },
    { id: 'distance', name: 'Distance' },
    { id: 'rating', name: 'Friends’ rating' },
  ],
};

/** A row of the list: what cards show of a restaurant. */
type Row = Pick<RestaurantPage, keyof ExploreRestaurant>;

/**
 * Reads two corners from keys such as map_view[top_left][lat]. All four edges are required: the
 * first one that is missing or not a finite number ends the request with a 422, before any places
 * are looked up.
 */
function viewOf(query: Query): MapView {
  const edge = (corner: string, axis: string) => {
    const value = text(query, `map_view[${corner}][${axis}]`);
    // The text is checked before its number because Number('') is 0, which would pass as a real
    // coordinate. A sent "0" is a non-empty text and stays valid.
    if (!value || !Number.isFinite(Number(value))) {
      throw new Refusal(422, 'Please tell which piece of the map you see.');
    }
    return Number(value);
  };
  return {
    top: edge('top_left', 'lat'),
    left: edge('top_left', 'lon'),
    bottom: edge('bottom_right', 'lat'),
    right: edge('bottom_right', 'lon'),
  };
}

/** Where pinned friends have been or want to go. */
export const exploreMap: Feature = async (app, { sandbox }) => {
  app.get('/v1/feed/explore_friends/sorts_and_filters', async () => sortsAndFilters);

  app.get<{ Querystring: Query }>('/v1/feed/explore_friends', async (request) => {
    const { query } = request;
    const view = viewOf(query);
    // The plain average of opposite edges: top 20 and bottom 18 give latitude 19.
    const centre = { lat: (view.top + view.bottom) / 2, lon: (view.left + view.right) / 2 };
    const friends = pinnedBy(sandbox.world, signedIn(request));
    return toMarkers(findPlaces(friends, query, centre), view);
  });

  app.get<{ Querystring: Query }>('/v1/feed/explore_friends/list_view', async (request) => {
    const { query } = request;
    const person = signedIn(request);
    const { world } = sandbox;
    const here = point(query);
    const away = ({ eatery }: FriendsPlace) => kilometres(eatery, here);
    // Each order turns a place into a number, and smaller numbers come first. That is why the
    // score is negated: a score of 5 becomes -5 and precedes -3.
    const orders: Record<string, (place: FriendsPlace) => number> = {
      distance: away,
      rating: ({ score }) => -score,
    };
    // 'recommended' has no entry above, so it lands in this blend, as does a missing or unknown
    // sort. One friend outweighs four units of distance or four points of score. Distance 8, two
    // friends and score 4 give 2 - 2 - 1 = -1, which precedes distance 2, one friend and score 0
    // at -0.5.
    const order =
      orders[text(query, 'sort_by')] ??
      ((place: FriendsPlace) => away(place) / 4 - place.friends.length - place.score / 4);
    const places = findPlaces(pinnedBy(world, person), query, here);
    // Sorting has to come before paging, or each page would be ordered only within itself.
    const page = pageOf(
      places.toSorted((a, b) => order(a) - order(b)),
      query,
    );
    return {
      results: page.items.map((place): Row => {
        // The friends' block joins the row only when the query asks for the wishlist. Otherwise
        // false is spread, which adds no key.
        const { id, name, locality, cuisines, cost_for_two } = factsOf(place.eatery);
        return {
          ...{ id, name, locality, cuisines, cost_for_two },
          ...ratingsOf(world, place.eatery, person),
          ...(text(query, 'status') === 'wishlist' && {
            friends_experience_details: {
              friends: toFaces(place.friends),
              friends_avg_rating: null,
              total_friends: place.friends.length,
            },
          }),
          distance: String(roadKilometres(place.eatery, here)),
        };
      }),
      has_next_page: page.hasNext,
    };
  });
};
