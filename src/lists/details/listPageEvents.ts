/*
 * Reports what happens on the page of a list: that it was opened, liked, left for its comments or
 * left for a restaurant. The functions keep no state and return nothing, so callers go on without
 * waiting for a result. The record is passed in by the caller, which therefore decides whether its
 * state before or after a change is described.
 */
import { combinedEvents } from '@/core/analytics/combinedEvents';
import { MixpanelEvents } from '@/core/analytics/events';
import { onMerchantCardClickEvent } from '@/core/analytics/postEvents';
import type { AppNavigation } from '@/core/navigation/screens';
import type { FeedPost } from '@/core/store/socialTypes';
import { namedRestaurants, type MentionedRestaurant } from '@/core/text/mentions';
import { postEventProperties } from '@/feed/events/postEventProperties';
import {
  postMerchantFeedSource,
  postMerchantPerformanceEvents,
} from '@/feed/events/restaurantEvents';
import { mixpanel } from '@/platform/services/mixpanel';

/** Only this service hears of it, also for the neighbours of the page in view. */
export const reportListPage = (): void =>
  mixpanel.track(MixpanelEvents.page_view, { Page_name: 'List details', Page_source: 'direct' });

/** A card of curated lists has led here. */
export const callEventForCuriousList = (list: FeedPost): void =>
  void combinedEvents('post_detail_viewed', {
    ...postEventProperties(list, 'cardOpened'),
    Post_feed_type: list.slug,
    Post_card_position: '',
    Merchant_count: namedRestaurants(list).length,
    Post_source: 'Curated lists card',
  });

/** The list as it was before the like. */
export const reportListLike = (before: FeedPost): void =>
  void combinedEvents('post_liked', {
    ...postEventProperties(before, 'onOwnPage'),
    Post_source: 'Post page',
    Status: '',
  });

/**
 * Sent by the header just before it opens the comments. `Profile_ID` is undefined for a list
 * without an author.
 */
export const reportListComments = (list: FeedPost): void =>
  void combinedEvents('comment_list_viewed', {
    Post_ID: list.id,
    Post_title: list.body,
    Post_type: list.post_type,
    Profile_ID: list.user_data?.id,
  });

/** The position counts from 0. */
export function merchantCardPressed(
  navigation: AppNavigation,
  post: FeedPost,
  merchant: MentionedRestaurant,
  index: number,
): void {
  // The first row, index 0, is reported as position 1.
  postMerchantPerformanceEvents('post_restaurant_clicked', {
    post,
    merchant,
    position: index + 1,
    source: postMerchantFeedSource(navigation),
  });
  // The same press goes out a second time in another form, without a position: `id` is the list
  // and `recommendedId` the restaurant.
  onMerchantCardClickEvent({
    source: 'List details page',
    id: post.id,
    recommendedId: merchant.id,
  });
}
