/*
 * Shows the recommended restaurants of a question in a `RestaurantStrip`, and lays a vote button
 * on each picture. The strip does the layout and its own reports; this adds the event for
 * recommendations and passes votes to `actions`.
 */
import { combinedEvents } from '@/core/analytics/combinedEvents';
import type { FeedPost, RecommendedRestaurant } from '@/core/store/socialTypes';
import { memo } from '@/platform/memo';

import type { PostActions } from '../types';
import { RestaurantStrip } from './RestaurantStrip';
import { VoteButton } from './VoteButton';

interface Props {
  post: FeedPost;
  /**
   * May be fewer than `total_recommendations`, which the strip gets too, to count those it doesn't
   * show.
   */
  merchants: readonly RecommendedRestaurant[];
  actions: PostActions;
  onSeeAllPress: () => void;
}

/** What others recommend to somebody who asked, with their votes. */
export const RecommendedList = memo(function RecommendedList({
  post,
  merchants,
  actions,
  onSeeAllPress,
}: Props) {
  // Runs before the strip's own report. The position goes out as it comes, from 0: the first tile
  // is 0 here, but 1 in `post_restaurant_clicked`.
  const onRecommendationClick = (restaurant: RecommendedRestaurant, position: number) => {
    void combinedEvents('recommendation_clicked', {
      Merchant_name: restaurant.name,
      Merchant_ID: restaurant.merchant_id,
      Chain_ID: restaurant.chain_id,
      Post_type: 'Question',
      Post_ID: post.id,
      Attributed_user_ID: post.user_data?.id,
      Upvote_count: restaurant.total_upvotes,
      Recommendation_source: 'Social feed',
      Recommendation_position: position,
      Recommendation_type: 'Restaurant',
      Recommendation_availability: restaurant.available_on_consumer_app ? 'App' : 'Web',
    });
  };
  // With the post's id as key, another post in the same place gets a new strip instead of the old
  // one's state.
  return (
    <RestaurantStrip
      key={post.id}
      post={post}
      restaurants={merchants}
      total={post.total_recommendations}
      actions={actions}
      reportPress={onRecommendationClick}
      onSeeAll={onSeeAllPress}
      coverOf={(restaurant) => (
        <VoteButton restaurant={restaurant} onPress={() => actions.vote(post, restaurant)} />
      )}
    />
  );
});
