import { triggerSearchOptionClickEvent } from '@/core/analytics/postEvents';
import { viewer } from '@/core/session/viewer';
import type { FeedPost } from '@/core/store/socialTypes';

import type { HorizontalFeedParams } from '../types';

const OPTIONS = { simple_post: 'Posts', question: 'Reccos', list: 'Lists' } as const;

/** Tells when a result of the feed's search has led to a post, or to one that is swiped on to from there. */
export function reportFoundPost(
  post: FeedPost,
  {
    isFromFeedSearch,
    cardPosition,
  }: Pick<HorizontalFeedParams, 'isFromFeedSearch' | 'cardPosition'>,
  /** Among the posts that one swipes through: only the first was among the results. */
  position = 0,
): void {
  if (!isFromFeedSearch) return;
  triggerSearchOptionClickEvent(
    {
      ...post,
      optionType: OPTIONS[post.post_type],
      pageSource: 'Post page',
      cardPosition: position === 0 ? (cardPosition ?? '') : '',
      searchedUserName: '',
      searchedUserId: '',
      totalFollowers: '',
      totalFollowings: '',
    },
    viewer(),
  );
}
