/*
 * Reports what happens to restaurants and other components in listings, through `combinedEvents`.
 * The caller names the event, and these functions turn the record and its place on the screen into
 * properties. `cardProperties` and `deliveryProperties` hold the parts that several events share,
 * so that a restaurant is described under the same keys in each. No function waits for the result
 * of sending.
 */
import type { Id } from '@/core/store/types';

import { combinedEvents } from './combinedEvents';
import type { EventName } from './events';

interface Restaurant {
  id?: Id;
  name?: string;
  chain_id?: Id | null;
  distance?: number | string | null;
  delivery_time?: number | string | null;
}

/**
 * The position is sent as given. Whoever calls decides where counting starts;
 * `merchantPerformanceCategoryEvents` counts from 1.
 */
const cardProperties = (restaurant: Restaurant, position: number) => ({
  Merchant_ID: restaurant.id,
  Merchant_name: restaurant.name,
  Chain_ID: restaurant.chain_id,
  Restaurant_card_position: position,
});

const deliveryProperties = (restaurant: Restaurant) => ({
  Restaurant_distance: restaurant.distance,
  Restaurant_delivery_time: restaurant.delivery_time,
});

/** A restaurant's card was shown or pressed in a listing. */
export function merchantPerformanceEvents(
  event: EventName,
  feedType: string,
  restaurant: Restaurant,
  position: number,
  more: object = {},
): void {
  // `more` is spread last, so a caller can add properties and also replace any of those above it.
  void combinedEvents(event, {
    Restaurant_feed_type: feedType,
    ...cardProperties(restaurant, position),
    ...deliveryProperties(restaurant),
    ...more,
  });
}

/** A restaurant's card was shown or pressed in a section to explore. */
export function explorePerformanceEvents(
  event: EventName,
  section: string,
  restaurant: Restaurant,
  position: number,
  more: object = {},
): void {
  void combinedEvents(event, {
    Explore_Section: section,
    ...cardProperties(restaurant, position),
    ...deliveryProperties(restaurant),
    ...more,
  });
}

/** Something else in a listing was pressed, such as a banner or an item. */
export function listComponentPerformanceEvents(
  event: EventName,
  component: string,
  page: string,
  record: Restaurant = {},
  position: number | null = null,
): void {
  // Components that aren't restaurants may come without a record: the merchant and chain are then
  // undefined, and a position that isn't given is sent as null.
  void combinedEvents(event, {
    Component_name: component,
    Page: page,
    Position: position,
    Merchant_ID: record.id,
    Chain_ID: record.chain_id,
  });
}

interface Category {
  id?: Id;
  title?: string;
  merchants?: readonly Restaurant[] | null;
}

/** One event for each restaurant of a category. */
export function merchantPerformanceCategoryEvents(
  event: EventName,
  categoryIndex: number,
  category: Category | null | undefined,
): void {
  // A missing category, or one whose merchants are null or empty, sends nothing.
  category?.merchants?.forEach((restaurant, index) => {
    // Both indexes count from 0 and both positions from 1: the third restaurant of the first
    // category is sent with category position 1 and card position 3.
    void combinedEvents(event, {
      Category_title: category.title,
      Category_position: categoryIndex + 1,
      Category_ID: category.id,
      ...cardProperties(restaurant, index + 1),
    });
  });
}
