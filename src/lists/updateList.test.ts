import { answerRequests, type Answer } from '@/core/net/testBackend';
import { readFeedPost } from '@/core/store/socialTypes';
import { EVENT_KEYS } from '@/core/tables/enums';
import { eventBus } from '@/core/util/eventBus';
import { expectPosts, postOf } from '@/feed/postRecords';

import { bodyOfDraft, withoutRestaurant } from './draftRules';
import type { ListPostBody } from './types';
import { updateList } from './updateList';

const entry = (id: number) => ({ id, name: `No. ${id}`, merchant_id: 1000 + id, odd: true });
const stored = { id: 5, slug: 'best/buns', post_type: 'list', body: 'Best buns' };
const remove = (key: string) =>
  updateList('best/buns', (saved) => bodyOfDraft(withoutRestaurant(saved, key)));

test('changes that overlap all last, and those who left are told of once they have', async () => {
  const Restaurant = Object.fromEntries([1, 2, 3].map((id) => [id, entry(id)]));
  expectPosts()([readFeedPost({ ...stored, mentions_data: { Restaurant } })!]);
  const told = jest.fn();
  const stop = eventBus.on(EVENT_KEYS.UNSAVE_RESTAURANT, told);
  const refusals: (Answer | undefined)[] = [undefined, { status: 500 }, undefined];
  const requests = answerRequests(({ body }) => {
    const { list_mentions } = body as ListPostBody;
    return refusals.shift() ?? { status: 200, body: { ...stored, mentions_data: list_mentions } };
  });

  const answers = await Promise.all(['1', '2', '3'].map(remove));
  expect(answers.map(Boolean)).toEqual([true, false, true]);
  expect(requests.map(({ path }) => path)).toEqual(Array(3).fill('v1/feed/posts/best%2Fbuns'));
  expect(postOf('best/buns')!.list_mentions).toEqual({ Restaurant: { 2: entry(2) } });
  expect(told.mock.calls).toEqual([1001, 1003].map((id) => [{ data: [{ id, is_saved: false }] }]));
  stop();
});
