/*
 * Checks what the page of a restaurant shows by fetching it before and after people post, visit
 * and send in details. `openPages` signs somebody in and binds its helpers to that token; the
 * tests then compare two readings of a page, or several pages with each other. Counting from an
 * earlier reading keeps these checks independent of how many visits, posts and photos the sandbox
 * starts with. The test of the photos opens the sandbox directly, since it reads without a token.
 */
import type { SignedUrls } from '@/compose/uploadTypes';
import { createCustomImageArray } from '@/restaurant/photos/createCustomImageArray';
import { readFriendRatings, readRestaurantDetails } from '@/restaurant/types';

import { openSandbox } from './testing';

/** An outlet of a chain without a known cost, and a place that people only know by name. */
const [PODI, CHAI] = [71001, 9041];

async function openPages(mobile = '9876543210') {
  const sandbox = await openSandbox();
  const { call, get, signIn, origin } = sandbox;
  const token = await signIn(mobile);
  const { id: user_id } = await get<{ id: number }>('/v1/users/info', token);
  const page = async (id: number, as = token) =>
    readRestaurantDetails(await get(`/v1/feed/restaurants/${id}`, as))!;
  // `form` is spread last, so its `restaurant_id` wins over PODI. `user_id` stays that of the
  // person who opened the pages even when `as` is somebody else's token, which is how the 403
  // below comes about.
  const add = async (version: 'v1' | 'v2', form: object, as?: string) => {
    const user_restaurants = { user_id, restaurant_id: PODI, ...form };
    const path = `/${version}/feed/user_restaurants`;
    return (await call('POST', path, { user_restaurants }, as ?? token)).status;
  };
  const upload = async (name: string) => {
    const path = '/v1/feed/medias/signed_urls';
    const { body } = await call<SignedUrls>('POST', path, { media_files: [name] }, token);
    const address = body.presigned_urls[0]!.presigned_url;
    await fetch(address, { method: 'PUT', body: 'A photo' });
    // The query belongs to the signed upload only; what comes before the question mark is the
    // address that a form hands in.
    return address.split('?')[0]!;
  };
  return { ...sandbox, origin, token, page, add, upload };
}

test('a page follows from what people say, save and order', async () => {
  const { call, get, signIn, token, page } = await openPages();
  const before = await page(PODI);
  // The page has to list a friend already: this one is expected in second place after her own
  // visit.
  const friend = before.friends_experience_details!.friends[0]!;
  expect(before).toMatchObject({ list_type: '', match_score: expect.any(Number) });
  expect(before.personalised_score).toBeUndefined();
  // Three friends have joined with her code, and each has brought a coupon.
  const offers = before.offers.map(({ title }) => title);
  expect(offers.filter((title) => title.startsWith('A friend joined'))).toHaveLength(1);

  const post = { post_type: 'simple_post', body: `Podi at <!Restaurant-${PODI}>!` };
  await call('POST', '/v1/feed/posts', post, token);
  const visit = { restaurant_id: PODI, rating: 'neutral', comment: 'Go early', media_data: [] };
  await call('POST', '/v2/track_restaurants/been_to', visit, token);
  const after = await page(PODI);
  // A neutral visit gives 5.5 by itself, before any comparison with other places.
  expect(after).toMatchObject({ list_type: 'been_to', personalised_score: 5.5 });
  expect(after.track_restaurant!.restaurant).toEqual({ rating: 'neutral', comment: 'Go early' });
  expect(after.been_to_count.neutral).toBe(before.been_to_count.neutral! + 1);
  expect(after.featured_data).toHaveLength(before.featured_data.length + 1);
  // Her own visit goes in front of the friend's and counts in the total.
  expect(after.friends_experience_details).toMatchObject({
    friends: [{ display_name: 'Priya Menon' }, friend],
    total_friends: before.friends_experience_details!.total_friends + 1,
  });

  const ratings = `/v1/feed/explore_friends/friends_ratings?restaurant_id=${PODI}&status=been_to`;
  const { results } = readFriendRatings(await get(ratings, token))!;
  // Unlike the page, this list leaves out the person who asks, though she has been there by now.
  expect(results.map(({ id }) => id)).toEqual([friend.id]);

  // Somebody new has neither friends nor scores.
  const other = await page(PODI, await signIn('9000000003'));
  expect(other.match_score).toBeUndefined();
  expect(other.friends_experience_details!.friends).toEqual([]);
  expect(await page(CHAI)).toMatchObject({
    name: 'Railway Chai Wala',
    menus: [],
    full_address: '',
  });
});

