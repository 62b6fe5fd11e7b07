/**
 * Names the kinds of post and the occasions that earn tokens by the strings the backend uses; `as
 * const` keeps each value a literal type, so a union of the permitted strings can be derived.
 */
export const POST_TYPE = {
  POST: 'simple_post',
  LIST: 'list',
  RECCO: 'question',
} as const;

/** What the backend pays tokens for, as the token settings name it. */
export const TOKEN_EVENT_ID = {
  FIRST_FOLLOWS: 'follow_first_x_people',
  FOLLOWS_MILESTONE: 'follows_milestone',
  LIKES_MILESTONE: 'likes_milestone',
  NEW_RESTAURANT_MENTION: 'new_restaurant_mention',
  ORDER_FROM_MENTION: 'order_from_mention',
  PUBLIC_LIST_CREATION: 'public_list_creation',
  PUBLIC_POST_CREATION: 'public_post_creation',
  PUBLIC_POST_CREATION_WITH_MEDIA: 'public_post_creation_with_media',
  UPVOTES_MILESTONE: 'upvotes_milestone',
  ONBOARDING_COMPLETION: 'onboarding_completion',
} as const;
