/*
 * Checks that profiles agree with the lists behind them and keep what people wrote in the right
 * order. Each test opens its own sandbox and signs in as the person whose profile is 51, then
 * writes through the feed routes and reads the result back from the profile routes. Nothing here
 * moves the clock.
 */
import type { FollowUser, Profile, ProfileComment } from '@/profile/types';

import { openSandbox } from './testing';

const PRIYA = '9876543210';

test('a profile counts what it lists', async () => {
  const { call, get, signIn } = await openSandbox();
  const token = await signIn(PRIYA);
  const countsOf = async (id: number) =>
    (await get<Profile>(`/v1/feed/profiles/${id}`, token)).profile!;
  // Reads the total that a list reports, not the length of the page that came back, which may hold
  // only part of it.
  const totalOf = async (path: string) =>
    (await get<{ total_results: number }>(`/v1/feed/profiles/${path}`, token)).total_results;

  for (const id of [11, 51, 5001, 31]) {
    const counts = await countsOf(id);
    // The two arrays are compared place by place, so both must keep the same order: followers,
    // following, been to, wishlist, lists, questions.
    expect([
      counts.total_follows,
      counts.total_following,
      counts.been_to!.count,
      counts.wishlist!.count,
      counts.total_lists,
      counts.total_questions_asked,
    ]).toEqual([
      await totalOf(`${id}/followers`),
      await totalOf(`${id}/following`),
      await totalOf(`${id}/been_to`),
      await totalOf(`${id}/wishlist`),
      await totalOf(`${id}/posts?filter_by=posted_by_user&post_type=list`),
      await totalOf(`${id}/posts?filter_by=posted_by_user&post_type=question`),
    ]);
  }
  expect((await countsOf(11)).total_follows).toBeGreaterThan(3000);
  expect((await countsOf(31)).total_follows).toBe(0);

  await call('POST', '/v1/feed/profiles/31/follow', {}, token);
  const { users } = await get<{ users: FollowUser[] }>('/v1/feed/profiles/31/followers', token);
  // Profile 31 had no followers before, so the list holds exactly the person who is signed in. The
  // follow also shows on the other side, in the count of 51.
  expect(users.map(({ id }) => id)).toEqual([51]);
  expect((await countsOf(51)).total_following).toBe(5);
  expect((await call('GET', '/v1/feed/profiles/33', undefined, token)).status).toBe(404);
});

test('a comment stands on its author’s profile, also once its post is gone', async () => {
  const { call, get, signIn } = await openSandbox();
  const token = await signIn(PRIYA);
  const { slug } = (
    await call<{ slug: string }>('POST', '/v1/feed/questions', { body: 'Idli at six?' }, token)
  ).body;
  const form = { slug, entity: 'Question', entity_id: slug, body: 'Anyone?' };
  await call('POST', '/v1/feed/comments', form, token);
  // A function rather than a value, because it is read once before the post is deleted and once
  // after.
  const latest = async () =>
    (await get<{ comments: ProfileComment[] }>('/v1/feed/profiles/51/comments', token)).comments[0];
  expect(await latest()).toMatchObject({ body: 'Anyone?', post_info: { slug } });
  await call('DELETE', `/v1/feed/questions/${slug}`, undefined, token);
  // The comment outlives its post; only the link to the post becomes null.
  expect(await latest()).toMatchObject({ body: 'Anyone?', post_info: null });
});

test('what somebody wrote last leads their profile, also while the clock stands', async () => {
  const { call, get, signIn } = await openSandbox();
  const token = await signIn(PRIYA);
  // Each request is awaited before the next, so the order of writing is certain even though the
  // clock isn't moved between them. Times alone may not tell the entries apart.
  for (const body of ['Idli at six?', 'Vada at seven?']) {
    const asked = await call<{ slug: string }>('POST', '/v1/feed/questions', { body }, token);
    const { slug } = asked.body;
    const form = { slug, entity: 'Question', entity_id: slug, body: `${body} Anyone?` };
    await call('POST', '/v1/feed/comments', form, token);
  }
  const own = '/v1/feed/profiles/51';
  const { posts } = await get<{ posts: { body: string }[] }>(`${own}/posts`, token);
  // The later question comes first, and the comments below have to follow the same order.
  expect(posts.slice(0, 2).map(({ body }) => body)).toEqual(['Vada at seven?', 'Idli at six?']);
  const { comments } = await get<{ comments: ProfileComment[] }>(`${own}/comments`, token);
  expect(comments.slice(0, 2).map(({ body }) => body)).toEqual([
    'Vada at seven? Anyone?',
    'Idli at six? Anyone?',
  ]);
});
