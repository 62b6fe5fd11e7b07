/*
 * Reports a newly created comment together with the restaurants that its text mentions.
 */
import { combinedEvents } from '@/core/analytics/combinedEvents';
import type { Id } from '@/core/store/types';
import { getRestaurantIdsAndRestaurantNames, type MarkedText } from '@/core/text/mentions';
import { getPostTitle } from '@/core/text/textRuns';

import { merchantCount } from './postEventProperties';

interface CreatedComment extends MarkedText {
  feed_post_id?: Id;
  media_data?: readonly unknown[];
}

/** The backend has a new comment. `source` tells where it was written, if not under its post. */
export function triggerCommentCreatedEvent(comment: CreatedComment, source?: 'Game'): void {
  const { ids, names } = getRestaurantIdsAndRestaurantNames(comment);
  // Without a source the spread adds nothing, so the key `Comment_source` is absent instead of
  // undefined. The media count is undefined, not 0, when the comment has no `media_data`.
  void combinedEvents('comment_created', {
    Comment_text: getPostTitle(comment),
    Post_ID: comment.feed_post_id,
    Merchant_IDs: ids,
    Merchant_names: names,
    Merchant_count: merchantCount(ids),
    Media_count: comment.media_data?.length,
    ...(source && { Comment_source: source }),
  });
}
