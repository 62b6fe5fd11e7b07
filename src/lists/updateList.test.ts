/*
 * Checks that `updateList` reads a list afresh before it writes, lets overlapping changes follow
 * one another, and tells a lost connection from a deleted list. Requests go to a fake backend
 * whose answers each test sets, while the post records and the event bus are the real ones. The
 * records outlive a test, so each one first puts its post there or removes it.
 */
import { answerRequests, type Answer } from '@/core/net/testBackend';
import { personIs } from '@/core/session/person';
import { endSession } from '@/core/session/sessionEnd';
import { readFeedPost } from '@/core/store/socialTypes';
import { EVENT_KEYS } from '@/core/tables/enums';
import { eventBus } from '@/core/util/eventBus';
import { expectPosts, losePost, postOf } from '@/feed/postRecords';
import { toggleLike } from '@/feed/toggleLike';

import { bodyOfDraft, draftOfList, withoutRestaurant } from './draftRules';
import type { ListPostBody } from './types';
import { updateList, whyUnsaved } from './updateList';

/**
 * The merchant id differs from the key, 1001 for restaurant 1, so a mix-up of the two shows in the
 * events. `odd` is an extra field that has to survive the way to the backend and back.
 */
const entry = (id: number) => ({ id, name: `No. ${id}`, merchant_id: 1000 + id, odd: true });
/**
 * The slash in the slug shows whether it is escaped in the path.
 */
const stored = { id: 5, slug: 'best/buns', post_type: 'list', body: 'Best buns' };
/**
 * The change starts from `saved`, the list as just fetched, and not from what the test knew
 * earlier.
 */
const remove = (key: string) =>
  updateList('best/buns', (saved) => bodyOfDraft(withoutRestaurant(draftOfList(saved), key)));

test('changes that overlap all last, also those of another device, and moves are told', async () => {
  const restaurants = (...ids: number[]) => ({
    Restaurant: Object.fromEntries(ids.map((id) => [id, entry(id)])),
  });
  expectPosts()([readFeedPost({ ...stored, mentions_data: restaurants(1, 2, 3) })!]);
  // The backend already holds restaurant 4, which the app's own record lacks: another device added
  // it.
  let held: object = restaurants(1, 2, 3, 4);
  const told = jest.fn();
  const stop = eventBus.on(EVENT_KEYS.UNSAVE_RESTAURANT, told);
  // One element per save, in order: the first goes through, the second fails with 500, the third
  // goes through.
  const refusals: (Answer | undefined)[] = [undefined, { status: 500 }, undefined];
  const requests = answerRequests(({ method, body }) => {
    const refusal = method === 'put' && refusals.shift();
    if (refusal) return refusal;
    if (method === 'put') held = (body as ListPostBody).list_mentions;
    return { status: 200, body: { ...stored, mentions_data: held } };
  });

  // All three start at once. The first reads 1, 2, 3, 4 and leaves 2, 3, 4; the second is refused,
  // so that stays; the third reads it and leaves 2, 4. Had they all begun with the same list, the
  // third save would have brought 1 back.
  const answers = await Promise.all(['1', '2', '3'].map(remove));
  expect(answers.map(Boolean)).toEqual([true, false, true]);
  expect(new Set(requests.map(({ path }) => path))).toEqual(new Set(['v1/feed/posts/best%2Fbuns']));
  expect(postOf('best/buns')!.list_mentions).toEqual(restaurants(2, 4));
  // No event for 1002, whose removal failed, and none for 1004: moves are reckoned from the
  // fetched list, which already had it.
  expect(told.mock.calls).toEqual([1001, 1003].map((id) => [{ data: [{ id, is_saved: false }] }]));
  stop();
});

test('a list takes over all else while it is being liked, and its own reply leaves the like', async () => {
  expectPosts()([readFeedPost(stored)!]);
  // Keeps the like unanswered until the test resolves it.
  const held: ((answer: Answer) => void)[] = [];
  answerRequests(({ method, path }) => {
    if (path.endsWith('/like')) return new Promise((resolve) => held.push(resolve));
    // The list as changed elsewhere in the meantime. It says nothing of likes, so a reply that
    // simply replaced the record would lose them.
    const since = {
      ...stored,
      body: 'Better buns',
      mentions_data: { Restaurant: { 4: entry(4) } },
    };
    return { status: 200, body: method === 'put' ? { ...since, description: 'New' } : since };
  });
  // Not awaited, so that the update runs while the like is still under way.
  const liking = toggleLike('best/buns');
  await updateList('best/buns', (saved) => {
    expect(saved).toMatchObject({ body: 'Better buns', list_mentions: { Restaurant: { 4: {} } } });
    return { ...bodyOfDraft(draftOfList(saved)), description: 'New' };
  });
  // The like counts before the backend has confirmed it, and neither the fetch nor the save has
  // undone it.
  expect(postOf('best/buns')).toMatchObject({
    liked_by_user: 1,
    total_likes: 1,
    description: 'New',
  });
  held[0]!({ status: 200, body: {} });
  await liking;
  expect(postOf('best/buns')!.liked_by_user).toBe(1);
});

// Both cases resolve to null, so the reason can only be told apart by `whyUnsaved`.
test.each<[Answer, string]>([
  ['offline', 'Something went wrong.'],
  [{ status: 404 }, 'This list is gone.'],
])(
  'a list of which nothing is known is only gone when the backend says so (%j)',
  async (answer, why) => {
    // Earlier tests leave a record under this slug, and here nothing may be known of it.
    losePost('best/buns');
    answerRequests(() => answer);
    expect(await remove('1')).toBeNull();
    expect(whyUnsaved('best/buns')).toBe(why);
  },
);

// The session ends before `remove` is called, so the update runs wholly as a guest's. A 404 then
// must not count as gone, since `updateList` would drop the record that the owner needs on return.
test('a private list that a guest can’t see is still there for its owner, who may come back', async () => {
  personIs(7);
  expectPosts()([readFeedPost(stored)!]);
  endSession('rejected');
  answerRequests(() => ({ status: 404 }));
  expect(await remove('1')).toBeNull();
  expect(postOf('best/buns')).toBeDefined();
  expect(whyUnsaved('best/buns')).not.toBe('This list is gone.');
});
