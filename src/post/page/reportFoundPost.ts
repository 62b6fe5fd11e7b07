import { triggerSearchOptionClickEvent } from '@/core/analytics/postEvents';
import type { FeedPost } from '@/core/store/socialTypes';
import { store } from '@/core/store/store';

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
    store.getState().cartReducer.userProfile,
  );
