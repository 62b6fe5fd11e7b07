import type { Verdict } from '@/ui/rating/ratings';

/** So many restaurants that somebody likes unlock their own ratings. */
export const MAX_BEEN_CARDS = 5;

/** "1 more restaurant" */
export function missingRestaurants(liked: number): string {
  const missing = MAX_BEEN_CARDS - liked;
  return `${missing} more restaurant${missing === 1 ? '' : 's'}`;
}

/** Only who liked the place is told how many are missing. */
export const showsProgress = (liked: number, ratingId: Verdict): boolean =>
  ratingId === 'liked' && liked < MAX_BEEN_CARDS;
