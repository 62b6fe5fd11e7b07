import {
  bit,
  flag,
  id,
  listOf,
  needed,
  number,
  or,
  personName,
  record,
  text,
  type Read,
} from '@/core/net/records';
import {
  readAuthor,
  readPostMedia,
  readRecommendedRestaurant,
  type PostType,
} from '@/core/store/socialTypes';
import type { Id } from '@/core/store/types';
import { readMentionsData } from '@/core/text/mentions';
import type { FeedFilters } from '@/feed/types';

/** A comment under a post, an answer to a question, or a reply to either. */
export type Comment = Read<typeof readComment>;
export const readComment = record({
  id: needed(number),
  /** With tokens for the restaurants and addresses in it. */
  body: or(text, ''),
  user_id: number,
  user_name: personName,
  user_data: readAuthor,
  created_date: or(text, ''),
  format_created_at: text,
  liked_by_user: or(bit, 0),
  commented_by_user: or(bit, 0),
  total_likes: or(number, 0),
  total_replies: or(number, 0),
  media_data: listOf(readPostMedia),
  mentions_data: readMentionsData,
  feed_post_id: number,
  /** "rejected" when the moderators took it down. */
  status: text,
});

/** What a comment stands under, as its author's profile tells. */
export const readCommentTarget = record({
  /** "Feed::Comment" for a reply. */
  commentable_type: text,
  commentable_id: id,
});

export const readCommentsPage = record({
  comments: or(listOf(readComment), []),
  has_next_page: or(flag, false),
});

export const readRecommendationsPage = record({
  recommendations: or(listOf(readRecommendedRestaurant), []),
  /** Suggestions of the platform, until somebody answers. */
  default_recommendations: or(flag, false),
  has_next_page: or(flag, false),
});

/** Opens a post. One swipes on to further posts of its type. */
export interface HorizontalFeedParams {
  type: PostType;
  slug: string;
  filters?: FeedFilters;
  /** Further posts are those that the signed-in person wrote, or `profileId`. */
  isFromProfile?: boolean;
  profileId?: Id;
  /** Opened from a search, at this position of its results. */
  isFromFeedSearch?: boolean;
  cardPosition?: number;
  /** Puts the cursor into the composer. */
  shouldFocus?: boolean;
  /** A question opens on its comments. */
  isSelectComment?: boolean;
  /** Nothing reads it. */
  feedId?: Id;
  /** Which part of a simple post was pressed, and which of its media. */
  postSection?: 'content' | 'media';
  index?: number;
  isCuratedList?: boolean;
  /** A list that was just made. Nothing reads it. */
  isCreateNew?: 'New' | 'Edit';
}

/** What the pager hands to the page of a post, which reads everything else from the post's record. */
export interface PostPageProps {
  slug: string;
  /** How the pager was opened. What it says about the pressed post counts at position 0 only. */
  params: HorizontalFeedParams;
  position: number;
  /** The page in view of a screen that nothing covers: only there videos play. */
  isVisible: boolean;
  turnPage: (direction: 'prev' | 'next') => void;
}
