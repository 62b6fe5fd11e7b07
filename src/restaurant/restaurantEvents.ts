/*
 * Reports what people do on the page of a restaurant and with its photos and menus. The functions
 * build a flat set of properties and hand it to `combinedEvents` without waiting for the result.
 * Much of it is read from `feedReducer` at the moment of the call, so the page must have put its
 * restaurant into the store before. Otherwise the names are undefined and `Merchant_ID` is null.
 */
import { combinedEvents } from '@/core/analytics/combinedEvents';
import type { EventName } from '@/core/analytics/events';
import { viewer } from '@/core/session/viewer';
import type { FeedPost } from '@/core/store/socialTypes';
import { store } from '@/core/store/store';
import type { Id } from '@/core/store/types';
import { getRestaurantIdsAndRestaurantNames } from '@/core/text/mentions';

/** What can be pressed on the page of a restaurant, as reports know it. */
export const CTA_NAME = {
  ADD_CUISINE: 'Add Cuisine',
  ADD_PRICE_FOR_TWO: 'Add Price For Two',
  SHARE_RESTAURANT: 'Share Restaurant',
  MAP_FOR_RESTAURANT: 'Map for Restaurant',
  CALL_RESTAURANT: 'Call Restaurant',
  ADD_PHOTOS: 'Add Photos',
  RESTAURANT_PHOTO: 'Restaurant Photo',
  ORDER_FROM_RESTAURANT: 'Order From Restaurant',
  POST_ABOUT_RESTAURANT: 'Post about Restaurant',
} as const;

/** The restaurant of the page in view, which puts it into the store. */
function restaurantInView() {
  const { restaurantInfo } = store.getState().feedReducer;
  return {
    Restaurant_name: restaurantInfo?.name,
    Merchant_ID: restaurantInfo?.merchant_id ?? null,
    Merchant_name: restaurantInfo?.name,
  };
}

/**
 * The type admits only the values of `CTA_NAME`, so a new button needs its entry there first.
 */
export function triggerCtaEvent(name: (typeof CTA_NAME)[keyof typeof CTA_NAME]): void {
  // The id is kept apart from `restaurantInfo` in the store, so it can be reported while the name
  // is still undefined.
  const { restaurantId, restaurantInfo } = store.getState().feedReducer;
  void combinedEvents('cta_clicked', {
    CTA_name: name,
    Source: 'Restaurant Page',
    Restaurant_ID: restaurantId,
    Restaurant_name: restaurantInfo?.name,
  });
}

/** Something that somebody did with a restaurant. What `properties` name counts more than the page. */
export function triggerRestaurantEvent(event: EventName, properties: object): void {
  // The order of the spreads matters: a `Restaurant_name` in `properties` replaces the one from
  // the store, while names it leaves out keep the page's values.
  void combinedEvents(event, { ...restaurantInView(), ...properties });
}

/** Somebody went from a photo of a restaurant to the post that it belongs to. */
export function reportPostOfPhoto(post: FeedPost, restaurantId: Id): void {
  // `Merchant_ID` is that of the page, while `Merchant_IDs` from the post's payload lists the
  // restaurants found in the post. `restaurantInView` has no `Restaurant_ID`, so the id passed in
  // stays.
  void combinedEvents('post_detail_viewed', {
    ...prepareDefaultPayload(post),
    Post_source: 'Restaurant Photos Page',
    Restaurant_ID: restaurantId,
    ...restaurantInView(),
  });
}

/**
 * Describes the post, its author and its reader. `id`, `displayName` and `username` belong to the
 * reader; `Profile_ID`, `Display_name` and `Username` belong to the author. The keys differ partly
 * by case alone, so they are easily mixed up.
 */
function prepareDefaultPayload(post: FeedPost) {
  // Without a viewer or profile these fields are undefined, and the report still goes out.
  const reader = viewer();
  // `ids` is one text, and `Merchant_count` comes from splitting it at a comma and a space: "11,
  // 12" gives 2. The count depends on that separator staying the same in the helper.
  const { ids, names } = getRestaurantIdsAndRestaurantNames(post);
  return {
    id: reader?.id,
    displayName: reader?.profile?.display_name,
    username: reader?.profile?.username,
    Post_type: post.post_type,
    Post_ID: post.id,
    Post_tags: post.tags?.join(', '),
    Post_title: post.title,
    Post_time: post.created_date,
    Profile_ID: post.user_data?.id,
    Display_name: post.user_data?.name,
    Username: post.user_data?.username,
    Merchant_IDs: ids,
    Merchant_names: names,
    Merchant_count: ids && ids.split(', ').length,
    Media_count: post.media_data?.length,
    Like_count: post.total_likes,
    Comment_count: post.total_comments,
    Post_feed_type: '',
    Post_card_position: '',
  };
}

/**
 * The little that reports need of a menu, so a full `PicturedMenu` fits as well.
 */
interface Menu {
  id: Id;
  name: string;
}

/**
 * Shared by both menu events so that they name menu and restaurant alike. The id comes from the
 * caller, the restaurant's name from the store, so both should mean the page in view.
 */
const menuProperties = (menu: Menu, restaurantId: Id) => ({
  Restaurant_ID: restaurantId,
  ...restaurantInView(),
  Menu_name: menu.name,
  Menu_ID: menu.id,
});

export function triggerRestaurantMenuCtaEvent(menu: Menu, restaurantId: Id): void {
  void combinedEvents('restaurant_page_menu_clicked', menuProperties(menu, restaurantId));
}

/** `position` counts the pictures of the menu from 0. */
export function triggerRestaurantMenuImageViewEvent(
  menu: Menu,
  restaurantId: Id,
  position: number,
): void {
  // The position is sent as it comes: the first picture is reported as 0.
  void combinedEvents('restaurant_page_menu_image_viewed', {
    ...menuProperties(menu, restaurantId),
    Image_position: position,
  });
}
