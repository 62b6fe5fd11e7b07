/*
 * Turns what happens on a question's page into analytics events: rows that came into view, likes,
 * tags, and presses and votes on restaurants. Callers pass the post or restaurant as it was before
 * a like or vote, and the functions here derive both the kind of event and the new count from it.
 * Calling them with the changed record would reverse the event and count the change twice.
 * Positions go through `reportedRow`, so that they agree across events.
 */
import { combinedEvents } from '@/core/analytics/combinedEvents';
import type { AppNavigation } from '@/core/navigation/screens';
import type { FeedPost, RecommendedRestaurant } from '@/core/store/socialTypes';
import { postEventProperties } from '@/feed/events/postEventProperties';
import { postShownEventsOnItemChanged } from '@/feed/events/restaurantEvents';
import { getOrderingAvailabilitySource } from '@/feed/events/voteEvents';
import type { ShownRow } from '@/platform/longList/types';

import { isRestaurant, type QuestionRow } from './recommendationRows';

/** Reports count the question and the tabs above the restaurants as rows, too. */
const ROWS_ABOVE = 2;

/** What reports call the position of a restaurant or comment in the page's list, from 0. */
export const reportedRow = (index: number): number => index + ROWS_ABOVE;

/** Restaurants came into view, or comments that name some. */
export function reportShownRows(
  rows: readonly ShownRow<QuestionRow>[],
  post: FeedPost,
  navigation: AppNavigation,
): void {
  // Each row is reported in a call of its own, with its place in the page: the first row, index 0,
  // is reported as 2. The last argument differs for restaurants and comments.
  for (const { item, index } of rows) {
    const row = reportedRow(index);
    if (isRestaurant(item)) {
      postShownEventsOnItemChanged([{ item, index: row }], navigation, post, 'card');
    } else {
      postShownEventsOnItemChanged([{ item, index: row }], navigation, post, 'all');
    }
  }
}

/** The question was liked, or isn't any more; the question as it was before. */
export function reportQuestionLike(
  before: FeedPost,
  isLiked: boolean,
  recommended: readonly RecommendedRestaurant[],
): void {
  // Taken from the post before the press, so 1 means that it has just been unfollowed. With 5
  // followers before, the report says 4 then and 6 otherwise; a missing count is taken as 0.
  const isFollowed = before.followed_by_user === 1;
  void combinedEvents(isFollowed ? 'question_unfollowed' : 'question_followed', {
    Question_engagement_source: 'Question screen',
    Question_ID: before.id,
    Question_title: before.body,
    Question_tags: before.tag_names.join(', '),
    Comment_count: before.total_comments,
    Recommended_restaurants: recommended.map(({ name }) => name).join(', '),
    Recommendation_count: before.total_recommendations,
    Follower_count: (before.total_follows ?? 0) + (isFollowed ? -1 : 1),
    Question_user_ID: before.user_data?.id,
  });
  // Taking a like back ends here: it is reported as unfollowed above and has no second event.
  if (!isLiked) return;
  void combinedEvents('post_liked', {
    ...postEventProperties(before, 'onOwnPage'),
    Post_source: 'Post page',
    Status: '',
  });
}

export const reportQuestionTag = (post: FeedPost, tag: string): void =>
  void combinedEvents('post_tag_clicked', {
    ...postEventProperties(post, 'onOwnPage'),
    Post_source: 'Post page',
    Tag: tag,
  });

/**
 * The part that presses and votes have in common, so that both identify a restaurant and its
 * question alike.
 */
const recommendation = (post: FeedPost, restaurant: RecommendedRestaurant) => ({
  Merchant_name: restaurant.name,
  Merchant_ID: restaurant.merchant_id,
  Chain_ID: restaurant.chain_id,
  Post_type: 'Question',
  Post_ID: post.id,
});

export function reportRecommendationPress(
  post: FeedPost,
  restaurant: RecommendedRestaurant,
  index: number,
): void {
  void combinedEvents('recommendation_clicked', {
    ...recommendation(post, restaurant),
    Attributed_user_ID: post.user_data?.id,
    Upvote_count: restaurant.total_upvotes,
    Recommendation_source: 'Question recommendations',
    Recommendation_position: reportedRow(index),
    Recommendation_type: 'Restaurant',
    Recommendation_availability: getOrderingAvailabilitySource(restaurant),
  });
}

/** The backend has a vote, or its removal; the restaurant as it was before. */
export function reportRecommendationVote(
  post: FeedPost,
  restaurant: RecommendedRestaurant,
  index: number,
): void {
  const wasVoted = restaurant.user_has_upvoted === 1;
  const availability = getOrderingAvailabilitySource(restaurant);
  // Votes report a missing availability as 'none', whereas a press passes 'None' on as it is.
  // Reports that join the two have to expect both spellings.
  const common = {
    ...recommendation(post, restaurant),
    Recommendation_source: 'Question Screen',
    Recommendation_availability: availability === 'None' ? 'none' : availability,
  };
  // Both counts describe the state after the vote: from 5, a removal reports 4 and a new vote 6.
  // Positions differ as well: for index 3 a removal reports 4 and a new vote 5.
  if (wasVoted) {
    void combinedEvents('recommendation_downvoted', {
      ...common,
      Downvote_count: restaurant.total_upvotes - 1,
      Recommendation_position: reportedRow(index) - 1,
      Recommendation_type: 'Restaurant',
    });
  } else {
    void combinedEvents('recommendation_upvoted', {
      ...common,
      Upvote_count: restaurant.total_upvotes + 1,
      Recommendation_position: reportedRow(index),
      Recommendation_type: 'User recommendation',
    });
  }
}
