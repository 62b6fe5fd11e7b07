import { sendLastWish } from '@/core/marks/lastWish';
import { markVoted } from '@/core/marks/marks';
import { apiEndpoints, pathTo } from '@/core/net/endpoints';
import { requestCall } from '@/core/net/requests';
import type { RecommendedRestaurant } from '@/core/store/socialTypes';

import { checkPost } from './fetchPost';
import { changePost, holdPost } from './postRecords';
import { hasOnlyOwnVote } from './voteRules';

type Recommended = Pick<
  RecommendedRestaurant,
  'restaurant_id' | 'user_has_upvoted' | 'total_upvotes'
>;

/**
 * Votes for a restaurant recommended for a question, or takes the person's vote back, whichever it isn't in
 * the row that they pressed. It shows at once. Tells whether a request of this press has done its work.
 */
export async function performVoteAction(slug: string, pressed: Recommended): Promise<boolean> {
  const { restaurant_id } = pressed;
  const isVoted = pressed.user_has_upvoted !== 1;
  const settle = markVoted({ question: slug, restaurant_id }, isVoted);
  const release = holdPost(slug, ['total_recommendations']);

  const action = isVoted ? 'upvote_restaurant' : 'downvote_restaurant';
  const path = pathTo(apiEndpoints.FEED_QUESTIONS, slug, action);
  const thing = `vote ${slug} ${restaurant_id}`;
  const send = () => requestCall(path, { restaurant_id });
  const { isDone, failure } = await sendLastWish({ thing, isOn: isVoted, send, settle });
  if (isDone && hasOnlyOwnVote(pressed)) {
    changePost(slug, ({ total_recommendations: total = 1 }) => ({
      total_recommendations: total - 1,
    }));
  }
  release();
  if (failure) void checkPost(slug, failure);
  return isDone;
}
