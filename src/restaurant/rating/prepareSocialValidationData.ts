/*
 * Turns the friends listed for a restaurant into a sentence, their pictures and an average. The
 * names and the ending are separate parts so that they can be styled differently, and the ending
 * follows from the average through `getRatingId`.
 */
import { isViewer } from '@/core/session/viewer';
import { joinNames } from '@/core/util/nameLists';
import { RATING_ID } from '@/ui/rating/ratings';
import { getRatingId } from '@/ui/rating/RatingUtils';

import type { RatedRestaurant } from '../types';

/** A line about the friends who know a restaurant. */
export interface SocialValidation {
  /**
   * To be joined without a separator: the second text brings its own leading space.
   */
  titleParts: { text: string; type: 'bold' | 'regular' }[];
  /** Of the friends who have a picture. */
  userImages: string[];
  /**
   * The label appears only when `total_friends` is above 1, as one friend's rating is no average.
   */
  ratingInfo: { value: number | null; label: 'AVG' | null };
}

/** What friends thought, by their average. It follows their names. */
const EXPERIENCES = {
  [RATING_ID.good]: ' had a great experience.',
  [RATING_ID.ok]: ' had an average experience.',
  [RATING_ID.bad]: ' didn’t have a good time here.',
  [RATING_ID.noRating]: ' wishlisted this place.',
} as const;

export function prepareSocialValidationData({
  friends_experience_details: details,
}: RatedRestaurant): SocialValidation | null {
  // Covers missing details as well as an empty list, so the code below has at least one friend.
  if (!details?.friends.length) return null;
  const { friends, friends_avg_rating: average = null, total_friends: total } = details;
  // The viewer becomes "You" before blank names are dropped, and so stays in the sentence even
  // without a display name.
  const names = friends
    .map(({ id, display_name }) => (isViewer(id) ? 'You' : display_name))
    .filter((name) => name.trim());
  return {
    titleParts: [
      { text: joinNames(names, total), type: 'bold' },
      { text: EXPERIENCES[getRatingId(average)], type: 'regular' },
    ],
    userImages: friends.flatMap(({ image_url }) => (image_url?.trim() ? [image_url] : [])),
    ratingInfo: { value: average, label: total > 1 ? 'AVG' : null },
  };
}
