/*
 * Sends analytics events for the restaurants that posts and comments name or show. Rows that came
 * into view enter through postShownEventsOnItemChanged, which picks the restaurants of each row by
 * mode and passes them one at a time to postMerchantPerformanceEvents. There the properties of the
 * post and those of the restaurant are merged into one event. Nothing is remembered between calls,
 * so a row handed in twice is reported twice.
 */
import type { NavigationState } from '@react-navigation/native';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import { anyRecord } from '@/core/net/records';
import type { FeedPost } from '@/core/store/socialTypes';
import type { Id } from '@/core/store/types';
import { namedRestaurants, type MarkedText } from '@/core/text/mentions';
import type { ShownRow } from '@/platform/longList/types';

import { postEventProperties } from './postEventProperties';

/** A restaurant that a post names, or one recommended for a question. */
interface EventRestaurant {
  name?: string;
  restaurant_id?: Id;
  merchant_id?: Id;
  cuisines?: readonly string[];
  cost_for_two?: Id;
  total_upvotes?: number;
  merchant_info?: Record<string, unknown>;
}

interface ReportedRestaurant {
  post?: Partial<FeedPost> | null;
  merchant: EventRestaurant;
  /** From 1. */
  position?: number;
  source?: string;
}

interface Navigation {
  getState(): Pick<NavigationState, 'routes'> | undefined;
}

/**
 * A route that isn't listed gives undefined, and the event then goes out without a source. Three
 * routes share one name, so reports can't tell them apart.
 */
const SOURCES: { readonly [route: string]: string | undefined } = {
  Feed: 'Feed page',
  PublicProfile: 'Public Profile',
  OwnProfile: 'Own Profile',
  SingleFeed: 'Post details page',
  MyPostList: 'Post details page',
  PostDetails: 'Post details page',
  ListComments: 'List comment page',
};

/** What reports call the page in front. */
export const postMerchantFeedSource = (navigation: Navigation): string | undefined =>
  SOURCES[navigation.getState()?.routes.at(-1)?.name ?? ''];

/** A restaurant of a post was shown or pressed. */
export function postMerchantPerformanceEvents(
  eventName: 'post_restaurant_shown' | 'post_restaurant_clicked',
  { post, merchant, position, source }: ReportedRestaurant,
): void {
  // The chain and the ordering availability lie in this nested record. Without one both are
  // undefined, and the event is still sent.
  const outlet = anyRecord(merchant.merchant_info);
  void combinedEvents(eventName, {
    ...postEventProperties(post, 'restaurant'),
    Merchant_Name: merchant.name,
    Merchant_ID: merchant.merchant_id,
    Chain_ID: outlet?.chain_id,
    Cuisines: merchant.cuisines,
    Cost_for_two: merchant.cost_for_two,
    Available_for_ordering: outlet?.available_on_consumer_app,
    Post_source: source,
    Restaurant_feed_type: source,
    Restaurant_card_position: position,
    Upvote_count: merchant.total_upvotes,
    Restaurant_ID: merchant.restaurant_id,
  });
}

/**
 * Reports the restaurants that came into view: in mode "card" the rows are restaurants of the post, in
 * mode "all" comments under it, else posts. The cards of questions and lists report theirs themselves.
 */
export function postShownEventsOnItemChanged(
  rows: readonly ShownRow<EventRestaurant>[],
  navigation: Navigation,
  post: FeedPost | null | undefined,
  mode: 'card',
): void;
export function postShownEventsOnItemChanged(
  rows: readonly ShownRow<MarkedText>[],
  navigation: Navigation,
  post: FeedPost | null | undefined,
  mode: 'all',
): void;
export function postShownEventsOnItemChanged(
  rows: readonly ShownRow<Partial<FeedPost>>[],
  navigation: Navigation,
): void;
/**
 * The overloads above tie the type of the rows to the mode; the cast of `item` below relies on
 * that. Without a mode the rows are posts, and each is then reported as the post of its own
 * restaurants.
 */
export function postShownEventsOnItemChanged(
  rows: readonly ShownRow<object>[],
  navigation: Navigation,
  post: FeedPost | null = null,
  mode: 'card' | 'all' | 'posts' = 'posts',
): void {
  const source = postMerchantFeedSource(navigation);
  for (const { item, index } of rows) {
    const restaurants = mode === 'card' ? [item] : restaurantsNamedBy(item);
    for (const merchant of restaurants) {
      // The position is that of the row, not of the restaurant within it: two restaurants named in
      // the row with index 2 are both reported at position 3.
      postMerchantPerformanceEvents('post_restaurant_shown', {
        post: mode === 'posts' ? (item as Partial<FeedPost>) : post,
        merchant,
        position: index + 1,
        source,
      });
    }
  }
}

function restaurantsNamedBy(item: MarkedText & { post_type?: string }): EventRestaurant[] {
  // A row without a `post_type`, such as a comment, passes this test and is searched for names.
  const isToldByCard = item.post_type === 'list' || item.post_type === 'question';
  return isToldByCard ? [] : namedRestaurants(item);
}
