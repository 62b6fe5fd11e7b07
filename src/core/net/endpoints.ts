import { website } from '@/core/tables/website';

/**
 * Paths of the backend, without the version in front ("v1/", "v2/"), which the request functions
 * add. Some end in a query: the caller appends the encoded value, after a "=" where it is missing.
 */
export const apiEndpoints = {
  // Sign-in, account and device
  GENERATE_OTP: 'users/generate_otp',
  VERIFY_OTP: 'users/verify_otp',
  COMPLETE_PROFILE: 'users/complete_profile',
  GET_USERINFO: 'users/info',
  DELETE_USER: 'users/delete_user',
  SEND_DEVICE_TOKEN: 'users/device_token',
  UPDATE_TOKEN: 'users/fcm_token',
  USERS_GENERATE_CODE: 'users/generate_code',
  GET_APP_VERSION: 'app_versions/latest_build',

  // Restaurant listings, menus and ordering modes
  GET_HOMEBANNER: 'morsle_banners',
  GET_CATEGORY: 'morsle_categories',
  GET_HOME_FILTER: 'listings/sorts_and_filters',
  GET_CUISINE: 'listings/cuisines',
  GET_LISTING: 'listings',
  GET_RESTAURANT_MENU: 'listings/menu',
  GET_SIBLING_OUTLET: 'listings/sibling_outlets',
  CHECK_SERVICEABILITY: 'listings/check_serviceability',
  GET_DATE_TIME_SLOT: 'listings/date_and_time_slots',
  GET_PREORDER_DATES: 'listings/pre_order_date',
  GET_PREORDER_TIMES: 'listings/pre_order_time',
  PREORDER_TIME_FOR_DAY: 'listings/pre_order_slot_between_time_for_day',
  STATIC_URL: 'listings/static_urls',

  // Relevance listings and the landing hub
  CUSTOM_EXPLORE: 'relevance_listings/menu_page_explore_sections',
  NEW_ON_MORSLE: 'relevance_listings/new_on_morsle_merchants',
  EXPLORE_GOURMET: 'relevance_listings/gourmet_merchants',
  NEW_PREVIOUS_ORDER: 'relevance_listings/new_on_morsle_previously_ordered_categories',
  NEW_SUGGESTED_MERCHANTS: 'relevance_listings/new_on_morsle_similar_merchants',
  OFFERS_MERCHANTS: 'relevance_listings/offer_merchants',
  NEW_FAV: 'relevance_listings/user_favourite_merchants',
  TOP_PICKS: 'relevance_listings/top_picks',
  LAST_ORDERS: 'relevance_listings/previously_ordered',
  SIMILAR_MERCHANTS: 'relevance_listings/merchants_similar_to_just_viewed',
  LANDING_PAGE_CONTENTS: 'homepage_listings',
  LANDING_PAGE_MERCHANTS: 'homepage_listings/merchants',
  RESTAURANT_CARD_INFO: 'restaurant_card_info',

  // Search
  GET_SEARCH_LIST: 'listings/search',
  GET_SEARCH_SUGGESTION: 'search/suggestions',
  SEARCH_RESULT: 'search/results',

  // Cart, offers and payment
  ADD_TO_CART: 'carts/add',
  REMOVE_FROM_CART: 'carts/remove',
  GET_CART_INFO: 'carts/info',
  UPDATE_CART: 'carts',
  APPLY_COUPON: 'carts/apply_offer',
  REMOVE_COUPON: 'carts/remove_offer',
  GET_AVAILABLE_OFFERS: 'offers',
  GENERATE_KEY: 'payments/generate_key',
  CREATE_PAYMENT_ORDER: 'payments',
  VERIFY_PAYMENT: 'payments/verify',
  VERIFY_CARD: 'payments/verify_card',
  DOWNTIME_METHODS: 'payments/downtime',

  // Orders and reviews
  ORDERS: 'orders',
  ORDER_HISTORY: 'orders',
  PREVIOUS_ORDER: 'orders/previous_order',
  ACTIVE_ORDERS: 'orders/listing_page_active_orders',
  ORDER_REVIEWS: 'order_reviews',

  // Addresses and places
  ADDRESS_LIST: 'user_address',
  ADD_ADDRESS: 'user_address',
  GET_USER_ADDRESS_BY_ID: 'user_address',
  NEAREST_SAVED_ADDRESS: 'user_address/lookup_address',
  REVERSE_GEOCODING: 'maps/reverse_geocode',
  AUTOCOMPLETEPLACE: 'maps',

  // Feed, posts, questions and comments
  GET_FEEDS: 'feed/feeds',
  GET_MEDIA_FEEDS: 'feed/feeds/media_posts',
  FEED_SNAPSHOTS: 'feed/feeds/snapshot',
  NUDGE_BOTTOM_NAV: 'feed/feeds/nudges',
  FEED_CATEGORIES: 'feed/tag_categories',
  FEED_POST: 'feed/posts',
  FEED_QUESTIONS: 'feed/questions',
  COMMENTS: 'feed/comments',
  BULK_VIEW_POST_UPDATE: 'feed/posts/bulk_update_status_of_the_post_as_viewed',
  GET_LIST: 'feed/posts/user_lists',
  USER_LIKES: 'feed/likes',
  FEED_MEDIA_SIGNED_URL: 'feed/medias/signed_urls',
  SEARCH_QUESTION: 'feed/feeds/search?search_query',
  FEED_SEARCH: 'feed/feeds/search?search_query',
  SEARCH_FEED: 'feed/feeds/feed_search',
  SEARCH_TAGs: 'feed/tags',
  USER_SINGULAR_LINKS: 'user_singular_links',
  IMAGE_BACKGROUND: `${website}/images/cross_posting_template.png`,

  // Restaurants in the social layer
  FEED_RESTAURANT_LIST: 'feed/restaurants?query=',
  FEED_RESTAURANT_DETAILS: 'feed/restaurants',
  PLACE_DETAILS: 'feed/restaurants/places_restaurant_details',
  FEED_ITEMS: 'feed/items',
  CREATE_CUSTOM_ITEM: 'feed/restaurant_items',
  ADD_CUISINE: 'feed/user_restaurants',
  RESTAURANT_NOTES: 'feed/restaurant_notes',

  // Restaurant tracking, games and tokens
  BEEN_TO: 'track_restaurants/been_to',
  SUGGESTED_RESTAURANTS: 'track_restaurants/suggested_restaurants',
  TRACK_RESTAURANTS: 'track_restaurants',
  COMPARATIVE_GAME: 'track_restaurants/comparative_game',
  GAME_RECCOS: 'game/reccos',
  TOKENS_TRANSACTIONS: 'token_transactions',
  TOKENS_TOTAL: 'token_transactions/total',
  TOKEN_SETTINGS: 'token_settings',

  // Profiles, friends, contacts and referrals
  USER_PROFILE: 'feed/profiles',
  EXPLORE_SEARCH: 'feed/profiles/search',
  SUGGEST_PEOPLE: 'feed/profiles/suggest_people_to_follow_on_feeds',
  JOIN_WAIT_LIST: 'feed/profiles/join_wait_list',
  USER_SOCIAL_STATUS: 'feed/profiles/profile_status_and_message',
  GET_INVITE_COUNT: 'feed/profiles/invites_count_and_message',
  JOIN_SOCIAL: 'feed/profiles/join_invite_only',
  JOIN_SOCIAL_VIA_CODE: 'feed/profiles/join_invite_only_from_invite_code',
  EXPLORE_FRIENDS: 'feed/explore_friends',
  EXPLORE_FRIENDS_LIST: 'feed/explore_friends/list_view',
  EXPLORE_FRIENDS_RATINGS: 'feed/explore_friends/friends_ratings',
  EXPLORE_FRIENDS_RESTAURANT_DETAILS: 'feed/explore_friends/restaurant_details',
  EXPLORE_FILTERS: 'feed/explore_friends/sorts_and_filters',
  EXPLORE_FOODIES: 'feed/explore_foodies',
  PIN_FRIEND: 'feed/explore_foodies/pin',
  UNPIN_FRIEND: 'feed/explore_foodies/unpin',
  PIN_ALL_FRIEND: 'feed/explore_foodies/pin_all',
  EXPLORE_MORSLE_USERS: 'feed/explore_foodies/morsle_user_contacts',
  EXPLORE_NON_MORSLE_USERS: 'feed/explore_foodies/non_morsle_user_contacts',
  SHARE_BULK_CONTACTS: 'users/bulk_upload_contacts',
  BULK_UPLOAD_CONTACTS: 'users/bulk_upload_contacts',
  USER_REFERRAL: 'app_referrals/user_referral',
  LATEST_FRIENDS_JOINED: 'app_referrals/latest_friends_joined',

  // Notifications
  NOTIFICATION_HISTORY: 'notification_histories',
  MARK_ALL_NOTIFICATION_AS_READ: 'notification_histories/bulk_update_notifications',
  NOTIFICATION_UNREAD_COUNT: 'notification_histories/unread_count',

  // Not called
  FAVOURITES_CUISINES: '/favourites/cuisines',
  FAVOURITES: '/favourites',
} as const;

type Value = (typeof apiEndpoints)[Exclude<keyof typeof apiEndpoints, 'IMAGE_BACKGROUND'>];

/** A path that can be requested: the ones with a slash in front are not served. */
type Endpoint = Exclude<Value, `/${string}`>;

/** An endpoint path, alone or with something appended. */
export type EndpointPath = Endpoint | `${Endpoint}${'/' | '?' | '=' | '&'}${string}`;

/** A path that stands for things with ids, so that segments can follow. */
type ResourcePath = Exclude<Endpoint, `${string}?${string}`>;

/**
 * The path of one thing below an endpoint: `pathTo(apiEndpoints.FEED_POST, slug, 'like')`. Each
 * segment is encoded, so that an id from a link can't bring segments or a query of its own.
 */
export function pathTo<Path extends ResourcePath>(
  endpoint: Path,
  ...segments: [string | number, ...(string | number)[]]
): `${Path}/${string}` {
  return `${endpoint}/${segments.map(encodeURIComponent).join('/')}`;
}
