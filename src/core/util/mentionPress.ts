import type { AppNavigation } from '@/core/navigation/screens';
import { setOrderSource, type OrderSourceState } from '@/core/store/orderSourceSlice';
import { store } from '@/core/store/store';
import type { Id } from '@/core/store/types';
import {
  mentionsOf,
  pressedRestaurant,
  type MarkedText,
  type PressedName,
} from '@/core/text/mentions';

import { isStringNonEmpty } from './values';

/** The post, comment or restaurant whose text holds the pressed name. */
export interface PressedRecord extends MarkedText {
  id?: Id;
  post_type?: string | null;
  feed_post_id?: Id | null;
  post_info?: MarkedText['post_info'] & { post_type?: string | null };
}

/** The restaurant to open, with what is known of it. */
export type PressedRestaurant = { restaurantId: Id } & Record<string, unknown>;

const isSocial = (record: PressedRecord): boolean =>
  isStringNonEmpty(record.post_type) || isStringNonEmpty(record.feed_post_id);

/** What an order that starts from here is owed to. Questions credit their recommendations instead. */
function orderSourceOf(record: PressedRecord): OrderSourceState | null {
  const postType = record.post_type || record.post_info?.post_type;
  if (record.id === undefined || !isSocial(record) || postType === 'question') return null;
  const isPost = postType === 'simple_post' || postType === 'list';
  return { id: record.id, type: isPost ? 'Feed::Post' : 'Feed::Comment' };
}

type Target = { restaurant: PressedRestaurant } | { tag: string } | null;

/** Where a press on a name leads: to a tag, or to a restaurant that has a page. */
function mentionTarget(record: PressedRecord, name: PressedName): Target {
  if (!isSocial(record) && record.id !== undefined) {
    return { restaurant: { merchantData: record, restaurantId: record.id } };
  }
  const mentions = mentionsOf(record, !record.mentions_data);
  const restaurant = pressedRestaurant({ mentions_data: mentions }, name);
  if (restaurant?.merchant_info) {
    return {
      restaurant: { ...restaurant, ...restaurant.merchant_info, restaurantId: restaurant.id },
    };
  }
  const tag = Object.values(mentions.Tag ?? {}).find((entry) => entry.name === name.text.slice(1));
  return tag ? { tag: tag.name } : null;
}

/** Acts on a press on a name that `getSmartBold` drew. `openRestaurant` opens a restaurant's page. */
export function onMerchantOrTagPressFromFeed(
  navigation: AppNavigation,
  record: PressedRecord,
  name: PressedName,
  openRestaurant: (navigation: AppNavigation, restaurant: PressedRestaurant) => void,
): void {
  const source = orderSourceOf(record);
  if (source) store.dispatch(setOrderSource(source));

  const target = mentionTarget(record, name);
  if (!target) return;
  if ('tag' in target) navigation.navigate('FeedSearch', { tagData: target.tag });
  else openRestaurant(navigation, target.restaurant);
}
