import { combinedEvents } from '@/core/analytics/combinedEvents';
import type { FeedPost, RecommendedRestaurant } from '@/core/store/socialTypes';

import { postEventProperties } from './postEventProperties';

/** Whether a restaurant takes orders here, as votes and recommendations report it. */
export function getOrderingAvailabilitySource({
  available_on_consumer_app: isAvailable,
}: { available_on_consumer_app?: boolean | null } = {}): 'App' | 'Web' | 'None' {
  if (isAvailable === undefined || isAvailable === null) return 'None';
  return isAvailable ? 'App' : 'Web';
}

/** A vote for a recommended restaurant was counted, or taken back: both as they were before. */
export function reportVote(
  post: FeedPost,
  restaurant: RecommendedRestaurant,
  source: string,
  tagNames: readonly string[] = [],
): void {
  const event =
    restaurant.user_has_upvoted === 1 ? 'post_restaurant_downvoted' : 'post_restaurant_upvoted';
  void combinedEvents(event, {
    ...postEventProperties(post, 'restaurant'),
    Post_source: source,
    Merchant_ID: restaurant.merchant_id,
    Chain_ID: restaurant.chain_id,
    Merchant_name: restaurant.name,
    Upvote_count: restaurant.total_upvotes,
    Cuisines: restaurant.cuisines,
    Cost_for_two: restaurant.cost_for_two,
    Available_for_ordering: getOrderingAvailabilitySource(restaurant),
    Restaurant_card_position: post.merchants?.findIndex(({ id }) => id === restaurant.id),
    Quick_filter_name: tagNames.join(','),
  });
}
