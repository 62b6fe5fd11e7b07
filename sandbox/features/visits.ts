/*
 * Keeps each person's wishlist and the places they have been to, and shows both lists on profiles.
 * Saving a visit ties the two together: the place leaves the wishlist, and a place already visited
 * cannot be wished for. Liked visits are counted towards the number that opens scoring, after
 * which rounds of comparison are played through their own route. Lists show the owner's entries
 * together with the status that the same place has for whoever is looking.
 */
import type { BeenToResult } from '@/lists/types';

import { findEatery } from '../data/eateries';
import { CENTRE, roadKilometres, type Point } from '../data/places';
import type { SentMedia } from '../data/postSeed';
import { findRestaurant } from '../data/restaurants';
import { pageOf } from '../http/paging';
import type { Query } from '../http/query';
import { notFound, Refusal } from '../http/refusal';
import { signedIn } from '../http/session';
import type { Person } from '../records/people';
import { deliveredTo } from '../rules/orders/orders';
import { findProfile } from '../rules/people/profiles';
import { playRound } from '../rules/restaurants/comparison';
import { knownEatery, namePlace } from '../rules/restaurants/namedPlaces';
import {
  hasBeenTo,
  isVerdict,
  LIKED_FOR_SCORES,
  likedBy,
  scoreOf,
  trackStatus,
  visitTo,
} from '../rules/restaurants/visits';
import { pointOf } from '../rules/social/feedOrder';
import { toggled } from '../rules/social/toggled';
import { uploadedMedia } from '../rules/social/uploads';
import type { Feature } from '../sandbox';
import type { Sent } from '../sent';
import type { BeenToEntry, ListedRestaurant, WishlistEntry } from '../types/visits';
import type { World } from '../world';

interface WishlistForm {
  entity_id?: unknown;
  entity_class?: string;
  event_type?: string;
}

/** About a restaurant that somebody has ordered from, the app says less: no note and no photos. */
interface VisitForm {
  restaurant_id?: unknown;
  place_id?: string;
  rating?: string;
  comment?: string;
  media_data?: SentMedia[];
}

/**
 * The most past orders that one answer asks about.
 */
const ASKED_ABOUT = 5;

/**
 * The id means something different for each kind. A merchant's id is first turned into the id of
 * its eatery, since wishlists and visits are kept by eatery. An unknown kind gives undefined,
 * which the route answers as not found.
 */
function eateryOf(world: World, { entity_id: id, entity_class: kind }: WishlistForm) {
  if (kind === 'Restaurant') return knownEatery(world, id);
  if (kind === 'Merchant') return knownEatery(world, findRestaurant(Number(id))?.eateryId);
  return kind === 'Google Place' ? namePlace(world, id) : undefined;
}

/** Restaurants that somebody has ordered from and said nothing about, the latest first. */
function untold(world: World, person: Person): Sent<BeenToResult>['past_ordered_restaurants'] {
  const ordered = deliveredTo(world, person)
    .sort((a, b) => b.placedAt - a.placedAt)
    .map(({ restaurantId }) => findRestaurant(restaurantId)!);
  // A set keeps the first appearance, so after the sort each restaurant holds the place of its
  // latest order. Those already visited go before the cut, so they do not use up any of the five.
  return [...new Set(ordered)]
    .filter(({ eateryId }) => !hasBeenTo(person, eateryId))
    .slice(0, ASKED_ABOUT)
    .map(({ eateryId, name, lat, lon }) => ({ id: eateryId, name, lat, lon }));
}

/**
 * The eatery must exist, as a miss is not checked for. The distance is by road from the given
 * point.
 */
function listed(eateryId: number, here: Point): ListedRestaurant {
  const eatery = findEatery(eateryId)!;
  return {
    name: eatery.name,
    location: eatery.locality.name,
    distance: roadKilometres(eatery, here),
  };
}

