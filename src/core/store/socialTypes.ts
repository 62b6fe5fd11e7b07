import {
  anyRecord,
  bit,
  flag,
  id,
  listOf,
  needed,
  number,
  oneOf,
  or,
  personName,
  record,
  text,
  type Read,
  type Reader,
} from '@/core/net/records';
import { readMentionsData, readWholeMentions, type WholeMentions } from '@/core/text/mentions';

import type { Id } from './types';

/** What the social side shares through the store; extended as the records of `types.ts` are. */

export type PostType = 'simple_post' | 'list' | 'question';

/** Who wrote a post or comment. */
export interface Author extends Read<typeof readAuthor> {}
export const readAuthor = record({
  id: needed(id),
  name: or(personName, ''),
  username: personName,
  image_url: text,
  verification_type: text,
});

/** A stored photo or video. Anything that isn't an image is drawn as a video. */
export type PostMediaItem = Read<typeof readPostMedia>;
export const readPostMedia = record({
  media_url: needed(text),
  media_type: or(text, ''),
  media_name: text,
  mime: text,
  thumbnail_url: text,
});

/** A restaurant that answers recommended for a question. */
export interface RecommendedRestaurant extends Read<typeof readRecommendedRestaurant> {}
export const readRecommendedRestaurant = record({
  /** Of the recommendation. */
  id: needed(id),
  restaurant_id: needed(id),
  name: or(text, ''),
  image_url: text,
  cuisines: listOf(text),
  locality: text,
  cost_for_two: id,
  user_has_upvoted: or(bit, 0),
  total_upvotes: or(number, 0),
  merchant_id: id,
  chain_id: id,
  available_on_consumer_app: flag,
  /** For the store of marks (`core/marks`), as the next: what is drawn reads them there. */
  is_saved: bit,
  is_been_to: bit,
  merchant_info: anyRecord,
});

/** Some of those who like a post, and the backend's line about all of them. */
export type LikedUsersPreview = Read<typeof readLikedUsers>;
const readLikedUsers = record({
  users: listOf(
    record({ user_id: needed(number), image_url: text, display_name: or(personName, '') }),
  ),
  content: personName,
});

/** A simple post, question or list. There is one record of each: `feed/postRecords`. */
export interface FeedPost extends Read<typeof readPostFields> {
  /**
   * Of a list: its `mentions_data` untouched. Whoever saves the list sends them back with the change
   * made to them: what the body leaves out is gone for good.
   */
  list_mentions?: WholeMentions;
}
const readPostFields = record({
  id: needed(number),
  slug: needed(text),
  post_type: needed(oneOf('simple_post', 'list', 'question')),
  /** With tokens for the mentions in it. Of a list its name. */
  body: or(text, ''),
  /** Of a list. */
  description: text,
  title: text,
  tag_names: or(listOf(text), []),
  tags: listOf(text),
  user_data: readAuthor,
  created_date: or(text, ''),
  created_date_and_time: text,
  format_created_at: text,
  /** "rejected" when the moderators took it down. */
  status: text,
  is_pinned: flag,
  /** Only lists can be private. */
  is_public: flag,
  liked_by_user: or(bit, 0),
  total_likes: or(number, 0),
  total_comments: or(number, 0),
  user_likes_to_show_on_feed_post_image: readLikedUsers,
  show_pulse_like: flag,
  show_profile_follow_nudge: flag,
  /** For the store of marks, too. */
  poster_followed: bit,
  /** Of a question: the restaurants recommended most. */
  merchants: listOf(readRecommendedRestaurant),
  total_recommendations: number,
  followed_by_user: bit,
  total_follows: number,
  mentions_data: readMentionsData,
  media_data: listOf(readPostMedia),
  share_message_content: text,
  deep_link_url: text,
  lat: number,
  lon: number,
});

export const readFeedPost: Reader<FeedPost | undefined> = (sent) => {
  const post: FeedPost | undefined = readPostFields(sent);
  if (!post) return undefined;
  const { user, mentions_data: mentions } = anyRecord(sent)!;
  // Some replies name the author as `user`, and only there.
  const user_data = post.user_data ?? readAuthor(user);
  const list_mentions = post.post_type === 'list' ? readWholeMentions(mentions) : undefined;
  return { ...post, ...(user_data && { user_data }), ...(list_mentions && { list_mentions }) };
};

/** What the owner of a list decides. */
interface ListContent {
  /** The list's name. */
  body: string;
  description: string;
  is_public: boolean;
  /** In the order in which they were picked. */
  restaurants: readonly DraftRestaurant[];
}

/** A list that is being made or edited. `lists/draft` alone writes it. */
export interface ListDraft extends ListContent {
  /** Of a saved list. */
  slug?: string;
  lat?: number;
  lon?: number;
  tag_names: string[];
  /** Its owner has said who may see it. */
  isVisibilityChosen?: boolean;
  /** A saved list as it was then. */
  begunWith: ListContent;
  /** What else a saved list names, as the backend sent it. */
  otherMentions: WholeMentions;
}

export interface DraftRestaurant {
  /** Its id, or "temp_" and that of its place while the backend has no restaurant for it yet. */
  key: string;
  /** Of the map service, where it is known. */
  placeId?: string;
  /** As it goes to the backend: of a saved list just as it came. */
  entry: Record<string, unknown>;
}

/** The restaurant that a save or a track is about, as its writer had it. */
export interface SaveRestaurantTarget {
  id: Id;
  restaurant_id?: Id;
  /** A place of the map service that isn't known as a restaurant yet. */
  place_id?: string;
  merchant_id?: Id;
  chain_id?: Id;
  name?: string;
  /** The post in which it was found, and the type of that post. */
  postId?: Id;
  type?: string;
}

export type SaveAction = 'Save' | 'Unsave' | 'Track';

export interface SaveListRequest {
  action: SaveAction;
}

/** A request under way. It keeps the restaurant that it began with. */
export interface StandingSave extends SaveListRequest {
  restaurant: SaveRestaurantTarget;
}

/** A list that takes up a restaurant once its visit is recorded. */
export interface PendingListSave {
  id: number;
  slug: string;
  name: string;
  restaurant: SaveRestaurantTarget;
}

export interface TrackedRestaurant {
  restaurant_id?: Id;
  place_id?: string;
  /** What the person told of the visit. */
  rating?: 'liked' | 'neutral' | 'disliked' | 'no_rating';
  comment?: string;
  media_data?: readonly { media_url: string; media_type?: string }[];
}

/** Likes and comments of this run. */
export interface SessionInteraction {
  simplePost: number;
  recco: number;
}

/** A photo or video picked for a post, or one that the post has already. */
export interface PickedMedia {
  /** The file's identity: lists are keyed by it and files are removed by it. */
  fileName: string;
  /** Where it lies on the device. */
  path?: string;
  /** Where it lies on the server. */
  url?: string;
  type?: 'image' | 'video';
  /** Too large or too long to be sent. Such files stay in the list until the person clears them. */
  isExceedingSize?: boolean;
  width?: number;
  height?: number;
  thumbnail_url?: string;
}

export interface UploadedMedia {
  media_url: string;
  media_type: string;
}
