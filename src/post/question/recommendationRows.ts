import { readRecommendedRestaurant, type RecommendedRestaurant } from '@/core/store/socialTypes';
import type { Id } from '@/core/store/types';
import { namedRestaurants } from '@/core/text/mentions';

import type { ListedComment } from '../comments/useCommentsFromFeed';
import type { Comment } from '../types';

type Rows = readonly RecommendedRestaurant[];

/** The page's list shows restaurants or comments. */
export type QuestionRow = RecommendedRestaurant | ListedComment;

export const isRestaurant = (row: QuestionRow): row is RecommendedRestaurant =>
  'restaurant_id' in row;

/** What tells the restaurants of a question apart. */
export const keyOfRow = ({ restaurant_id: id }: Pick<RecommendedRestaurant, 'restaurant_id'>) =>
  String(id);

/** The rows with the person's vote for a restaurant, or without it. All keep their places. */
export const withVote = (rows: Rows, restaurantId: Id, hasVote: 0 | 1): Rows =>
  rows.map((row) =>
    keyOfRow(row) !== String(restaurantId) || row.user_has_upvoted === hasVote
      ? row
      : {
          ...row,
          user_has_upvoted: hasVote,
          total_upvotes: Math.max(0, row.total_upvotes + (hasVote ? 1 : -1)),
        },
  );

/** The restaurants that the person's own answer names, each with their vote. */
function namedBy(answer: Comment): RecommendedRestaurant[] {
  return namedRestaurants(answer).flatMap((named) => {
    const restaurant = { ...named, ...named.merchant_info };
    const row = { restaurant_id: restaurant.id, total_upvotes: 1, user_has_upvoted: 1 };
    return readRecommendedRestaurant({ ...restaurant, ...row }) ?? [];
  });
}

/** The rows after the person's answer: what it names has their vote, and comes last if it is new. */
export function withAnswer(rows: Rows, answer: Comment): Rows {
  const named = namedBy(answer);
  const known = new Set(rows.map(keyOfRow));
  return [
    ...named.reduce((voted, { restaurant_id: id }) => withVote(voted, id, 1), rows),
    ...named.filter((row) => !known.has(keyOfRow(row))),
  ];
}
