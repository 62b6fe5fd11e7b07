import { triggerSearchOptionClickEvent } from '@/core/analytics/postEvents';
import { viewer } from '@/core/session/viewer';
import type { FeedPost } from '@/core/store/socialTypes';

/** A result of the feed's search has led here; the position is that of the pressed result. */
export const reportFoundPost = (post: FeedPost, cardPosition: number | '' = ''): void =>
  triggerSearchOptionClickEvent(
    {
      ...post,
      optionType: post.post_type === 'question' ? 'Reccos' : 'Posts',
      pageSource: 'Post page',
      cardPosition,
      searchedUserName: '',
      searchedUserId: '',
      totalFollowers: '',
      totalFollowings: '',
    },
    viewer(),
  );
