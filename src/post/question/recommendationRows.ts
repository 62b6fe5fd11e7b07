import { readRecommendedRestaurant, type RecommendedRestaurant } from '@/core/store/socialTypes';
import { namedRestaurants } from '@/core/text/mentions';

import type { ListedComment } from '../comments/useCommentsFromFeed';
import type { Comment } from '../types';

/** The page's list shows restaurants or comments. */
export type QuestionRow = RecommendedRestaurant | ListedComment;

export const isRestaurant = (row: QuestionRow): row is RecommendedRestaurant =>
  'restaurant_id' in row;

/** What tells the restaurants of a question apart. */
export const keyOfRow = ({ restaurant_id: id }: Pick<RecommendedRestaurant, 'restaurant_id'>) =>
  String(id);

/** The rows with the votes that the person gives by now, whatever the replies said. All keep their places. */
export const withVotes = (
  rows: readonly RecommendedRestaurant[],
  areVoted: readonly boolean[],
): RecommendedRestaurant[] =>
  rows.flatMap((row, index) => {
    const hasVote = areVoted[index] ? 1 : 0;
    if (row.user_has_upvoted === hasVote) return row;
    const votes = row.total_upvotes + (hasVote ? 1 : -1);
    // Without a vote it is no recommendation any more.
    return votes > 0 ? { ...row, user_has_upvoted: hasVote, total_upvotes: votes } : [];
  });

/** The restaurants that the person's own answer names, each with their vote. */
export const namedBy = (answer: Comment): RecommendedRestaurant[] =>
  namedRestaurants(answer).flatMap((named) => {
    const restaurant = { ...named, ...named.merchant_info };
    const row = { restaurant_id: restaurant.id, total_upvotes: 1, user_has_upvoted: 1 };
    return readRecommendedRestaurant({ ...restaurant, ...row }) ?? [];
  });

/** Those of `rows` that `others` lack. */
export function missingIn(
  others: readonly RecommendedRestaurant[],
  rows: readonly RecommendedRestaurant[],
): RecommendedRestaurant[] {
  const known = new Set(others.map(keyOfRow));
  return rows.filter((row) => !known.has(keyOfRow(row)));
}
