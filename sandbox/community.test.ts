/*
 * Uses the feed as a member or a guest would, through the sandbox's API: narrowing it, asking,
 * posting, answering and loading media. Most of what is written by one request is checked through
 * another, such as the feed after a question or the recommendations after an answer. Where a test
 * changes the same post or question several times, each expectation rests on the steps before it.
 */
import type { FeedPost, RecommendedRestaurant } from '@/core/store/socialTypes';
import { readCuratedCard } from '@/feed/curatedCard';

import { openSandbox } from './testing';
import type { TagCategory } from './types/feed';

interface FeedPage {
  feeds: FeedPost[];
  has_next_page: boolean;
}

interface Recommendations {
  recommendations: RecommendedRestaurant[];
  default_recommendations: boolean;
}

const PRIYA = '9876543210';
const INDIRANAGAR = 'lat=12.9719&lon=77.6412';

test('the feed narrows to a quarter, a cuisine and a type, and each post comes once', async () => {
  const { get } = await openSandbox();
  // Looks the id up by name, so that no number is fixed here. A name that doesn't exist fails
  // right away.
  const named = async (kind: string, name: string) =>
    (await get<TagCategory[]>(`/v1/feed/tag_categories?tag_type=${kind}`)).find(
      (tag) => tag.name === name,
    )!.id;
  const tags = [await named('location', 'Frazer Town'), await named('cuisine', 'Biryani')];
  // The key is repeated for each tag: 3 and 8 become `tag_category_ids[]=3&tag_category_ids[]=8`.
  const filters = `post_type=simple_post&tag_category_ids[]=${tags.join('&tag_category_ids[]=')}`;

  const found: FeedPost[] = [];
  // Reads on until a reply says there is no next page, since a post that comes twice may do so on
  // different pages.
  for (let page = 1, more = true; more; page++) {
    const reply = await get<FeedPage>(`/v1/feed/feeds?${INDIRANAGAR}&${filters}&page_no=${page}`);
    found.push(...reply.feeds);
    more = reply.has_next_page;
  }
  // An empty feed would pass both checks below without showing anything.
  expect(found.length).toBeGreaterThan(0);
  expect(new Set(found.map(({ slug }) => slug)).size).toBe(found.length);
  // One and the same restaurant has to be in the quarter and serve the cuisine; two that each meet
  // half don't count.
  const suits = ({ post_type: type, mentions_data: mentions }: FeedPost) =>
    type === 'simple_post' &&
    Object.values(mentions!.Restaurant!).some(
      ({ locality, cuisines }) => locality === 'Frazer Town' && cuisines!.includes('Biryani'),
    );
  expect(found.filter((post) => !suits(post))).toEqual([]);
});

test('one’s own question leads the feed, wherever it was asked from', async () => {
  const { call, get, signIn } = await openSandbox();
  const token = await signIn(PRIYA);
  // Asked from Mumbai, while the feed is read for Bengaluru, so nearness can't be what puts it
  // first.
  const question = { body: 'Who makes the best kosha mangsho?', lat: 19.07, lon: 72.83 };
  const { body: asked } = await call<FeedPost>('POST', '/v1/feed/questions', question, token);

  const first = async (query: string, who?: string) =>
    (await get<FeedPage>(`/v1/feed/feeds?${INDIRANAGAR}${query}`, who)).feeds[0]?.slug;
  expect(await first('', token)).toBe(asked.slug);
  expect(await first('&post_type=question', token)).toBe(asked.slug);
  expect(await first('&post_type=list', token)).not.toBe(asked.slug);
  // For a guest the same question isn't first: the lead is only for who asked it.
  expect(await first('')).not.toBe(asked.slug);

  await call('DELETE', `/v1/feed/questions/${asked.slug}`, undefined, token);
  expect(await first('', token)).not.toBe(asked.slug);
});

test('a post keeps its photos and videos while its author changes the text', async () => {
  const { call, get, signIn } = await openSandbox();
  const token = await signIn(PRIYA);
  const { posts } = await get<{ posts: FeedPost[] }>(
    '/v2/feed/profiles/51/posts?filter_by=posted_by_user&post_type=simple_post',
    token,
  );
  // Takes a post with at least two media, so that one can be removed and something is left to
  // compare.
  const { slug, media_data: media } = posts.find((post) => post.media_data!.length > 1)!;
  const change = async (form: object) =>
    (await call<FeedPost>('PUT', `/v1/feed/posts/${slug}`, form, token)).body.media_data;
  expect(await change({ body: 'Biryani', media_data: media })).toEqual(media);
  // Leaving `media_data` out keeps what is there; sending it replaces the whole list.
  expect(await change({ body: 'Dosa' })).toEqual(media);
  expect(await change({ media_data: media!.slice(1) })).toEqual(media!.slice(1));
});

