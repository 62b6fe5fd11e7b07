import {
  bit,
  flag,
  listOf,
  needed,
  number,
  or,
  personName,
  record,
  text,
  type Read,
} from '@/core/net/records';

/** What a notification is about. The backend may know others, which lead nowhere. */
export type NotificationType = (typeof NOTIFICATION_TYPE)[keyof typeof NOTIFICATION_TYPE];
export const NOTIFICATION_TYPE = {
  LISTS: 'lists',
  POSTS: 'posts',
  COMMENT: 'comment',
  QUESTIONS: 'questions',
  LIST_LIKE: 'lists_like',
  POST_LIKE: 'posts_like',
  QUESTION_LIKE: 'questions_like',
  QUESTION_COMMENT: 'questions_comment',
  POST_COMMENT: 'posts_comment',
  LIST_COMMENT: 'lists_comment',
  QUESTION_COMMENT_LIKE: 'questions_comment_like',
  POST_COMMENT_LIKE: 'posts_comment_like',
  LIST_COMMENT_LIKE: 'lists_comment_like',
  PROFILE_FOLLOW: 'profile_follow',
  FOLLOW_USER: 'user_follow_another_user',
  USER_JOINED: 'user_joined_through_invite',
  TOKENS: 'tokens',
} as const;

export type NotificationData = Read<typeof readNotificationData>;
const readNotificationData = record({
  notification_type: or(text, ''),
  /** Of the post, question or list. */
  slug: text,
  /** Of the post, question, list or person. */
  notifiable_id: number,
  notifiable_body: text,
  /** Of the person who did it. */
  display_name: personName,
  image_url: text,
});

/** A notification that the app keeps, whether or not it also came as a push. */
export type NotificationHistoryItem = Read<typeof readNotification>;
const readNotification = record({
  id: needed(number),
  /** Names who did it. */
  title: or(personName, ''),
  created_at: text,
  is_read: or(bit, 0),
  is_viewed: or(bit, 0),
  notification_data: readNotificationData,
});

export type NotificationPage = Read<typeof readNotificationPage>;
export const readNotificationPage = record({
  notifications: needed(listOf(readNotification)),
  has_next_page: or(flag, false),
});
