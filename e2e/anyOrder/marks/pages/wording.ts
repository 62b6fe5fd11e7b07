import type { FeedPost, RecommendedRestaurant } from '@/core/store/socialTypes';
import { namedRestaurants } from '@/core/text/mentions';

/** What pages show of posts, in words that can be compared with what the backend has. */

/** Such as "71001:3* 71002:1": the person's own votes have a star. */
export const wordVotes = (rows: readonly RecommendedRestaurant[] = []): string =>
  rows
    .map((row) => `${row.restaurant_id}:${row.total_upvotes}${row.user_has_upvoted ? '*' : ''}`)
    .sort()
    .join(' ');

export const wordLike = (isLiked: boolean, likes: number): string =>
  `${isLiked ? 'liked' : 'not liked'}, ${likes}`;

export const wordPostLike = ({ liked_by_user: isLiked, total_likes: likes }: FeedPost): string =>
  wordLike(isLiked === 1, likes);

/** The restaurants of a list. */
export const wordHeld = (list: FeedPost): string =>
  namedRestaurants(list)
    .map(({ id }) => id)
    .sort()
    .join(' ');