test('what others are eating shows none of one’s own photos', async () => {
  const { call, get, signIn } = await openSandbox();
  const token = await signIn(PRIYA);
  // The post needs a picture, or its absence from a list of media posts would prove nothing.
  const media = [{ media_type: 'image', media_url: '/sandbox/pictures/dishes/idli.webp' }];
  const form = { body: 'Idli for lunch', media_data: media };
  const { body: own } = await call<FeedPost>('POST', '/v1/feed/posts', form, token);
  const { posts } = await get<{ posts: FeedPost[] }>('/v1/feed/feeds/media_posts', token);
  expect(posts).not.toHaveLength(0);
  expect(posts.map(({ slug }) => slug)).not.toContain(own.slug);
});

test('restaurants that an answer names are recommended until the answer goes', async () => {
  const { call, get, signIn } = await openSandbox();
  const token = await signIn(PRIYA);
  const question = { body: 'Late biryani in Indiranagar?' };
  const { slug } = (await call<FeedPost>('POST', '/v1/feed/questions', question, token)).body;
  const path = `/v1/feed/questions/${slug}/recommendations`;
  // Tells suggestions apart from real votes, which come as pairs of restaurant and count.
  const votes = async () => {
    const { recommendations, default_recommendations: isDefault } = await get<Recommendations>(
      path,
      token,
    );
    return isDefault
      ? 'suggestions'
      : recommendations.map((one) => [one.restaurant_id, one.total_upvotes]);
  };
  expect(await votes()).toBe('suggestions');

  const form = { slug, entity: 'Question', entity_id: slug };
  const answer = async (body: string) =>
    (
      await call<{ id: number; tokens_earned: number }>(
        'POST',
        '/v1/feed/comments',
        { ...form, body },
        token,
      )
    ).body;
  // 71002 is named twice in one answer and still counts once.
  const first = await answer(
    '<!Restaurant-71002> or <!Restaurant-71003>, both <!Restaurant-71002> ',
  );
  expect(first.tokens_earned).toBeGreaterThan(0);
  const second = await answer('Well, <!Restaurant-71003>');
  // Only the first answer to a question earns tokens.
  expect(second.tokens_earned).toBe(0);
  // 71003 is in both answers, yet has one vote: they are by the same person.
  expect(await votes()).toEqual([
    [71002, 1],
    [71003, 1],
  ]);

  await call('PUT', `/v1/feed/comments/${first.id}`, { body: '<!Restaurant-71004>' }, token);
  // The changed answer takes its vote for 71002 along, while 71003 stays through the second
  // answer.
  expect(await votes()).toEqual([
    [71003, 1],
    [71004, 1],
  ]);
  await call('DELETE', `/v1/feed/comments/${first.id}`, undefined, token);
  expect(await votes()).toEqual([[71003, 1]]);
  await call('DELETE', `/v1/feed/comments/${second.id}`, undefined, token);
  expect(await votes()).toBe('suggestions');
});

test('players get the piece of a video that they ask for', async () => {
  const { origin } = await openSandbox();
  const video = `${origin}/pictures/videos/chai-poured.mp4`;
  const whole = Buffer.from(await (await fetch(video)).arrayBuffer());
  const size = whole.length;
  const ask = async (range: string) => {
    const reply = await fetch(video, { headers: { range } });
    const piece = Buffer.from(await reply.arrayBuffer());
    return [reply.status, reply.headers.get('content-range'), piece] as const;
  };
  // The end of a range is included, so 0-1 means two bytes, whereas `subarray` leaves its end out.
  expect(await ask('bytes=0-1')).toEqual([206, `bytes 0-1/${size}`, whole.subarray(0, 2)]);
  expect(await ask('bytes=100-')).toEqual([
    206,
    `bytes 100-${size - 1}/${size}`,
    whole.subarray(100),
  ]);
  // Counts from the end: of 1000 bytes, the last ten are 990 to 999.
  expect(await ask('bytes=-10')).toEqual([
    206,
    `bytes ${size - 10}-${size - 1}/${size}`,
    whole.subarray(size - 10),
  ]);
  // The last byte is at `size - 1`, so a range from `size` on has nothing to give.
  expect((await ask(`bytes=${size}-`))[0]).toBe(416);
});

test('lists worth saving have covers of their own', async () => {
  const { get } = await openSandbox();
  const { feeds } = await get<{ feeds: unknown[] }>(
    `/v1/feed/feeds?${INDIRANAGAR}&page_no=1&curated_content=true`,
  );
  // Entries that aren't curated cards are dropped, and the first card left is taken.
  const [lists] = feeds.flatMap((entry) => readCuratedCard(entry) ?? []);
  const covers = lists!.lists!.map((list) => list.image_url!);
  expect(new Set(covers).size).toBe(covers.length);
  for (const cover of covers) {
    // Covers must be full addresses without a query of their own, as the width is simply put
    // behind them.
    expect((await fetch(`${cover}?w=100`)).headers.get('content-type')).toBe('image/webp');
  }
});
