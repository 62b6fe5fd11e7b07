import type { Voted } from '@/core/marks/marks';
import type { RecommendedRestaurant } from '@/core/store/socialTypes';

/** Without the person's vote the restaurant leaves the question. */
export const hasOnlyOwnVote = ({
  user_has_upvoted: hasVote,
  total_upvotes: votes,
}: Pick<RecommendedRestaurant, 'user_has_upvoted' | 'total_upvotes'>): boolean =>
  hasVote === 1 && votes === 1;

/** What the rows told of the person's votes, for the store of marks. */
export const votesOf = (question: string, rows: readonly RecommendedRestaurant[]): Voted[] =>
  rows.map(({ restaurant_id, user_has_upvoted }) => ({
    question,
    restaurant_id,
    user_has_upvoted,
  }));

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
