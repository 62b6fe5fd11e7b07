import { apiEndpoints, pathTo } from '@/core/net/endpoints';
import { requestCall } from '@/core/net/requests';
import { onSessionEnd } from '@/core/session/sessionEnd';
import type { RecommendedRestaurant } from '@/core/store/socialTypes';
import type { Id } from '@/core/store/types';

import { changePost, holdPost, postOf } from './postRecords';

interface Voted {
  restaurant_id: Id;
  user_has_upvoted: 0 | 1;
  total_upvotes: number;
}

interface Votes {
  /** What the backend has. */
  confirmed: RecommendedRestaurant[];
  /** Restaurants whose vote or its removal is on its way. */
  running: Id[];
  release: () => void;
}

/** By question. */
const votes = new Map<string, Votes>();
onSessionEnd(() => votes.clear());

/** The restaurants after one more vote for one of them, or after the person's own was taken back. */
const flipVote = <Restaurant extends Voted>(
  restaurants: readonly Restaurant[],
  restaurantId: Id,
): Restaurant[] =>
  restaurants.map((one) => {
    if (String(one.restaurant_id) !== String(restaurantId)) return one;
    const voted = one.user_has_upvoted === 1;
    return {
      ...one,
      user_has_upvoted: voted ? 0 : 1,
      total_upvotes: one.total_upvotes + (voted ? -1 : 1),
    };
  });

/** Those without a vote leave, those with most come first. Equal ones stay in their order. */
const sortUpdatedRestaurantList = <Restaurant extends Pick<Voted, 'total_upvotes'>>(
  restaurants: readonly Restaurant[],
): Restaurant[] =>
  restaurants
    .filter(({ total_upvotes: count }) => count > 0)
    .sort((a, b) => b.total_upvotes - a.total_upvotes);

const afterVote = (restaurants: RecommendedRestaurant[], id: Id) =>
  sortUpdatedRestaurantList(flipVote(restaurants, id));

const isSame = (id: Id) => (other: Id) => String(id) === String(other);

/**
 * Votes for a restaurant recommended for a question, or takes the person's vote back. The question's
 * `merchants` show it at once, and return to what they were when the backend refuses. True when it has
 * the vote; null when the press didn't count, since one for the same restaurant is on its way.
 * `showInList` does the same to a list of its own that a page may have.
 */
export async function performVoteAction(
  slug: string,
  { restaurant_id: id, user_has_upvoted: voted, total_upvotes: count }: Voted,
  showInList?: (hasVote: 0 | 1) => void,
): Promise<boolean | null> {
  if (votes.get(slug)?.running.some(isSame(id))) return null;
  const vote = votes.get(slug) ?? begin(slug);
  vote.running = [...vote.running, id];
  show(slug, vote);
  showInList?.(voted === 1 ? 0 : 1);

  const action = voted === 1 ? 'downvote_restaurant' : 'upvote_restaurant';
  const { status } = await requestCall(pathTo(apiEndpoints.FEED_QUESTIONS, slug, action), {
    restaurant_id: id,
  });
  if (!status) showInList?.(voted);
  if (votes.get(slug) !== vote) return status;

  if (status) {
    vote.confirmed = afterVote(vote.confirmed, id);
    const isLast = voted === 1 && count === 1;
    if (isLast)
      changePost(slug, ({ total_recommendations: total = 1 }) => ({
        total_recommendations: total - 1,
      }));
  }
  vote.running = vote.running.filter((other) => !isSame(id)(other));
  show(slug, vote);
  if (vote.running.length === 0) {
    votes.delete(slug);
    vote.release();
  }
  return status;
}

function begin(slug: string): Votes {
  const begun = {
    confirmed: postOf(slug)?.merchants ?? [],
    running: [],
    release: holdPost(slug),
  };
  votes.set(slug, begun);
  return begun;
}

const show = (slug: string, { confirmed, running }: Votes): void =>
  changePost(slug, { merchants: running.reduce(afterVote, confirmed) });
