import type { NavigationState } from '@react-navigation/native';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import { anyRecord } from '@/core/net/records';
import type { FeedPost } from '@/core/store/socialTypes';
import type { Id } from '@/core/store/types';
import { mentionsOf, type MarkedText } from '@/core/text/mentions';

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

/** A row of a list that came into view; a list of the system also tells those that left it. */
interface ChangedRow<Item> {
  item?: Item | null;
  index: number | null;
  isViewable?: boolean;
}

interface Navigation {
  getState(): Pick<NavigationState, 'routes'> | undefined;
}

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

/** A restaurant of a post was shown or pressed. `extra` overrides what would be sent. */
export function postMerchantPerformanceEvents(
  eventName: 'post_restaurant_shown' | 'post_restaurant_clicked',
  {
    post,
    merchant,
    position,
    source,
  }: {
    post?: FeedPost | null;
    merchant: EventRestaurant;
    /** From 1. */
    position?: number;
    source?: string;
  },
  extra: object = {},
): void {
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
    ...extra,
  });
}

/**
 * Reports the restaurants that came into view: in mode "card" the rows are restaurants of the post, in
 * mode "all" comments under it, else posts. The cards of questions and lists report theirs themselves.
 */
export function postShownEventsOnItemChanged(
  changed: readonly ChangedRow<EventRestaurant>[],
  navigation: Navigation,
  post: FeedPost | null | undefined,
  mode: 'card',
): void;
export function postShownEventsOnItemChanged(
  changed: readonly ChangedRow<MarkedText>[],
  navigation: Navigation,
  post: FeedPost | null | undefined,
  mode: 'all',
): void;
export function postShownEventsOnItemChanged(
  changed: readonly ChangedRow<FeedPost>[],
  navigation: Navigation,
): void;
export function postShownEventsOnItemChanged(
  changed: readonly ChangedRow<object>[],
  navigation: Navigation,
  post: FeedPost | null = null,
  mode: 'card' | 'all' | 'posts' = 'posts',
): void {
  const source = postMerchantFeedSource(navigation);
  for (const { item, index, isViewable = true } of changed) {
    if (!isViewable || !item) continue;
    const restaurants = mode === 'card' ? [item] : restaurantsNamedBy(item);
    for (const merchant of restaurants) {
      postMerchantPerformanceEvents('post_restaurant_shown', {
        post: mode === 'posts' ? (item as FeedPost) : post,
        merchant,
        position: (index ?? 0) + 1,
        source,
      });
    }
  }
}

function restaurantsNamedBy(item: MarkedText & { post_type?: string }): EventRestaurant[] {
  const isToldByCard = item.post_type === 'list' || item.post_type === 'question';
  return isToldByCard ? [] : Object.values(mentionsOf(item).Restaurant ?? {});
}
