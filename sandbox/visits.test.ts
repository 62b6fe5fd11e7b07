/*
 * Tests how visits are recorded, ranked and scored, by calling a sandbox as a signed-in person
 * would. Each test opens its own sandbox through `openVisits`, tells it of visits with `tell`, and
 * reads the outcome back with `visited` or from the lists and searches that a visit should change.
 * Where a score depends on comparisons, `play` answers the rounds by a rule that the test
 * supplies. Calls are awaited one after the other, since counts and ranks depend on what was told
 * before.
 */
import type { FoundRestaurant } from '@/compose/mentions/types';
import { readBeenToResult, readComparativeRound } from '@/lists/types';

import { openSandbox } from './testing';
import type { BeenToEntry } from './types/visits';

/**
 * `total_results` counts beyond the rows at hand: the long history below needs several pages to
 * reach it.
 */
interface BeenToPage {
  been_to: BeenToEntry[];
  total_results: number;
}

async function openVisits(mobile: string) {
  const sandbox = await openSandbox();
  const token = await sandbox.signIn(mobile);
  const { id } = await sandbox.get<{ id: number }>('/v1/users/info', token);
  const tell = async (form: object) =>
    readBeenToResult(
      (await sandbox.call('POST', '/v2/track_restaurants/been_to', form, token)).body,
    )!;
  // Sends no page number, so `been_to` may hold just a part of a long history.
  const visited = () => sandbox.get<BeenToPage>(`/v1/feed/profiles/${id}/been_to`, token);

  /** Plays on, always for the place that somebody likes better, and answers with the last round. */
  const play = async (current: number, prefers: (other: number) => boolean) => {
    const asked: number[] = [];
    // The first round is asked for with null, as nothing has been compared yet; each later one
    // reports the winner of the round before.
    for (let selected: unknown = null; ;) {
      const form = { current_restaurant: current, selected_restaurant: selected };
      const path = '/v2/track_restaurants/comparative_game';
      const round = readComparativeRound((await sandbox.call('POST', path, form, token)).body)!;
      if (round.score_generated) return { score: round.score, asked };
      const other = Number(round.right!.restaurant_id);
      // The place being ranked must stay on the left. An opponent that comes twice fails here,
      // which also keeps the loop from going round for ever.
      expect([round.left!.restaurant_id, asked.includes(other)]).toEqual([current, false]);
      asked.push(other);
      selected = prefers(other) ? current : other;
    }
  };
  return { ...sandbox, token, tell, visited, play };
}

test('a visit is remembered once, also that of a place on the map', async () => {
  const { get, token, tell, visited } = await openVisits('9000000003');
  const find = async (query: string) =>
    (await get<{ restaurants: FoundRestaurant[] }>(`/v1/feed/restaurants?query=${query}`, token))
      .restaurants[0];
  // The query stays empty, so this takes whichever place comes first.
  const { place_id: place, name } = (await find('&from_places=true'))!;

  // Neither a visit without a rating nor one to restaurant 1002 may be recorded: both get a
  // message, and the total stays 0.
  expect((await tell({ place_id: place, comment: '' })).message).toBeTruthy();
  expect((await tell({ restaurant_id: 1002, rating: 'liked' })).message).toBeTruthy();
  expect((await visited()).total_results).toBe(0);

  const first = await tell({ place_id: place, rating: 'liked', comment: 'Yes', media_data: [] });
  expect(first).toMatchObject({ liked_been_to_count: 1, eligible_for_restaurant_review: false });
  expect(first.lat).toEqual(expect.any(Number));
  // Names the same place by its new restaurant number. The rating is replaced, not added, so the
  // liked count falls from 1 to 0 while the total stays 1.
  const again = await tell({ restaurant_id: first.restaurant_id, rating: 'neutral' });
  expect([again.restaurant_id, again.liked_been_to_count]).toEqual([first.restaurant_id, 0]);
  expect((await visited()).total_results).toBe(1);
  // A name may hold spaces or an ampersand, which would break the query string unless encoded.
  const row = await find(encodeURIComponent(name));
  expect(row).toMatchObject({ restaurant_id: first.restaurant_id, status: 'been_to' });
});

