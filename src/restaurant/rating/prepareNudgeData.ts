import { MAX_BEEN_CARDS } from '@/lists/track/beenToProgress';
import { RATING_ID } from '@/ui/rating/ratings';

import type { RatedRestaurant } from '../types';

/** What explains the rating of a restaurant, or tells how to unlock it. */
export interface RatingNudge {
  /** Somebody's own rating, a locked one, the game that unlocks it, or a match score. */
  type: 'default' | 'locked' | 'game' | 'generic';
  score: number | null;
  /** The bubble opens by itself when the restaurant arrives. */
  openByDefault: boolean;
  message?: string;
  /** Under the badge. */
  subtitle: string;
  /** The bubble leads to where people tell of their visits. */
  isToTrackMore: boolean;
  /** The bubble holds the game. */
  isForGame: boolean;
  /** The game has just found the score. */
  shouldShowGameCompletion?: boolean;
}

/** So many restaurants with the same rating unlock it. */
const NEEDED = {
  [RATING_ID.good]: MAX_BEEN_CARDS,
  [RATING_ID.ok]: 2,
  [RATING_ID.bad]: 2,
  [RATING_ID.noRating]: 0,
} as const;

const howToMatch = 'Add and rank at least 5 restaurants to unlock the match score.';

/** How many more restaurants the person has to rate as this one. */
function countMissing({ track_restaurant, been_to_count: counts }: RatedRestaurant): number {
  const rating = track_restaurant?.restaurant?.rating;
  if (!rating) return 0;
  // The backend may not count by rating: then all visits count.
  const count = counts[rating] || Object.values(counts).reduce((sum, one) => sum + one, 0);
  return Math.max(0, NEEDED[rating] - count);
}

function howToUnlock(rating: string | undefined, missing: number): string {
  const more = `Add ${missing} more ${missing > 1 ? 'restaurants' : 'restaurant'}`;
  return rating === RATING_ID.good
    ? `${more} you like to unlock rating.`
    : `${more} with same experience to unlock the rating.`;
}

type Rule = Omit<RatingNudge, 'isToTrackMore' | 'isForGame'>;

/** The first that applies counts. A score of 0 is none. */
function chooseNudge(restaurant: RatedRestaurant): Rule {
  const { personalised_score: ownScore, match_score: matchScore, list_type } = restaurant;
  const isTracked = list_type === 'been_to';
  const subtitle = isTracked ? 'Unlock rating' : 'Unlock match score';
  const missing = countMissing(restaurant);

  if (ownScore) {
    return {
      type: 'default',
      score: ownScore,
      openByDefault: false,
      subtitle: 'Your rating',
      message:
        'This rating is based on how you ranked this restaurant compared to others on your been to list.',
    };
  }
  if (missing > 0) {
    const rating = restaurant.track_restaurant?.restaurant?.rating;
    const message = isTracked ? howToUnlock(rating, missing) : howToMatch;
    return { type: 'locked', score: null, openByDefault: true, subtitle, message };
  }
  if (isTracked) return { type: 'game', score: null, openByDefault: true, subtitle };
  if (matchScore) {
    return {
      type: 'generic',
      score: matchScore,
      openByDefault: false,
      subtitle: 'Match score',
      message:
        "This score predicts how much you'll like a restaurant based on places you've added and rated.",
    };
  }
  return { type: 'locked', score: null, openByDefault: true, subtitle, message: howToMatch };
}

export function prepareNudgeData(restaurant: RatedRestaurant): RatingNudge {
  const nudge = chooseNudge(restaurant);
  return { ...nudge, isToTrackMore: nudge.type === 'locked', isForGame: nudge.type === 'game' };
}
