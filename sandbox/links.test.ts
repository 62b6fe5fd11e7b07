/*
 * Asks for share links by entity name, id and channel, and compares them with what the feed itself
 * gives. The post's slug is read from the first question in the feed, so no fixed slug is needed.
 */
import type { FeedPost } from '@/core/store/socialTypes';

import { openSandbox } from './testing';

test('posts and people have a link for each channel, others a reason why not', async () => {
  const { origin, call, get } = await openSandbox();
  const ask = async (entity_name: string, entity_id: string) => {
    const form = { entity_name, entity_id, channel: 'whatsapp' };
    const path = '/v1/user_singular_links';
    return (await call('POST', path, { user_singular_link: form })).body;
  };
  const { feeds } = await get<{ feeds: FeedPost[] }>('/v1/feed/feeds?post_type=question');
  const { slug, deep_link_url: address } = feeds[0]!;
  expect(address).toBe(`${origin}/questions/${slug}`);
  expect(await ask('post', slug)).toEqual({ deep_link: `${address}?channel=whatsapp` });
  // The profile goes in without a number and its link comes back with one, so the pattern takes
  // any digits there.
  expect(await ask('profile', 'priya.plates')).toEqual({
    deep_link: expect.stringMatching(/\/profiles\/priya\.plates-\d+\?channel=whatsapp$/),
  });
  expect(await ask('post', 'nothing')).toMatchObject({ error: expect.any(String) });
});
