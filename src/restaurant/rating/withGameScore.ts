/*
 * Checks the result of a finished game and lays it over a rating view. `gameScoreOf` comes first,
 * as `withGameScore` expects a score and name that have passed it; the view is copied, not
 * changed.
 */
import type { GameCompletionEvent } from '@/core/util/eventBus';
import { isStringNonEmpty } from '@/core/util/values';

import type { RatedRestaurant } from '../types';
import type { RestaurantRatingView } from './transformRestaurantData';

/** A score that the game has found. */
export interface GameScore {
  score: number;
  name: string;
}

/**
 * Null for a missing score, a score of 0 or an empty name, so callers must handle null before they
 * unlock anything.
 */
export const gameScoreOf = ({ score, name }: GameCompletionEvent): GameScore | null =>
  score && isStringNonEmpty(name) ? { score, name: String(name) } : null;

/** The rating of a restaurant that the game has just unlocked. */
export const withGameScore = <Of extends RatedRestaurant>(
  view: RestaurantRatingView<Of>,
  { score, name }: GameScore,
): RestaurantRatingView<Of> => ({
  ...view,
  nudgeData: {
    ...view.nudgeData,
    type: 'default',
    message: `Yay! you have unlocked the rating of ${name}!`,
    isToTrackMore: false,
    isForGame: false,
    shouldShowGameCompletion: true,
  },
  ratingBadgeData: { value: score, subtitle: 'Your rating', isLocked: false, isInverted: false },
});