/** What people save, where they have been, and which place they like better. */
export const visits: Feature = async (app, { sandbox }) => {
  app.post<{ Body: WishlistForm }>('/v2/track_restaurants/wishlist', async (request) => {
    const person = signedIn(request);
    const { body } = request;
    const eatery = eateryOf(sandbox.world, body);
    if (!eatery) throw notFound('This restaurant');
    if (body.event_type !== 'add' && body.event_type !== 'remove') {
      throw new Refusal(422, 'event_type is "add" or "remove".');
    }
    // Only adding is refused for a visited place; removing it still goes through.
    if (body.event_type === 'add' && hasBeenTo(person, eatery.id)) {
      throw new Refusal(422, 'You have been there already.');
    }
    // The last argument is the state wanted, not a flip, so the event decides the outcome and not
    // what the list held before.
    person.wishlist = toggled(person.wishlist, eatery.id, body.event_type === 'add');
    return { message: 'Your wishlist is up to date.' };
  });

  /** It never says no by its status: a `message` does. */
  app.post<{ Body: VisitForm }>(
    '/v2/track_restaurants/been_to',
    async (request): Promise<Sent<BeenToResult>> => {
      const person = signedIn(request);
      const { world } = sandbox;
      const { restaurant_id: id, place_id: placeId, rating, comment, media_data } = request.body;
      // A function and not a value, because the numbers must be counted when the answer is built:
      // a refusal counts the visits as they were, a success counts the new one as well.
      const progress = () => {
        const liked = likedBy(person).length;
        return {
          liked_been_to_count: liked,
          been_to_count_left_for_review: Math.max(0, LIKED_FOR_SCORES - liked),
          past_ordered_restaurants: untold(world, person),
        };
      };
      // Has the same shape as a success, with the place set to null and the reason in the message,
      // so a client can read both alike.
      const refuse = (message: string) => ({
        ...progress(),
        restaurant_id: null,
        message,
        eligible_for_restaurant_review: false,
        name: null,
        location: null,
        lat: null,
        lon: null,
      });
      if (!isVerdict(rating)) return refuse('Please tell us how it was.');
      // Stays undefined when no media were sent, which later means that the earlier photos are
      // kept. An empty list counts as sent.
      const media = media_data && uploadedMedia(world, media_data);
      const eatery = placeId ? namePlace(world, placeId) : knownEatery(world, id);
      if (!eatery) return refuse('We don’t know this restaurant.');

      const before = visitTo(person, eatery.id);
      // A first visit starts from these blanks; a repeated one starts from what was stored. That
      // lets the lines below fall back on one source in both cases.
      const visit = before ?? { eateryId: eatery.id, note: '', media: [], score: null };
      // Note and media keep their earlier values when left out, while the time is renewed on each
      // save. A score belongs to a liked place only: changing the verdict drops it, and liking the
      // place again later starts without one.
      const news = {
        at: world.clock.now.epoch,
        rating,
        note: comment ?? visit.note,
        media: media ?? visit.media,
        score: rating === 'liked' ? visit.score : null,
      };
      // An existing visit is changed in place, so a person has one entry for an eatery however
      // often it is saved.
      if (before) Object.assign(before, news);
      else person.beenTo.push({ ...visit, ...news });
      // Having been there ends the wish; this keeps the rule that the wishlist route checks before
      // it adds.
      person.wishlist = toggled(person.wishlist, eatery.id, false);
      // Built after the visit is stored. Somebody one short of LIKED_FOR_SCORES who likes a new
      // place therefore gets 0 left and is eligible at once, unless the visit already has a score.
      return {
        ...progress(),
        restaurant_id: eatery.id,
        message: null,
        eligible_for_restaurant_review:
          rating === 'liked' && news.score === null && likedBy(person).length >= LIKED_FOR_SCORES,
        name: eatery.name,
        location: eatery.locality.name,
        lat: eatery.lat,
        lon: eatery.lon,
      };
    },
  );

  app.post<{ Body: { current_restaurant?: unknown; selected_restaurant?: unknown } }>(
    '/v2/track_restaurants/comparative_game',
    async (request) => {
      const { current_restaurant: current, selected_restaurant: selected } = request.body;
      // Null and a missing field both mean that no restaurant was chosen. They are caught before
      // the conversion, which would turn null into 0 and undefined into NaN.
      const choice = selected === null || selected === undefined ? null : Number(selected);
      return playRound(sandbox.world, signedIn(request), Number(current), choice);
    },
  );

  app.get<{ Params: { id: string }; Querystring: Query }>(
    '/v1/feed/profiles/:id(^\\d+$)/been_to',
    async ({ params, query, person }) => {
      const owner = findProfile(sandbox.world, params.id);
      // Latest visits first, sorted in a copy so that the owner's list stays in its stored order.
      const page = pageOf(
        owner.beenTo.toSorted((a, b) => b.at - a.at),
        query,
      );
      // The score is the owner's, the status that of the person looking. Distances start from the
      // point in the query, or from CENTRE without one. The total counts the whole list, not the
      // page.
      return {
        been_to: page.items.map((visit): BeenToEntry => ({
          id: visit.eateryId,
          restaurant_id: String(visit.eateryId),
          score: scoreOf(owner, visit),
          restaurant: listed(visit.eateryId, pointOf(query) ?? CENTRE),
          current_user_status: trackStatus(person, visit.eateryId),
        })),
        total_results: owner.beenTo.length,
        has_next_page: page.hasNext,
      };
    },
  );

  app.get<{ Params: { id: string }; Querystring: Query }>(
    '/v1/feed/profiles/:id(^\\d+$)/wishlist',
    async ({ params, query, person }) => {
      const owner = findProfile(sandbox.world, params.id);
      // Read from the end of the stored list, again in a copy.
      const page = pageOf(owner.wishlist.toReversed(), query);
      return {
        wishlist: page.items.map((id): WishlistEntry => {
          // The distance is sent twice, inside the restaurant and beside it, and both come from
          // this one calculation.
          const restaurant = listed(id, pointOf(query) ?? CENTRE);
          return {
            id,
            restaurant_id: String(id),
            restaurant,
            distance: restaurant.distance,
            status: trackStatus(owner, id),
            current_user_status: trackStatus(person, id),
          };
        }),
        total_results: owner.wishlist.length,
        has_next_page: page.hasNext,
      };
    },
  );
};
