/*
 * Turns presses on a question's restaurants into navigation, votes and analytics events. A vote
 * press goes straight to the backend or, when it would take away a restaurant's only vote, waits
 * for a confirmation whose state is held here. Both ways end in the same `vote`, which reports and
 * calls back after the backend has accepted.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { mayTakePart } from '@/auth/socialGate';
import { onMerchantCardClickEvent } from '@/core/analytics/postEvents';
import type { AppNavigation } from '@/core/navigation/screens';
import type { FeedPost, RecommendedRestaurant } from '@/core/store/socialTypes';
import {
  postMerchantFeedSource,
  postMerchantPerformanceEvents,
} from '@/feed/events/restaurantEvents';
import { hasOnlyOwnVote } from '@/feed/voteRules';
import { navigateToRestaurantDetails } from '@/listings/navigateToRestaurantDetails';

import { reportedRow, reportRecommendationPress, reportRecommendationVote } from './questionEvents';
import type { useRecommendations } from './useRecommendations';

interface Pressed {
  restaurant: RecommendedRestaurant;
  index: number;
}

/** What presses on the restaurants recommended for a question do. */
export function useRestaurantPresses(
  post: FeedPost,
  sendVote: ReturnType<typeof useRecommendations>['vote'],
  /** The backend has it; the restaurant as it was before. */
  onVoted: (before: RecommendedRestaurant) => void,
) {
  const navigation = useNavigation<AppNavigation>();
  // The restaurant that waits for confirmation; null keeps the dialog closed. Its index is kept
  // too, because the report after the vote needs it.
  const [toRemove, setToRemove] = useState<Pressed | null>(null);

  async function vote({ restaurant, index }: Pressed): Promise<void> {
    // A vote that didn't get through is neither reported nor passed on.
    if (!(await sendVote(restaurant))) return;
    reportRecommendationVote(post, restaurant, index);
    onVoted(restaurant);
  }

  return {
    open(restaurant: RecommendedRestaurant, index: number): void {
      // A second press of a burst.
      if (!navigation.isFocused()) return;
      // `id` belongs to the recommendation and goes into the events; the details page is opened by
      // `restaurant_id`.
      const { id, restaurant_id: restaurantId } = restaurant;
      reportRecommendationPress(post, restaurant, index);
      navigateToRestaurantDetails(
        navigation,
        { restaurantId, merchantData: { ...restaurant, postId: post.id } },
        { id, type: 'Feed::QuestionRecommendation' },
      );
      onMerchantCardClickEvent({
        source: 'Question reccos',
        id: post.id,
        recommendedId: id,
        recommendedPosition: index,
      });
      postMerchantPerformanceEvents('post_restaurant_clicked', {
        post,
        merchant: restaurant,
        position: reportedRow(index) + 1,
        source: postMerchantFeedSource(navigation),
      });
    },
    pressVote(restaurant: RecommendedRestaurant, index: number): void {
      if (!mayTakePart(navigation)) return;
      if (hasOnlyOwnVote(restaurant)) setToRemove({ restaurant, index });
      else void vote({ restaurant, index });
    },
    /** For `RemoveUpvote`: asks before a restaurant loses its only vote, and with it its place. */
    removal: {
      isShowModal: toRemove !== null,
      onRequestClose: () => setToRemove(null),
      onRemove() {
        // Closes the dialog at once instead of after the request. `toRemove` is a constant of this
        // render, so the next line still finds the restaurant in it.
        setToRemove(null);
        if (toRemove) void vote(toRemove);
      },
    },
  };
}
