import { markVoted } from '@/core/marks/marks';
import { apiEndpoints, pathTo } from '@/core/net/endpoints';
import { requestCall } from '@/core/net/requests';
import { onPersonLeft } from '@/core/session/person';
import type { RecommendedRestaurant } from '@/core/store/socialTypes';

import { checkPost } from './fetchPost';
import { changePost, holdPost, postOf } from './postRecords';

type Recommended = Pick<
  RecommendedRestaurant,
  'restaurant_id' | 'user_has_upvoted' | 'total_upvotes'
>;

interface Votes {
  /** What the backend has. */
  confirmed: RecommendedRestaurant[];
  /** Ids of the restaurants whose vote or its removal is on its way. */
  running: string[];
  release: () => void;
}

/** By question. */
const votes = new Map<string, Votes>();
onPersonLeft(() => votes.clear());

/** Without the person's vote the restaurant leaves the question. */
export const hasOnlyOwnVote = (restaurant: Omit<Recommended, 'restaurant_id'>): boolean =>
  restaurant.user_has_upvoted === 1 && restaurant.total_upvotes === 1;

/** With one more vote, or without the person's own. */
function flipVote(restaurant: RecommendedRestaurant): RecommendedRestaurant {
  const voted = restaurant.user_has_upvoted === 1;
  return {
    ...restaurant,
    user_has_upvoted: voted ? 0 : 1,
    total_upvotes: restaurant.total_upvotes + (voted ? -1 : 1),
  };
}

/** Those without a vote leave, those with most come first. Equal ones stay in their order. */
const afterVote = (restaurants: RecommendedRestaurant[], id: string): RecommendedRestaurant[] =>
  restaurants
    .map((one) => (String(one.restaurant_id) === id ? flipVote(one) : one))
    .filter(({ total_upvotes: count }) => count > 0)
    .sort((a, b) => b.total_upvotes - a.total_upvotes);

/**
 * Votes for a restaurant recommended for a question, or takes the person's vote back. The question's
 * `merchants` show it at once, and return to what they were when the backend refuses. True when it has
 * the vote; null when the press didn't count, since one for the same restaurant is on its way.
 */
export async function performVoteAction(
  slug: string,
  restaurant: Recommended,
): Promise<boolean | null> {
  const { restaurant_id, user_has_upvoted: voted } = restaurant;
  const id = String(restaurant_id);
  if (votes.get(slug)?.running.includes(id)) return null;
  const vote = votes.get(slug) ?? begin(slug);
  vote.running = [...vote.running, id];
  show(slug, vote);
  const settle = markVoted({ question: slug, restaurant_id }, voted !== 1);

  const action = voted === 1 ? 'downvote_restaurant' : 'upvote_restaurant';
  const { status, message } = await requestCall(pathTo(apiEndpoints.FEED_QUESTIONS, slug, action), {
    restaurant_id,
  });
  settle(status);
  if (votes.get(slug) !== vote) return status;

  if (status) {
    vote.confirmed = afterVote(vote.confirmed, id);
    if (hasOnlyOwnVote(restaurant)) {
      changePost(slug, ({ total_recommendations: total = 1 }) => ({
        total_recommendations: total - 1,
      }));
    }
  }
  vote.running = vote.running.filter((other) => other !== id);
  show(slug, vote);
  if (vote.running.length === 0) {
    votes.delete(slug);
    vote.release();
  }
  if (!status) void checkPost(slug, message);
  return status;
}

function begin(slug: string): Votes {
  const begun = {
    confirmed: postOf(slug)?.merchants ?? [],
    running: [],
    release: holdPost(slug, ['merchants', 'total_recommendations']),
  };
  votes.set(slug, begun);
  return begun;
}

const show = (slug: string, { confirmed, running }: Votes): void =>
  changePost(slug, { merchants: running.reduce(afterVote, confirmed) });
