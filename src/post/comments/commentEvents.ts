/*
 * Reports a liked comment to analytics, with its text, its media count and the restaurants it
 * names. The type of the post decides how text, count and source are told.
 */
import { combinedEvents } from '@/core/analytics/combinedEvents';
import type { PostType } from '@/core/store/socialTypes';
import { getRestaurantIdsAndRestaurantNames, namedRestaurants } from '@/core/text/mentions';
import { getPostTitle } from '@/core/text/textRuns';

import type { Comment } from '../types';

const NAMES = { simple_post: 'post', question: 'question', list: 'list' } as const;

/**
 * Nobody waits for the report, so the like doesn't depend on it. For a comment that names two
 * restaurants the count is 2 under any type; only a count of none differs.
 */
export function reportCommentLiked(type: PostType, comment: Comment): void {
  const { ids, names } = getRestaurantIdsAndRestaurantNames(comment);
  const count = namedRestaurants(comment).length;
  void combinedEvents('comment_liked', {
    Comment_text: type === 'list' ? comment.body : getPostTitle(comment),
    Post_ID: comment.id,
    Post_type: NAMES[type],
    // Reports tell no restaurants by an empty text, but under lists by a 0.
    Merchant_count: count || (type === 'list' ? 0 : ''),
    Media_count: comment.media_data?.length,
    Merchant_names: names,
    Merchant_IDs: ids,
    Profile_ID: comment.user_id,
    Comment_position: 0,
    Comment_source: type === 'list' ? 'Comment details' : 'Post details',
  });
}
