/*
 * Tests the explore map and its list through a sandbox with a signed-in person: how markers
 * cluster, how the list is sorted and agrees with the restaurant's own listing, and which error
 * code explains an empty result. Each test opens its own sandbox through openExplore and reads
 * replies with the app's own readers.
 */
import { readExploreMarkers, readExplorePage } from '@/explore/map/types';

import { restaurantOfEatery } from './data/restaurants';
import { openSandbox } from './testing';

const HERE = 'lat=12.9716&lon=77.6411';
/**
 * The span is in degrees, half of it on either side: 0.1 around latitude 12.9716 reaches from
 * 12.9216 to 13.0216.
 */
const viewAround = (lat: number, lon: number, span: number) => {
  const [top, bottom] = [lat + span / 2, lat - span / 2];
  const [left, right] = [lon - span / 2, lon + span / 2];
  return `map_view[top_left][lat]=${top}&map_view[top_left][lon]=${left}&map_view[bottom_right][lat]=${bottom}&map_view[bottom_right][lon]=${right}`;
};

async function openExplore() {
  const sandbox = await openSandbox();
  const token = await sandbox.signIn('9876543210');
  const ask = (path: string) =>
    sandbox.call<{ error_code?: string }>(
      'GET',
      `/v1/feed/explore_friends${path}`,
      undefined,
      token,
    );
  const markers = async (view: string, filters = 'status=been_to') =>
    readExploreMarkers((await ask(`?${HERE}&${filters}&${view}`)).body)!;
  return { ...sandbox, token, ask, markers };
}

test('the map gathers what lies close together, and shows more of it from nearer', async () => {
  const { markers } = await openExplore();
  const far = await markers(viewAround(12.9716, 77.6411, 0.1));
  const near = await markers(viewAround(12.9716, 77.6411, 0.01));
  expect(far.filter(({ is_cluster }) => is_cluster).length).toBeGreaterThan(3);
  // Without this, an empty answer would pass the next check too.
  expect(near.length).toBeGreaterThan(2);
  expect(near.filter(({ is_cluster }) => is_cluster)).toEqual([]);
  // A small move leaves the clusters where they are.
  const moved = await markers(viewAround(12.9726, 77.6421, 0.1));
  // Compares ids, so a cluster that got a new id after the small move counts as lost; more than
  // 80% of the earlier number must remain.
  const ids = new Set(far.map(({ id }) => id));
  expect(moved.filter(({ id }) => ids.has(id)).length).toBeGreaterThan(far.length * 0.8);
});

test('the list has the same restaurants, narrowed and sorted', async () => {
  const { ask, get } = await openExplore();
  const list = async (query: string) =>
    readExplorePage((await ask(`/list_view?${HERE}&${query}`)).body)!.results;
  const nearest = await list('status=wishlist&sort_by=distance');
  const distances = nearest.map(({ distance }) => Number(distance));
  // toSorted works on a copy; sorting in place would compare the array with itself.
  expect(distances).toEqual(distances.toSorted((a, b) => a - b));
  // The list may hold eateries without a merchant, so this takes the nearest one that has a
  // listing to compare distances with.
  const { id, distance } = nearest.find((one) => restaurantOfEatery(one.id))!;
  // Lists use the eatery's number but listings the merchant's: 71001 becomes 1001.
  const menu = `/v1/listings/${restaurantOfEatery(id)!.id}?${HERE}&ordering_type=delivery`;
  expect(await get(menu)).toMatchObject({ delivery_distance: `${distance} Kms` });
  const [cuisine] = nearest[0]!.cuisines;
  expect(cuisine).toBeDefined();
  expect(nearest[0]!.friends_experience_details!.total_friends).toBeGreaterThan(0);
});

test('says why there is nothing to show', async () => {
  const { call, token, ask } = await openExplore();
  const reason = async (place: string, filters = '') => {
    const { status, body } = await ask(`/list_view?${place}&status=been_to${filters}`);
    return [status, body.error_code];
  };
  expect(await reason('lat=19.07&lon=72.87')).toEqual([422, 'no_tracked_restaurants_in_location']);
  expect(await reason(HERE, '&cuisines[]=99999')).toEqual([422, 'no_restaurants_for_filters']);
  // Comes last because it changes the person's pins, and the two checks above need them.
  for (const id of [11, 12, 16]) {
    await call('POST', '/v1/feed/explore_foodies/unpin', { id }, token);
  }
  expect(await reason(HERE)).toEqual([422, 'no_pinned_friends']);
});
