import { triggerSearchOptionClickEvent } from '@/core/analytics/postEvents';
import { viewer } from '@/core/session/viewer';
import type { FeedPost } from '@/core/store/socialTypes';

const OPTIONS = { simple_post: 'Posts', question: 'Reccos', list: 'Lists' } as const;

/** A result of the feed's search has led here; the position is that of the pressed result. */
export const reportFoundPost = (post: FeedPost, cardPosition: number | '' = ''): void =>
  triggerSearchOptionClickEvent(
    {
      ...post,
      optionType: OPTIONS[post.post_type],
      pageSource: 'Post page',
      cardPosition,
      searchedUserName: '',
      searchedUserId: '',
      totalFollowers: '',
      totalFollowings: '',
    },
    viewer(),
  );
