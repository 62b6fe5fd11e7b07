/*
 * Saves lists through the feed's endpoints and reads them back with the app's own readers, so the
 * replies must also have the shape that the app expects. The tests cover what a save keeps or
 * replaces, who may read and change a list, and how a user's lists are filtered by restaurant.
 * Each begins with openLists, which signs in the owner, user 51; another number stands in for a
 * stranger.
 */
import { readFeedPost, type FeedPost } from '@/core/store/socialTypes';
import { readUserLists } from '@/lists/types';

import { openSandbox } from './testing';

/**
 * The blank tag name is sent on purpose: the saved list has to come back without it.
 */
const LIST = { post_type: 'list', tag_names: [''], is_public: true };

async function openLists() {
  const sandbox = await openSandbox();
  const token = await sandbox.signIn('9876543210');
  // Takes the reply's body without looking at the status, so it suits saves that are meant to
  // succeed. Refusals go through call instead.
  const save = async (method: 'POST' | 'PUT', path: string, form: object): Promise<FeedPost> =>
    readFeedPost((await sandbox.call(method, path, form, token)).body)!;
  return { ...sandbox, token, save };
}

test('a list goes back as it came, and what a save leaves out stays', async () => {
  const { call, get, token, save } = await openLists();
  const places = await get<{ restaurants: { place_id: string }[] }>(
    '/v1/feed/restaurants?query=&from_places=true',
  );
  const [first, second] = places.restaurants.map((place) => place.place_id) as [string, string];
  const dish = { id: 4, item_name: 'Podi Idli', type: 'Item' };
  // Mentions come in several shapes: a restaurant's id with chosen dishes, a temp_ key with a
  // place id, a merchant's id, a place id under "Google Place", and a tag.
  const made = await save('POST', '/v1/feed/posts', {
    ...LIST,
    body: 'Mornings',
    description: 'Before nine',
    list_mentions: {
      Restaurant: {
        71002: { id: 71002, items: [dish] },
        [`temp_${first}`]: { place_id: first },
      },
      Merchant: { 1003: { id: 1003 } },
      'Google Place': { [second]: { id: second } },
      Tag: { 301: { id: 301, name: 'Breakfast' } },
    },
  });
  expect(made.tag_names).toEqual([]);
  const kept = made.mentions_data!.Restaurant!;
  // Two restaurants by id or place, one more place and one merchant make four. The tag is no
  // restaurant and isn't counted.
  expect(Object.keys(kept)).toHaveLength(4);
  expect(kept[71002]!.items).toEqual([dish]);
  // Merchant 1003 is filed under its restaurant number, 71003, and keeps the merchant's id beside
  // it.
  expect(kept[71003]!.merchant_id).toBe(1003);

  const note = { user_id: 51, restaurant_id: 71003, feed_post_id: made.id, status: 'approved' };
  for (const body of ['Go early', 'Go earlier']) {
    await call('POST', '/v1/feed/restaurant_notes', { ...note, body }, token);
  }
  const path = `/v1/feed/posts/${made.slug}`;
  const noted = readFeedPost(await get(path, token))!;
  // The second note for the same restaurant and list replaces the first.
  expect(noted.mentions_data!.Restaurant![71003]!.restaurant_notes!.body).toBe('Go earlier');

  // The app's own way to add a restaurant, and one that has forgotten the note.
  const Restaurant = {
    ...noted.list_mentions!.Restaurant,
    71003: { id: 71003 },
    71004: { id: 71004, type: 'Restaurant', name: 'One more' },
  };
  const list_mentions = { ...noted.list_mentions, Restaurant };
  const saved = await save('PUT', path, { ...LIST, body: 'Mornings', list_mentions });
  // The note of 71003 must survive although the form left it out. The added 71004 doesn't disturb
  // this, as toMatchObject ignores extra keys.
  expect(saved).toMatchObject({ description: 'Before nine', list_mentions: noted.list_mentions });
  // The four from before and the new 71004.
  expect(Object.keys(saved.mentions_data!.Restaurant!)).toHaveLength(5);

  // With nothing but a body sent, mentions, visibility and description stay as they were.
  const { mentions_data, is_public, description } = await save('PUT', path, { body: 'Late' });
  expect({ mentions_data, is_public, description }).toEqual({
    mentions_data: saved.mentions_data,
    is_public: true,
    description: 'Before nine',
  });
});

