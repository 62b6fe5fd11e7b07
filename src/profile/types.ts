import {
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
import { readAuthor, readFeedPost, readPostMedia } from '@/core/store/socialTypes';
import { readSocialProfile, type SocialProfile } from '@/core/store/types';
import { readMentionsData } from '@/core/text/mentions';
import { readComment, readCommentTarget, type Comment } from '@/post/types';

/** What somebody has posted, or what they like: sent as `filter_by`. */
export const POST_FILTER_ID = { posted: 'posted_by_user', liked: 'like_by_user' } as const;
export type ProfileFilter = (typeof POST_FILTER_ID)[keyof typeof POST_FILTER_ID];

/** What of it a profile shows. Lists have a page of their own. */
export const POST_TYPE_ID = {
  list: 'list',
  recco: 'question',
  post: 'simple_post',
  comments: 'comments',
} as const;
export type ProfileTab = (typeof POST_TYPE_ID)[keyof typeof POST_TYPE_ID];

const readWho = record({
  id: needed(id),
  name: or(personName, ''),
  /** For the store of marks (`core/marks`). */
  is_following: flag,
});

/** Somebody's profile, one's own or another's. */
export interface Profile extends Read<typeof readWho>, SocialProfile {}
export const readProfile: Reader<Profile | undefined> = (sent) => {
  const who = readWho(sent);
  return who && { ...readSocialProfile(sent), ...who };
};

const person = {
  id: needed(id),
  display_name: or(personName, ''),
  username: personName,
  image_url: text,
};

/** A row of followers, of likers or of people to follow. */
export type FollowUser = Read<typeof readFollowUser>;
const readFollowUser = record({
  ...person,
  /** For the store of marks, too. */
  followed_by_user: bit,
});
/** Somebody to follow. Whether they are followed by now the app knows better than the reply. */
export const readSuggestedUser = record(person);

export const readFollowListPage = record({
  users: or(listOf(readFollowUser), []),
  total_results: or(number, 0),
  total_pages: number,
  has_next_page: or(flag, false),
  /** Below the people whom somebody follows. */
  suggested_users: or(listOf(readSuggestedUser), []),
});

/** What a comment on a profile tells of the post that it stands under. */
export type CommentedPost = Read<typeof readCommentedPost>;
const readCommentedPost = record({
  id: needed(number),
  slug: needed(text),
  post_type: needed(oneOf('simple_post', 'list', 'question')),
  title: text,
  body: or(text, ''),
  status: text,
  created_date: or(text, ''),
  poster_followed: bit,
  user_data: readAuthor,
  mentions_data: readMentionsData,
  media_data: listOf(readPostMedia),
});

const readPost = record({ post_info: readCommentedPost });

/** A comment as its author's profile lists it. Without `post_info` the post is gone. */
export interface ProfileComment
  extends Comment, Read<typeof readCommentTarget>, Read<typeof readPost> {}
const readProfileComment: Reader<ProfileComment | undefined> = (sent) => {
  const comment = readComment(sent);
  return comment && { ...comment, ...readCommentTarget(sent), ...readPost(sent) };
};

export const readProfilePosts = record({
  posts: or(listOf(readFeedPost), []),
  has_next_page: or(flag, false),
});
export const readProfileComments = record({
  comments: or(listOf(readProfileComment), []),
  has_next_page: or(flag, false),
});
