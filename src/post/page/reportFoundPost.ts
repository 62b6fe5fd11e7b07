import { triggerSearchOptionClickEvent } from '@/core/analytics/postEvents';
import type { FeedPost } from '@/core/store/socialTypes';
import { store } from '@/core/store/store';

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
    store.getState().cartReducer.userProfile,
  );
