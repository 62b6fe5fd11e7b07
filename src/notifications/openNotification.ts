/*
 * Maps the type of a notification to a function that opens the matching page. The functions for
 * posts, questions and lists need a slug, those for people an id; without it they do nothing. A
 * type that has no entry in the table is ignored as well.
 */
import { StackActions } from '@react-navigation/native';

import { openProfile } from '@/core/navigation/openProfile';
import type { AppNavigation } from '@/core/navigation/screens';
import { isViewer } from '@/core/session/viewer';
import type { PostType } from '@/core/store/socialTypes';

import { NOTIFICATION_TYPE, type NotificationData } from './types';

type Opener = (navigation: AppNavigation, about: NotificationData) => void;

/**
 * Makes an opener for one type of post. It pushes, so a new page goes on top even where a feed
 * page is open already.
 */
const openPost =
  (type: PostType, isSelectComment = false): Opener =>
  (navigation, { slug, notifiable_id: feedId }) => {
    if (!slug) return;
    navigation.dispatch(
      StackActions.push('HorizontalFeed', { type, slug, feedId, isSelectComment }),
    );
  };

const openListComments: Opener = (navigation, { slug, notifiable_id: feedId }) => {
  if (slug) {
    navigation.navigate('ListComments', { type: 'list', slug, feedId, isSelectComment: true });
  }
};

/**
 * The viewer has a page of their own, so they are told apart first. The check against undefined
 * lets an id of 0 through.
 */
const openPerson: Opener = (navigation, { notifiable_id: id }) => {
  if (isViewer(id)) navigation.navigate('OwnProfile', { isFromNotification: true });
  else if (id !== undefined) openProfile(navigation, id);
};

/**
 * A Map finds only what was put in, whereas a plain object would also answer to 'constructor'.
 * Comments on questions open with the comment selected, those on posts without, and those on lists
 * on a separate page.
 */
const openers = new Map<string, Opener>([
  [NOTIFICATION_TYPE.POSTS, openPost('simple_post')],
  [NOTIFICATION_TYPE.POST_LIKE, openPost('simple_post')],
  [NOTIFICATION_TYPE.POST_COMMENT, openPost('simple_post')],
  [NOTIFICATION_TYPE.POST_COMMENT_LIKE, openPost('simple_post')],
  [NOTIFICATION_TYPE.QUESTIONS, openPost('question')],
  [NOTIFICATION_TYPE.QUESTION_LIKE, openPost('question')],
  [NOTIFICATION_TYPE.QUESTION_COMMENT, openPost('question', true)],
  [NOTIFICATION_TYPE.QUESTION_COMMENT_LIKE, openPost('question', true)],
  [NOTIFICATION_TYPE.LISTS, openPost('list')],
  [NOTIFICATION_TYPE.LIST_LIKE, openPost('list')],
  [NOTIFICATION_TYPE.LIST_COMMENT, openListComments],
  [NOTIFICATION_TYPE.LIST_COMMENT_LIKE, openListComments],
  [NOTIFICATION_TYPE.PROFILE_FOLLOW, openPerson],
  [NOTIFICATION_TYPE.FOLLOW_USER, openPerson],
  [NOTIFICATION_TYPE.USER_JOINED, openPerson],
  [NOTIFICATION_TYPE.TOKENS, (navigation) => navigation.navigate('Tokens')],
]);

/** Opens what a notification of the list is about, if there is a page for it. */
export function openNotification(navigation: AppNavigation, about: NotificationData): void {
  openers.get(about.notification_type)?.(navigation, about);
}
