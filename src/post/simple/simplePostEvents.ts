import { combinedEvents } from '@/core/analytics/combinedEvents';
import type { AppNavigation } from '@/core/navigation/screens';
import { viewer } from '@/core/session/viewer';
import type { FeedPost } from '@/core/store/socialTypes';
import { mentionsOf } from '@/core/text/mentions';
import { postEventProperties } from '@/feed/events/postEventProperties';
import {
  postMerchantFeedSource,
  postMerchantPerformanceEvents,
} from '@/feed/events/restaurantEvents';

/** The restaurants that the text names came into view with it. */
export function reportNamedRestaurants(post: FeedPost, navigation: AppNavigation): void {
  for (const merchant of Object.values(mentionsOf(post).Restaurant ?? {})) {
    postMerchantPerformanceEvents('post_restaurant_shown', {
      post,
      merchant,
      position: 0,
      source: postMerchantFeedSource(navigation),
    });
  }
}

/** The post as it was before the like. */
export const reportPostLike = (before: FeedPost): void =>
  void combinedEvents('post_liked', {
    ...postEventProperties(before, 'liked'),
    Post_source: 'Post page',
    Status: '',
  });

export function reportPostShare(post: FeedPost): void {
  void combinedEvents('pop_up_shown', {
    Pop_up_type: 'Share drawer - popup',
    Pop_up_page: 'Post details',
  });
  void combinedEvents('post_shared', {
    ...postEventProperties(post, 'liked'),
    Post_time: post.created_date,
    Post_source: 'Post page',
    Share_destination: '',
  });
  void combinedEvents('invite_link_share_cta_clicked', {
    User_ID: viewer()?.id,
    Source: 'Feed page',
  });
}
