/*
 * Checks for each type of notification which navigation action comes out, using a fake navigation
 * that only records its calls. Pushed actions are recorded as objects, `navigate` calls as lists
 * of their arguments, so the table also tells the two apart.
 */
import { StackActions } from '@react-navigation/native';

import type { AppNavigation } from '@/core/navigation/screens';
import { setUserProfile } from '@/core/store/cartSlice';
import { store } from '@/core/store/store';

import { openNotification } from './openNotification';

const push = (name: string, params: object) => StackActions.push(name, params);
const about = { slug: 'best-dosa', notifiable_id: 9 };
const post = (type: string, isSelectComment = false) =>
  push('HorizontalFeed', { type, slug: 'best-dosa', feedId: 9, isSelectComment });
const comments = { type: 'list', slug: 'best-dosa', feedId: 9, isSelectComment: true };

// The rows with undefined must open nothing: 'comment' has no opener, a post without a slug can't
// be found, and 'constructor' must not match something inherited.
test.each([
  ['posts_comment_like', about, post('simple_post')],
  ['questions_like', about, post('question')],
  ['questions_comment', about, post('question', true)],
  ['lists', about, post('list')],
  ['lists_comment', about, ['ListComments', comments]],
  ['profile_follow', about, push('PublicProfile', { userData: 9 })],
  [
    'user_joined_through_invite',
    { notifiable_id: 7 },
    ['OwnProfile', { isFromNotification: true }],
  ],
  ['tokens', {}, ['Tokens']],
  ['comment', about, undefined],
  ['posts', {}, undefined],
  ['constructor', about, undefined],
])('%s about %j leads where it should', (type, fields, expected) => {
  // Person 7 is the viewer, so an invite about 7 leads to their own profile, while a follow by 9
  // leads to a public one.
  store.dispatch(setUserProfile({ id: 7, name: 'Asha' }));
  const opened: unknown[] = [];
  const navigation = {
    dispatch: (action: object) => opened.push(action),
    navigate: (...to: unknown[]) => opened.push(to),
  } as unknown as AppNavigation;
  openNotification(navigation, { notification_type: type, ...fields });
  expect(opened).toEqual(expected ? [expected] : []);
});
