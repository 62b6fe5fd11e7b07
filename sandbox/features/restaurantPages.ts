/*
 * Shows the page of a place to eat and takes in what people add to it. Both page routes build the
 * same answer and differ only in where the id comes from. Additions pass through pageFor, which
 * checks the account, finds the place and hands back the record of additions, which the handlers
 * then change in place. Cuisines and costs are stored as not approved, while photos and videos go
 * to the front of the media.
 */
import type { CommunityDetail, FriendRating } from '@/restaurant/types';

import type { Eatery } from '../data/eateries';
import { cuisineId, cuisineNames } from '../data/kitchens';
import { pageOf } from '../http/paging';
import { text, type Query } from '../http/query';
import { notFound, Refusal } from '../http/refusal';
import { signedIn } from '../http/session';
import type { Person } from '../records/people';
import { additionsTo } from '../rules/restaurants/additions';
import { knownEatery } from '../rules/restaurants/namedPlaces';
import { toRestaurantPage } from '../rules/restaurants/restaurantPage';
import { friendsAt, scoreFor } from '../rules/social/opinions';
import { uploadedMedia } from '../rules/social/uploads';
import type { Feature } from '../sandbox';
import type { Sent } from '../sent';

/**
 * Most fields are unknown because they come straight from the request. The handlers check or
 * convert them before they are stored.
 */
interface AdditionForm {
  user_restaurants?: {
    user_id?: unknown;
    restaurant_id?: unknown;
    attribute_name?: unknown;
    attribute_value?: unknown;
    media?: { type?: unknown; url?: unknown };
  };
}

/** Cuisines come by their numbers, and are shown by their names. */
function namesOfCuisines(ids: unknown): string[] {
  // A number that matches no cuisine leaves undefined in the list, and a value that is no list
  // gives an empty one. Either refuses the whole request, so one wrong number among three is
  // enough. After that check the cast below holds.
  const names = Array.isArray(ids)
    ? ids.map((id) => cuisineNames.find((name) => cuisineId(name) === Number(id)))
    : [];
  if (names.length === 0 || names.includes(undefined)) {
    throw new Refusal(422, 'Please choose cuisines from the list.');
  }
  return names as string[];
}

/**
 * "600" and " 600 " both become "600". An empty string counts as 0 and is refused, as are "0",
 * "99.5" and "abc".
 */
function costOf(typed: unknown): string {
  const cost = Number(typed);
  if (!Number.isInteger(cost) || cost <= 0) throw new Refusal(422, 'Please enter a cost for two.');
  return String(cost);
}

/** What people know of a place to eat, and what they add to it. */
export const restaurantPages: Feature = async (app, { sandbox }) => {
  // Turns an unknown place into a 404, so that callers always go on with a real one.
  const eateryWith = (id: unknown): Eatery => {
    const eatery = knownEatery(sandbox.world, id);
    if (!eatery) throw notFound('This restaurant');
    return eatery;
  };

  app.get<{ Params: { id: string } }>(
    '/v1/feed/restaurants/:id(^\\d+$)',
    async ({ params, person }) => toRestaurantPage(sandbox.world, eateryWith(params.id), person),
  );

  app.get<{ Querystring: Query }>(
    '/v1/feed/explore_friends/restaurant_details',
    async ({ query, person }) =>
      toRestaurantPage(sandbox.world, eateryWith(text(query, 'id')), person),
  );

  app.get<{ Querystring: Query }>('/v1/feed/explore_friends/friends_ratings', async (request) => {
    const person = signedIn(request);
    const { query } = request;
    const status = text(query, 'status');
    // Also narrows the type to the two words that friendsAt is given.
    if (status !== 'been_to' && status !== 'wishlist') {
      throw new Refusal(422, 'status is "been_to" or "wishlist".');
    }
    // Looks the place up even though only its id is needed, so an unknown one is refused instead
    // of giving an empty list.
    const { id } = eateryWith(text(query, 'restaurant_id'));
    const page = pageOf(friendsAt(sandbox.world, person, id, status), query);
    // The count covers all places where the friend has been, while the score is for this one only.
    return {
      results: page.items.map((friend): Sent<FriendRating> => ({
        id: friend.id,
        display_name: friend.displayName,
        username: friend.username,
        image_url: friend.imageUrl,
        total_been_to_count: friend.beenTo.length,
        personalised_score: scoreFor(friend, id),
      })),
      has_next_page: page.hasNext,
    };
  });

  /** The page that somebody adds to. Nobody does that in the name of others. */
  const pageFor = (person: Person, { user_restaurants: form = {} }: AdditionForm) => {
    // A missing form becomes {}, whose user_id turns into NaN. That equals no id, so it is refused
    // here, before the place is looked up.
    if (Number(form.user_id) !== person.id) throw new Refusal(403, 'This is not your account.');
    const eatery = eateryWith(form.restaurant_id);
    return { form, eatery, additions: additionsTo(sandbox.world, eatery) };
  };

  /** Waits for the moderators, who take their time. */
  app.post<{ Body: AdditionForm }>('/v1/feed/user_restaurants', async (request) => {
    const { form, eatery, additions } = pageFor(signedIn(request), request.body);
    const { attribute_name: name, attribute_value: value } = form;
    if (name !== 'cuisines' && name !== 'cost_for_two') {
      throw new Refusal(422, 'attribute_name is "cuisines" or "cost_for_two".');
    }
    // Only gaps can be filled: cuisines while the list is empty, a cost while it is null.
    if (name === 'cuisines' ? eatery.cuisines.length > 0 : eatery.spend !== null) {
      throw new Refusal(422, 'We know that already, thank you.');
    }
    // The value is checked while this object is built, so a refusal leaves nothing behind.
    // Cuisines are kept as a list of names, a cost as a string.
    const detail: Sent<CommunityDetail> = {
      attribute_name: name,
      attribute_value: name === 'cuisines' ? namesOfCuisines(value) : costOf(value),
      approved: false,
    };
    additions.details.push(detail);
    return detail;
  });

  /** Shows at once. */
  app.post<{ Body: AdditionForm }>('/v2/feed/user_restaurants', async (request) => {
    const person = signedIn(request);
    const { form, additions } = pageFor(person, request.body);
    // Without media both are undefined, and the check below refuses them.
    const { type, url } = form.media ?? {};
    if ((type !== 'photos' && type !== 'video') || !/\/uploads\//.test(String(url))) {
      throw new Refusal(422, 'Please upload a photo or video first.');
    }
    // One entry goes in, so one file is expected back. The last part of the address is its name:
    // "/uploads/7-a.jpg" gives "7-a.jpg".
    const [file] = uploadedMedia(sandbox.world, [
      {
        media_name: String(url).split('/').at(-1)!,
        media_type: type === 'photos' ? 'image' : 'video',
        media_url: String(url),
      },
    ]);
    // Goes to the front, so the newest comes first, unlike the details above, which are added at
    // the end.
    additions.media.unshift({ author: person.id, at: sandbox.world.clock.now.epoch, file: file! });
    return { approved: false, media: { type, url: file!.media_url } };
  });
};
