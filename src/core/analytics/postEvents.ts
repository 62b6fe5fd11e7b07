/*
 * Turns what a person does with posts, and with the restaurants named in them, into analytics
 * events. Each exported function builds a flat record of properties and hands it to
 * `combinedEvents` under a fixed event name, without waiting for the outcome. The events about a
 * post start from `postProperties`, which describes the viewer, the post and its author, and then
 * add time, tags and source, whose form differs from event to event. A restaurant press carries
 * only its source, ids and positions.
 */
import type { Id, UserProfile } from '@/core/store/types';
import { getRestaurantIdsAndRestaurantNames, type MarkedText } from '@/core/text/mentions';

import { combinedEvents } from './combinedEvents';

interface Post extends MarkedText {
  id?: Id | '';
  post_type?: string | null;
  tag_names?: readonly string[] | null;
  media_data?: readonly unknown[] | null;
  total_likes?: number | string;
  total_comments?: number | string;
  user_data?: { id?: Id; username?: string } | null;
  merchants?: readonly { id: Id; name: string }[] | null;
  format_created_at?: string;
  created_date?: string;
}

/** A post that a search led to, with what the search was about. */
export interface SearchedPost extends Post {
  optionType: 'Posts' | 'Lists' | 'Reccos' | 'Users';
  pageSource: 'Post page' | 'Profile page';
  cardPosition?: number | string;
  searchedUserName?: string;
  searchedUserId?: Id;
  totalFollowers?: number | string;
  totalFollowings?: number | string;
}

/**
 * Either argument may be null: the optional chains then leave the properties undefined instead of
 * throwing, so the event can still go out. The title is taken from the `body` of the post.
 */
function postProperties(post: Post | null, viewer: UserProfile | null) {
  const { ids, names } = getRestaurantIdsAndRestaurantNames(post);
  return {
    Username: viewer?.profile?.username,
    Status: viewer?.profile?.status,
    Display_name: viewer?.profile?.display_name,
    User_ID: viewer?.id,
    Profile_ID: '',
    Post_type: post?.post_type,
    Post_title: post?.body,
    Post_ID: post?.id,
    Merchant_names: names,
    Merchant_IDs: ids,
    Media_count: post?.media_data?.length,
    Like_count: post?.total_likes,
    Comment_count: post?.total_comments,
    Creator_ID: post?.user_data?.id,
    Creator_username: post?.user_data?.username,
  };
}

/** The list of those who like a post was opened. */
export function onPageViewLikedUsers({
  position = '',
  userProfile = null,
  postData = null,
  source = 'Post Card',
}: {
  /**
   * Defaults stand in for single fields that are left out, but the object itself is required: a
   * call with no argument throws while it is taken apart.
   */
  position?: number | string;
  userProfile?: UserProfile | null;
  postData?: Post | null;
  source?: string;
}): void {
  // The time here comes from `format_created_at`, while the other post events send `created_date`.
  // A null post is reported too, with its properties undefined.
  void combinedEvents('liked_by_users_page_viewed', {
    ...postProperties(postData, userProfile),
    Post_time: postData?.format_created_at,
    Post_tags: postData?.tag_names?.join(', '),
    Post_source: source,
    Post_card_position: position,
  });
}

/** The page on which a post asks its reader to follow the author. */
export type NudgeSource = 'Post detail' | 'Recco detail' | 'List detail';

/** It does so. */
export function triggerFollowCTANudgeEvent(
  post: Post,
  viewer: UserProfile | null,
  source: NudgeSource,
): void {
  // Tags go out as one string: `['vegan', 'brunch']` becomes "vegan, brunch". Without a list the
  // property is undefined.
  void combinedEvents('follow_cta_nudged', {
    ...postProperties(post, viewer),
    Post_time: post.created_date,
    Post_tags: post.tag_names?.join(', '),
    Post_source: source,
  });
}

/** A result of the feed's search was opened. */
export function triggerSearchOptionClickEvent(
  post: SearchedPost | null = null,
  userProfile: UserProfile | null = null,
): void {
  // Unlike the page of likes, nothing is reported without a post.
  if (!post) return;
  // Tags stay a list in this event, whereas the other two post events join them into a string.
  void combinedEvents('search_option_clicked', {
    ...postProperties(post, userProfile),
    Option_type: post.optionType,
    Post_time: post.created_date,
    Post_tags: post.tag_names,
    Post_source: post.pageSource,
    Post_card_position: post.cardPosition,
    Searched_user_username: post.searchedUserName,
    Searched_user_ID: post.searchedUserId,
    Searched_user_total_followers: post.totalFollowers,
    Searched_user_total_followings: post.totalFollowings,
  });
}

/** A restaurant in a post, comment or recommendation was pressed. */
export function onMerchantCardClickEvent({
  source = '',
  id = '',
  commentId = '',
  recommendedId = '',
  commentPosition = '',
  recommendedPosition = '',
}: {
  /**
   * Callers pass what applies to the place of the press; the rest takes its default, so the event
   * has the same six keys each time.
   */
  source?: string;
  id?: Id;
  commentId?: Id;
  recommendedId?: Id;
  commentPosition?: number | string;
  recommendedPosition?: number | string;
}): void {
  // Reports know the misspelt names.
  void combinedEvents('restaurant_card_clicked', {
    Post_ID: id,
    Source: source,
    Comment_ID: commentId,
    Reccomendation_ID: recommendedId,
    Comment_position: commentPosition,
    Reccomendation_position: recommendedPosition,
  });
}
