import { answerRequests, type Answer } from '@/core/net/testBackend';
import { readFeedPost } from '@/core/store/socialTypes';
import { EVENT_KEYS } from '@/core/tables/enums';
import { eventBus } from '@/core/util/eventBus';
import { expectPosts, losePost, postOf } from '@/feed/postRecords';

import { bodyOfDraft, withoutRestaurant } from './draftRules';
import type { ListPostBody } from './types';
import { updateList, whyUnsaved } from './updateList';

const entry = (id: number) => ({ id, name: `No. ${id}`, merchant_id: 1000 + id, odd: true });
const stored = { id: 5, slug: 'best/buns', post_type: 'list', body: 'Best buns' };
const remove = (key: string) =>
  updateList('best/buns', (saved) => bodyOfDraft(withoutRestaurant(saved, key)));

test('changes that overlap all last, also those of another device, and moves are told', async () => {
  const restaurants = (...ids: number[]) => ({
    Restaurant: Object.fromEntries(ids.map((id) => [id, entry(id)])),
  });
  expectPosts()([readFeedPost({ ...stored, mentions_data: restaurants(1, 2, 3) })!]);
  let held: object = restaurants(1, 2, 3, 4);
  const told = jest.fn();
  const stop = eventBus.on(EVENT_KEYS.UNSAVE_RESTAURANT, told);
  const refusals: (Answer | undefined)[] = [undefined, { status: 500 }, undefined];
  const requests = answerRequests(({ method, body }) => {
    const refusal = method === 'put' && refusals.shift();
    if (refusal) return refusal;
    if (method === 'put') held = (body as ListPostBody).list_mentions;
    return { status: 200, body: { ...stored, mentions_data: held } };
  });

  const answers = await Promise.all(['1', '2', '3'].map(remove));
  expect(answers.map(Boolean)).toEqual([true, false, true]);
  expect(new Set(requests.map(({ path }) => path))).toEqual(new Set(['v1/feed/posts/best%2Fbuns']));
  expect(postOf('best/buns')!.list_mentions).toEqual(restaurants(2, 4));
  expect(told.mock.calls).toEqual([1001, 1003].map((id) => [{ data: [{ id, is_saved: false }] }]));
  stop();
});

test.each<[Answer, string]>([
  ['offline', 'Something went wrong.'],
  [{ status: 404 }, 'This list is gone.'],
])(
  'a list of which nothing is known is only gone when the backend says so (%j)',
  async (answer, why) => {
    // As after a session that ended over the form.
    losePost('best/buns');
    answerRequests(() => answer);
    expect(await remove('1')).toBeNull();
    expect(whyUnsaved('best/buns')).toBe(why);
  },
);
