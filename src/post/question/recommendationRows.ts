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

/** The restaurants that the person's own answer names, each with their vote. */
export const namedBy = (answer: Comment): RecommendedRestaurant[] =>
  namedRestaurants(answer).flatMap((named) => {
    const restaurant = { ...named, ...named.merchant_info };
    const row = { restaurant_id: restaurant.id, total_upvotes: 1, user_has_upvoted: 1 };
    return readRecommendedRestaurant({ ...restaurant, ...row }) ?? [];
  });

/** The rows that `others` lack. */
export function missingIn(
  others: readonly RecommendedRestaurant[],
  rows: readonly RecommendedRestaurant[],
): RecommendedRestaurant[] {
  const known = new Set(others.map(keyOfRow));
  return rows.filter((row) => !known.has(keyOfRow(row)));
}