test('outlets lead to each other, and menus to their pages', async () => {
  const { get, page } = await openPages();
  const { all_outlet_location: outlets, menus } = await page(PODI);
  // The first outlet stands for the whole chain. `Promise.all` keeps the order of the ids, so the
  // other pages can be compared with the list from its second entry on.
  const [chain, ...others] = await Promise.all(outlets.map(({ id }) => page(id)));
  expect(chain).toMatchObject({ locality: 'All outlets', contact_numbers: '' });
  expect(others.map(({ id, locality }) => ({ id, locality }))).toEqual(outlets.slice(1));
  expect(others.map(({ id }) => id)).toContain(PODI);
  for (const { images } of menus) {
    for (const { link } of images) expect((await fetch(link!)).status).toBe(200);
  }
  expect(await get('/v1/feed/restaurants/1001')).toMatchObject({ message: expect.any(String) });
});

test('no photo of a restaurant touches one that shows the same', async () => {
  const { get } = await openSandbox();
  const shown = await Promise.all(
    Array.from({ length: 40 }, async (_, index) => {
      const page = readRestaurantDetails(await get(`/v1/feed/restaurants/${71001 + index}`))!;
      return createCustomImageArray(page).map(({ media }) => media.thumbnail_url);
    }),
  );
  // Looks at the next two places after each photo: in a, b, a the first one is reported, in a, b,
  // c, a it is not. Photos are compared within one restaurant, not across the 40.
  const touching = shown.flatMap((photos) =>
    photos.filter((photo, place) => photos.slice(place + 1, place + 3).includes(photo)),
  );
  // Pages without photos would pass the check below as well, so there have to be enough of them.
  expect(shown.flat().length).toBeGreaterThan(100);
  expect(touching).toEqual([]);
});

test('a cost waits for the moderators, a photo doesn’t, and nonsense is refused', async () => {
  const { signIn, page, add, upload, origin } = await openPages();
  const other = await signIn('9000000003');
  const cost = { attribute_name: 'cost_for_two', attribute_value: '450' };
  const cuisines = { attribute_name: 'cuisines', attribute_value: [1, 3] };
  const url = await upload('dosa.jpg');
  const photo = { approved: false, media: { type: 'photos', url } };
  // Nothing was uploaded to this address, hence the 422 for it, while the photo above has its file
  // in place.
  const lost = { media: { type: 'photos', url: `${origin}/uploads/lost.jpg` } };
  const before = await page(PODI);
  // Status, API version, form and, where it isn't hers, the token. The refused ones come first and
  // the loop waits for each, so a trace that they left would show in the pages read afterwards.
  const asked = [
    [422, 'v1', { ...cost, attribute_value: '' }],
    // The platform knows what a merchant cooks, and the list of cuisines.
    [422, 'v1', cuisines],
    [422, 'v1', { ...cuisines, restaurant_id: CHAI, attribute_value: [1, 999] }],
    [404, 'v1', { ...cost, restaurant_id: 1001 }],
    [403, 'v1', cost, other],
    [422, 'v2', lost],
    [200, 'v1', cost],
    [200, 'v1', { ...cuisines, restaurant_id: CHAI }],
    [200, 'v2', photo],
  ] as const;
  for (const [status, version, form, as] of asked) {
    // The form stands on both sides so that a failure shows which request it was.
    expect([await add(version, form, as), form]).toEqual([status, form]);
  }

  const after = await page(PODI, other);
  expect(after.cost_for_two).toBeUndefined();
  // Somebody else reads the page: the cost is listed as a suggestion, not yet approved, and so
  // stays out of `cost_for_two`.
  expect(after.user_restaurants).toEqual([{ ...cost, approved: false }]);
  // The new photo shows at once and in front; the older ones keep their order behind it.
  const [newest, ...rest] = after.restaurant_medias!.user_restaurant_media_detail;
  expect(newest).toMatchObject({ media_url: url, user: { name: 'Priya Menon' } });
  expect(rest).toEqual(before.restaurant_medias!.user_restaurant_media_detail);
  const [added] = (await page(CHAI)).user_restaurants;
  // Cuisines go in as numbers and come back as text.
  expect(added).toMatchObject({ attribute_value: [expect.any(String), expect.any(String)] });
});
