import { StackActions } from '@react-navigation/native';

import { onPageViewLikedUsers } from '@/core/analytics/postEvents';
import type { AppNavigation } from '@/core/navigation/screens';
import type { FeedPost } from '@/core/store/socialTypes';
import { store } from '@/core/store/store';

/** Who likes a post, from its own page. */
export function openLikers(navigation: AppNavigation, post: FeedPost): void {
  // A second press of a burst.
  if (!navigation.isFocused()) return;
  navigation.dispatch(StackActions.push('UsersLike', { slug: post.slug }));
  const { userProfile } = store.getState().cartReducer;
  onPageViewLikedUsers({ userProfile, postData: post, source: 'Post details page' });
}
