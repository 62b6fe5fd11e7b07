/** Kinds of toast. */
export const AlertType = {
  Success: 'success',
  Error: 'error',
  Info: 'info',
  Warn: 'warning',
  Custom: 'custom',
} as const;

export type AlertKind = (typeof AlertType)[keyof typeof AlertType];

/** Kinds of shared social content: the first path segment of a social link. */
export const DeeplinkType = {
  QUESTION: 'questions',
  POSTS: 'posts',
  LISTS: 'lists',
  FEEDS: 'feeds',
  COMMENTS: 'comments',
  SEARCH_FEED: 'searchfeed',
} as const;

export type DeeplinkKind = (typeof DeeplinkType)[keyof typeof DeeplinkType];

/** Kinds of page that notifications (their `page` field) and incoming links name. */
export const stringKeys = {
  PAGE_RESTAURANT: 'restaurant_info',
  PAGE_ORDER_SUMMARY: 'order_summary',
  PAGE_ORDER_STATUS: 'order_status',
  PAGE_CART_INFO: 'cart_info',
  PAGE_FILTER: 'filter',
  PAGE_CHAIN_SEARH: 'chainSearch',
  FEED_DEEPLINK: 'feedDeepLink',
  LIST: 'lists',
  POST: 'posts',
  FEED: 'feed',
  FEED_COMMENT: 'comment',
  SEARCH_FEED: 'searchfeed',
  FEED_QUESTION: 'questions',
  QUESTION_COMMENTS: 'comment',
  POST_COMMENT: 'posts_comment',
  LIST_COMMENT: 'lists_comment',
  QUESTION_COMMENT: 'questions_comment',
  FOLLOWING: 'follow',
  SOCIAL_INVITE: 'social_feeds',
  CREATE_POST: 'create_post',
  CREATE_RECCO: 'create_recco',
  CREATE_LIST: 'create_list',
  ORDER_REVIEW: 'order_review',
  REFERRAL_REDEEMED: 'referral_redeemed',
  NEW_ON_MORSLE: 'new_on_morsle',
  OFFER: 'offer',
  GOURMET: 'gourmet',
  REFERRAL_DETAILS: 'referral_details',
  CUSTOM_EXPLORE: 'custom_explore',
  TOKENS: 'tokens',
} as const;

/** States of access to the social side. Nothing uses it. */
export const SOCIAL_STATUS = {
  DEFAULT: 'default',
  WAIT_LIST: 'wait_list',
  INVITE_ONLY: 'invite_only',
} as const;

/** Names of the signals that screens send each other over the app's event bus. */
export const EVENT_KEYS = {
  ORDER_REVIEW_SUBMITTED: 'orderReviewSubmitted',
  SAVE_RESTAURANT: 'saveRestaurant',
  SAVE_SETTLED: 'saveSettled',
  UNSAVE_RESTAURANT: 'unsaveRestaurant',
  GAME_COMPLETION: 'gameCompletion',
  POST_CREATED: 'postCreated',
} as const;
