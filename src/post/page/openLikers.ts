import { StackActions } from '@react-navigation/native';

import { onPageViewLikedUsers } from '@/core/analytics/postEvents';
import type { AppNavigation } from '@/core/navigation/screens';
import { viewer } from '@/core/session/viewer';
import type { FeedPost } from '@/core/store/socialTypes';

/** Who likes a post, from its own page. */
export function openLikers(navigation: AppNavigation, post: FeedPost): void {
  // A second press of a burst.
  if (!navigation.isFocused()) return;
  navigation.dispatch(StackActions.push('UsersLike', { slug: post.slug }));
  onPageViewLikedUsers({ userProfile: viewer(), postData: post, source: 'Post details page' });
}
