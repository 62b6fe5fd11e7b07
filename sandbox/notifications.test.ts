/*
 * Follows notifications from the deed that causes them to the unread count of the person who
 * receives them, and then the end of an account. Priya, user 51, receives and Farhan, user 52,
 * acts, each with a token of their own from openHistory. The counts build on each other within a
 * test, so the order of the calls matters.
 */
import type { FeedPost } from '@/core/store/socialTypes';
import type { NotificationPage } from '@/notifications/types';

import { openSandbox } from './testing';

const PRIYA = '9876543210';
const FARHAN = '9000000003';

/**
 * Both are signed in before anything happens. newest and unread ask the sandbox afresh at each
 * call, so they show the state after the latest deed.
 */
async function openHistory() {
  const sandbox = await openSandbox();
  const { get, call, signIn } = sandbox;
  const [priya, farhan] = [await signIn(PRIYA), await signIn(FARHAN)];
  return {
    ...sandbox,
    priya,
    /** What Farhan does. */
    act: (path: string, body: object = {}) => call('POST', `/v1/feed/${path}`, body, farhan),
    newest: async () =>
      (await get<NotificationPage>('/v1/notification_histories?page_no=1', priya)).notifications,
    unread: () => get<number>('/v1/notification_histories/unread_count', priya),
  };
}

test('people hear of likes, comments and followers, and not twice of a like', async () => {
  const { get, call, priya, act, newest, unread } = await openHistory();
  const own = '/v2/feed/profiles/51/posts?post_type=simple_post';
  const [, post] = (await get<{ posts: FeedPost[] }>(own, priya)).posts;
  const { slug } = post!;
  // The seed gives Priya three unread notifications; the numbers below start from here.
  expect(await unread()).toBe(3);

  await act(`posts/${slug}/like`);
  await act(`posts/${slug}/unlike`);
  await act(`posts/${slug}/like`);
  await act('comments', { slug, entity: 'Post', entity_id: slug, body: 'On my list!' });
  await act('profiles/51/follow');
  // Like, comment and follow add three to the first three. Taking the like back and giving it
  // again adds nothing more.
  expect(await unread()).toBe(6);
  // The newest comes first, so the follow, done last, leads.
  const [follower, comment, like] = await newest();
  expect(follower!.notification_data).toMatchObject({
    notification_type: 'profile_follow',
    notifiable_id: 52,
  });
  expect(comment!.notification_data).toMatchObject({ slug, notifiable_body: 'On my list!' });
  expect(like!.title).toBe('Farhan Qureshi liked your post');

  const history = '/v1/notification_histories';
  await call('PATCH', history, { id: like!.id }, priya);
  // Reading the same one twice lowers the count only once, from 6 to 5.
  await call('PATCH', history, { id: like!.id }, priya);
  expect(await unread()).toBe(5);
  await call('PATCH', `${history}/bulk_update_notifications`, { user_id: 51 }, priya);
  expect(await unread()).toBe(0);
});

test('who deletes the account leaves nothing behind, and may begin anew', async () => {
  const { get, call, priya, signIn } = await openHistory();
  const { posts } = await get<{ posts: FeedPost[] }>('/v2/feed/profiles/51/posts', priya);
  // Somebody else's post, fetched before the like, so that its total serves as the starting point
  // below.
  const [others] = (await get<{ posts: FeedPost[] }>('/v2/feed/profiles/11/posts')).posts;
  const liked = `/v1/feed/posts/${others!.slug}`;
  await call('POST', `${liked}/like`, {}, priya);
  await call('POST', '/v1/users/delete_user', { deleted_reason: 'Moving away' }, priya);

  // The old token no longer holds, and the posts of the account are gone with it.
  expect((await call('GET', '/v1/users/info', undefined, priya)).status).toBe(401);
  expect((await call('GET', `/v1/feed/posts/${posts[0]!.slug}`)).status).toBe(404);
  // Their like still counts, and somebody who is there leads the line.
  expect(await get(liked)).toMatchObject({
    total_likes: others!.total_likes! + 1,
    user_likes_to_show_on_feed_post_image: {
      content: expect.not.stringContaining('Deleted account'),
    },
  });
  // The same number gets a fresh account: no name, no addresses and none of the old notifications.
  const anew = await signIn(PRIYA);
  expect(await get('/v1/users/info', anew)).toMatchObject({ name: '', address: [] });
  expect(await get('/v1/notification_histories/unread_count', anew)).toBe(0);
});