test('a visit takes a restaurant off the wishlist for good', async () => {
  const { call, get, token, tell } = await openVisits('9000000003');
  const save = async () => {
    const form = { entity_id: 71002, entity_class: 'Restaurant', event_type: 'add' };
    return (await call('POST', '/v2/track_restaurants/wishlist', form, token)).status;
  };
  const saved = async () =>
    (await get<{ total_results: number }>('/v1/feed/profiles/52/wishlist', token)).total_results;
  // The array's items are awaited in order, so the wishlist is read after the attempt to save.
  expect([await save(), await saved()]).toEqual([200, 1]);
  await tell({ restaurant_id: 71002, rating: 'neutral' });
  // The visit has emptied the wishlist, and saving the restaurant again is refused with 422.
  expect([await save(), await saved()]).toEqual([422, 0]);
});

test('the fifth place that somebody likes unlocks the game, which finds its rank', async () => {
  const { tell, visited, play } = await openVisits('9123456780');
  const places = [71002, 71003, 71004, 71005, 71006];
  const told = [];
  for (const id of places) told.push(await tell({ restaurant_id: id, rating: 'liked' }));
  expect(told.map((one) => one.eligible_for_restaurant_review)).toEqual([
    ...[false, false, false, false],
    true,
  ]);
  // Unlocking the game gives no scores by itself: all five stay null until they are played.
  expect((await visited()).been_to.map(({ score }) => score)).toEqual(places.map(() => null));

  // The favourite, the worst, and three that each beat all but the favourite.
  const scores = new Map([
    [71006, (await play(71006, () => true)).score!],
    [71005, (await play(71005, () => false)).score!],
  ]);
  for (const id of [71002, 71003, 71004]) {
    scores.set(id, (await play(id, (other) => other !== 71006)).score!);
  }
  // Each of the three beats those placed before it except 71006, so the last one played, 71004,
  // comes second and 71002 fourth. Equal scores would keep the map's order, with 71005 second, and
  // fail.
  const ranked = [...scores].sort(([, one], [, other]) => other - one).map(([id]) => id);
  expect(ranked).toEqual([71006, 71004, 71003, 71002, 71005]);
});

test('the second place that was only okay gives both a score, without a game', async () => {
  const { tell, visited } = await openVisits('9123456781');
  const scores = async () => (await visited()).been_to.map(({ score }) => score);
  await tell({ restaurant_id: 71002, rating: 'neutral' });
  expect(await scores()).toEqual([null]);
  await tell({ restaurant_id: 71003, rating: 'neutral' });
  expect(await scores()).toEqual([5.5, 5.5]);
});

test('a long history takes few rounds', async () => {
  const { get, token, tell, visited, play } = await openVisits('9876543210');
  const all: BeenToEntry[] = [];
  // Profile 51 must be the person signed in, as the total that ends this loop comes from
  // `visited`.
  for (let page = 1; all.length < (await visited()).total_results; page++) {
    all.push(
      ...(await get<BeenToPage>(`/v1/feed/profiles/51/been_to?page_no=${page}`, token)).been_to,
    );
  }
  const scoreOf = new Map(all.map((one) => [Number(one.restaurant_id), one.score!]));
  // Takes a restaurant without a visit, so that the history read above holds only its rivals.
  const fresh = [71002, 71003, 71004, 71005].find((id) => !scoreOf.has(id))!;
  await tell({ restaurant_id: fresh, rating: 'liked' });
  // Plays as if the new place deserved 8.45: it wins against lower scores and loses to the others.
  const { score, asked } = await play(fresh, (other) => scoreOf.get(other)! < 8.45);
  const liked = [...scoreOf.values()].filter((one) => one > 7.5);
  // The score must lie between its nearest neighbours among the liked. With none on one side,
  // Math.max or Math.min of nothing is infinite and that bound holds.
  expect(score).toBeGreaterThanOrEqual(Math.max(...liked.filter((one) => one < 8.45)));
  expect(score).toBeLessThanOrEqual(Math.min(...liked.filter((one) => one >= 8.45)));
  // Among n liked places there are n + 1 gaps, and each round can halve them: 7 places allow 3
  // rounds, 8 allow 4.
  expect(asked.length).toBeLessThanOrEqual(Math.ceil(Math.log2(liked.length + 1)));
});