test('only its owner changes a list, and only restaurants fit in', async () => {
  const { call, get, signIn, token, save } = await openLists();
  const list_mentions = { Restaurant: { 71002: {} } };
  const hidden = { ...LIST, body: 'Mine', is_public: false, list_mentions };
  const { slug, id } = await save('POST', '/v1/feed/posts', hidden);
  const { posts } = await get<{ posts: FeedPost[] }>('/v2/feed/profiles/13/posts?post_type=list');
  const other = await signIn('9000000003');
  // The underscore is there because public is a reserved word in modules.
  const [own, public_] = [`/v1/feed/posts/${slug}`, `/v1/feed/posts/${posts[0]!.slug}`];
  const notes = '/v1/feed/restaurant_notes';
  const note = { restaurant_id: 71002, feed_post_id: id, body: 'Hm' };
  // Each row is the expected status, then method, path, form and the token of whoever asks. The
  // rows run in order on one sandbox, so a refused one must leave the list as it was for the next.
  const asked = [
    [403, 'PUT', own, { body: 'Yours' }, other],
    // It is for anyone with the link.
    [200, 'GET', own, undefined, other],
    [403, 'PUT', public_, { body: 'Yours' }, other],
    [404, 'POST', notes, { ...note, user_id: 52 }, other],
    [403, 'POST', notes, { ...note, user_id: 51 }, other],
    [404, 'POST', notes, { ...note, user_id: 51, restaurant_id: 71003 }, token],
    // A merchant's number, a place that nobody knows, and no restaurants at all.
    [422, 'PUT', own, { list_mentions: { Restaurant: { 1002: {} } } }, token],
    [422, 'PUT', own, { list_mentions: { 'Google Place': { nowhere: {} } } }, token],
    [422, 'PUT', own, { list_mentions: [] }, token],
  ] as const;
  for (const [status, method, path, form, who] of asked) {
    // Path and form are compared with themselves only so that a failure shows which row it was.
    expect([(await call(method, path, form, who)).status, path, form]).toEqual([
      status,
      path,
      form,
    ]);
  }
  expect(readFeedPost(await get(own, token))!.body).toBe('Mine');
});

test('somebody’s lists are told apart by what they hold', async () => {
  const { call, get, token, save } = await openLists();
  const lists = async (query: string) =>
    readUserLists(await get(`/v1/feed/posts/user_lists?list_type=wishlist${query}`, token))!;
  const before = await lists('');
  const list_mentions = { Restaurant: { 71002: {} } };
  const { slug } = await save('POST', '/v1/feed/posts', { ...LIST, body: 'New', list_mentions });
  const form = { entity_id: 1014, entity_class: 'Merchant', event_type: 'add' };
  // Adding the same restaurant twice may raise the count by one only.
  for (let press = 0; press < 2; press++) {
    await call('POST', '/v2/track_restaurants/wishlist', form, token);
  }

  const after = await lists('');
  // The new list leads, and the earlier ones keep their order behind it.
  expect(after.lists.map((list) => list.slug)).toEqual([
    slug,
    ...before.lists.map((list) => list.slug),
  ]);
  expect(after.wishlistCount).toBe(before.wishlistCount + 1);
  // Merchant 1002 and restaurant 71002 are the same place, so either number has to find the lists
  // that hold it.
  for (const query of ['&merchant_id=1002', '&restaurant_id=71002']) {
    const holding = (await lists(query)).lists;
    expect(holding[0]!.slug).toBe(slug);
    expect(holding.every((list) => list.mentions_data!.Restaurant![71002])).toBe(true);
  }
});
