import { combinedEvents } from '@/core/analytics/combinedEvents';
import type { AppNavigation } from '@/core/navigation/screens';
import type { FeedPost } from '@/core/store/socialTypes';
import { namedRestaurants } from '@/core/text/mentions';
import { postEventProperties } from '@/feed/events/postEventProperties';
import {
  postMerchantFeedSource,
  postMerchantPerformanceEvents,
} from '@/feed/events/restaurantEvents';

/** The restaurants that the text names came into view with it. */
export function reportNamedRestaurants(post: FeedPost, navigation: AppNavigation): void {
  for (const merchant of namedRestaurants(post)) {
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
