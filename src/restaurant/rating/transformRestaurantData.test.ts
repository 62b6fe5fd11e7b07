/*
 * Checks how a restaurant as the backend sends it becomes the view that cards and pages show. Each
 * case passes through `readRestaurantDetails` first, so the defaults of the reader are tested
 * together with the transformation. The tables cover the choice of nudge with its badge, then the
 * sentence about friends; the last test covers the renamed fields.
 */
import { setUserProfile } from '@/core/store/cartSlice';
import { store } from '@/core/store/store';

import { readRestaurantDetails } from '../types';
import { transformRestaurantData } from './transformRestaurantData';

/**
 * `fields` comes last and may replace the id or name. The reader can return undefined, hence the
 * `!`; the id given here keeps it from doing so.
 */
const view = (fields: object) =>
  transformRestaurantData(readRestaurantDetails({ id: 71014, name: 'Toit', ...fields })!);

/**
 * A restaurant on the been-to list with a rating. `others` is spread last, so it can add scores or
 * override what stands before it.
 */
const visited = (rating: string, been_to_count: object | null, others = {}) => ({
  list_type: 'been_to',
  track_restaurant: { restaurant: { rating, comment: null }, media: null },
  been_to_count,
  ...others,
});
/**
 * The ending for ratings other than "liked", which has a wording of its own.
 */
const more = 'with same experience to unlock the rating.';
const match = 'Add and rank at least 5 restaurants to unlock the match score.';

// The needed number minus the count gives the message: 5 - 3 = 2 more for "liked", 2 - 1 = 1 more
// for "neutral". A count of 0 falls back to the sum of all counts, so `{ liked: 1, disliked: 0 }`
// also leaves 2 - 1 = 1. With `{ liked: 1, neutral: 1 }` the sum is 2, nothing is missing, and the
// game appears. The row with `list_type: null` is still short of 4 restaurants and stays locked
// despite its match score of 6.
test.each([
  // Somebody's own score comes before everything else.
  [visited('liked', { liked: 1 }, { personalised_score: 8.2, match_score: 6 }), 'default', 8.2],
  [visited('liked', { liked: 3 }), 'locked', 'Add 2 more restaurants you like to unlock rating.'],
  [visited('liked', { liked: 4 }), 'locked', 'Add 1 more restaurant you like to unlock rating.'],
  [visited('neutral', { liked: 9, neutral: 1 }), 'locked', `Add 1 more restaurant ${more}`],
  // Without a count for the rating all visits count, and "no_rating" needs none.
  [visited('disliked', { liked: 1, disliked: 0 }), 'locked', `Add 1 more restaurant ${more}`],
  [visited('disliked', { liked: 1, neutral: 1 }), 'game', undefined],
  [visited('disliked', null), 'locked', `Add 2 more restaurants ${more}`],
  [visited('no_rating', null), 'game', undefined],
  [visited('liked', { liked: 5 }, { personalised_score: 0, match_score: 6 }), 'game', undefined],
  [{ ...visited('liked', { liked: 1 }), list_type: null, match_score: 6 }, 'locked', match],
  [{ list_type: 'wishlist', match_score: 7.8 }, 'generic', 7.8],
  [{ list_type: 'wishlist', match_score: 0 }, 'locked', match],
  [{}, 'locked', match],
])('%j is %s: %s', (fields, type, scoreOrMessage) => {
  const { nudgeData, ratingBadgeData, tracked } = view(fields);
  const isScored = type === 'default' || type === 'generic';
  // Only locked and game rows use this; scored ones have fixed subtitles.
  const unlock = tracked ? 'Unlock rating' : 'Unlock match score';
  expect(nudgeData).toMatchObject({
    type,
    openByDefault: !isScored,
    isToTrackMore: type === 'locked',
    isForGame: type === 'game',
  });
  // In the game rows the expected value is undefined, which checks that no message is set.
  expect(isScored ? nudgeData.score : nudgeData.message).toBe(scoreOrMessage);
  expect(ratingBadgeData).toEqual({
    value: isScored ? scoreOrMessage : null,
    subtitle: { default: 'Your rating', generic: 'Match score' }[type] ?? unlock,
    isInverted: type === 'generic',
    isLocked: !isScored,
  });
});

/**
 * The ids differ in type, a number here and a string below, as the reader accepts both.
 */
const anu = { id: 5, display_name: 'Anu', image_url: 'https://a/anu.png' };
/**
 * The blank address must not reach `userImages`.
 */
const ravi = { id: '6', display_name: 'Ravi', image_url: ' ' };

// The others are the total minus the names shown: 4 - 1 = 3 for Ravi alone, 5 - 2 = 3 for Ravi and
// the viewer. A null average reads as a wishlist entry, and a total of 1 drops the "AVG" label.
test.each([
  [[anu, ravi], 2, 8, 'You and Ravi had a great experience.', 'AVG'],
  [[ravi], 4, null, 'Ravi and 3 others wishlisted this place.', 'AVG'],
  [[ravi], 1, 7.5, 'Ravi had an average experience.', null],
  [[ravi, anu], 5, 3.5, 'Ravi, You, and 3 others didn’t have a good time here.', 'AVG'],
])('%j of %d friends who give %s: %s', (friends, total_friends, average, line, label) => {
  // Makes Anu, whose id is 5, the viewer, so her name turns into "You". The store is shared, so
  // this has to happen before `view` runs.
  store.dispatch(setUserProfile({ id: 5 }));
  const details = { friends, total_friends, friends_avg_rating: average };
  const { socialData } = view({ friends_experience_details: details });
  expect(socialData).toMatchObject({ ratingInfo: { value: average, label } });
  expect(socialData!.titleParts.map(({ text }) => text).join('')).toBe(line);
  expect(socialData!.userImages).toEqual(
    friends.some(({ id }) => id === anu.id) ? [anu.image_url] : [],
  );
});

// A cost of 0 has to survive as 0, since only a missing cost becomes null.
test('tells the rest of a restaurant in words of its own', () => {
  const fields = {
    cuisines: ['Thai', 'Malay', 'Indian'],
    cost_for_two: 0,
    locality: 'Indiranagar',
  };
  const restaurant = view({ ...fields, list_type: 'wishlist', distance: 2 });
  expect(restaurant).toMatchObject({
    name: 'Toit',
    merchantId: 71014,
    cuisines: 'Thai, Malay & Indian',
    costForTwo: 0,
    outletName: 'Indiranagar',
    isSaved: true,
    tracked: false,
    socialData: null,
  });
  // `toMatchObject` ignores extra properties, so the removal of the old field needs a check of its
  // own.
  expect(restaurant).not.toHaveProperty('locality');
});
