/*
 * Runs useRestaurantPage against a backend whose replies wait until a test lets them go, so that
 * late, lost and repeated replies can come in a chosen order. Visits reach the hook through the
 * real store and finished games through the real event bus. Nothing here resets the store between
 * tests, so a visit left in it by one test must not concern a restaurant that a later test opens
 * as unvisited.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { answerRequests, type Answer } from '@/core/net/testBackend';
import { setRestaurantAddedInBeenToList } from '@/core/store/homeSlice';
import { store } from '@/core/store/store';
import { eventBus } from '@/core/util/eventBus';

import { useRestaurantPage } from './useRestaurantPage';

const wrapper = ({ children }: { children: ReactNode }) => (
  <Provider store={store}>{children}</Provider>
);
const lost: Answer = { status: 500, body: {} };

/** Each request waits until the test answers it, by the id of its restaurant. */
async function openPage(id: number) {
  const waiting: { id: number; answer: (answer: Answer) => void }[] = [];
  // The id is the last part of the path, so a path that ends in "/71" waits as 71. An aborted
  // request isn't taken off the list, which lets a test answer it too late.
  answerRequests(
    ({ path }) =>
      new Promise((answer) => waiting.push({ id: Number(path.split('/').at(-1)), answer })),
  );
  const { result } = renderHook(() => useRestaurantPage(id), { wrapper });
  // Lets the first effect run, so that the request is waiting before a test answers it.
  await act(async () => {});
  const answer = (of: number, reply: Answer) =>
    act(async () => {
      // The oldest request for that restaurant is answered first. One has to be waiting: with an
      // index of -1, splice would take the last entry of the list.
      const index = waiting.findIndex((one) => one.id === of);
      waiting.splice(index, 1)[0]!.answer(reply);
    });
  // Both page and do read result.current at the moment of the call, because each render replaces
  // it.
  return {
    page: () => result.current,
    do: (change: (page: typeof result.current) => void) => act(async () => change(result.current)),
    arrive: (of: number, fields: object = {}) =>
      answer(of, { status: 200, body: { id: of, name: `Outlet ${of}`, ...fields } }),
    fail: (of: number) => answer(of, lost),
    waiting,
  };
}

test('turns to another outlet without a trace of the last one', async () => {
  const { page, do: change, arrive, fail, waiting } = await openPage(71);
  await arrive(71, { personalised_score: 8 });
  const { reload } = page();
  expect(page().restaurant?.details.name).toBe('Outlet 71');

  // A reload that is still under way, and one that begins too late.
  await change(() => reload());
  // Turning replaces the whole state, and the effect's cleanup aborts what was still under way for
  // 71.
  await change(({ showOutlet }) => showOutlet(72));
  await change(() => reload());
  expect(page()).toMatchObject({ restaurantId: 72, restaurant: null, trouble: null });
  // This answers the aborted reload. The hook looks at the signal before it touches the state, so
  // the reply changes nothing.
  await arrive(71);
  expect(page().restaurant).toBeNull();

  // The turn and the late reload have both asked for 72. The earlier request was aborted by the
  // later one, so trouble shows once the last has failed.
  while (waiting.length > 0) await fail(72);
  expect(page()).toMatchObject({ restaurantId: 72, restaurant: null, trouble: 'failed' });
  await change(({ retry }) => retry());
  expect(page().trouble).toBeNull();
  await arrive(72);
  expect(page().restaurant?.details.name).toBe('Outlet 72');

  // Later failures leave what is there.
  await change(({ reload: again }) => again());
  // A failure counts as trouble only while there are no details.
  await fail(72);
  expect(page()).toMatchObject({ trouble: null, restaurant: { restaurantId: 72 } });
});

test('counts a visit once, until the backend knows of it', async () => {
  const { page, do: change, arrive } = await openPage(71);
  await arrive(71, { been_to_count: { liked: 3 } });
  await change(({ restaurant }) => restaurant!.toggleNudge());
  expect(page().restaurant!.isNudgeOpened).toBe(false);

  const media_url = 'https://a/b.mp4';
  const visit = {
    rating: 'liked',
    comment: 'Go early',
    media_data: [{ media_url, media_type: 'video' }],
  } as const;
  // The visit names its restaurant by the string '71', while the page was opened with the number.
  // The two have to match all the same.
  await change(() =>
    store.dispatch(setRestaurantAddedInBeenToList([{ restaurant_id: '71', ...visit }])),
  );
  const visited = {
    list_type: 'been_to',
    been_to_count: { liked: 4 },
    track_restaurant: {
      restaurant: { rating: 'liked', comment: 'Go early' },
      media: [{ media_url }],
    },
  };
  expect(page().restaurant!.details).toMatchObject(visited);

  // This reply doesn't know of the visit yet, so the visit is laid over it anew: 3 + 1 is 4 again,
  // not 5.
  await arrive(71, { been_to_count: { liked: 3 } });
  expect(page().restaurant!.details).toMatchObject(visited);
  // Another screen empties the list.
  await change(() => store.dispatch(setRestaurantAddedInBeenToList([])));
  // The visit is part of the details by now, so it outlasts its entry in the store. The change in
  // the list also sends the request that is answered next.
  expect(page().restaurant!.details).toMatchObject(visited);

  // With list_type 'been_to' the backend's count is taken as it is: 5, not 6.
  await arrive(71, { list_type: 'been_to', been_to_count: { liked: 5 } });
  expect(page().restaurant!.details.been_to_count).toEqual({ liked: 5 });
});

test('offers no game after a visit until the backend has said what it is worth', async () => {
  const { page, do: change, arrive } = await openPage(74);
  const been_to_count = { disliked: 3 };
  await arrive(74, { match_score: 7, been_to_count });
  await change(() =>
    store.dispatch(
      setRestaurantAddedInBeenToList([{ restaurant_id: 74, rating: 'disliked', comment: '' }]),
    ),
  );
  // While the details are ahead of the backend, a nudge for a game gets no default to open by.
  expect(page().restaurant).toMatchObject({ isNudgeOpened: false, ratings: { tracked: true } });

  await arrive(74, { list_type: 'been_to', personalised_score: 2.5, been_to_count });
  expect(page().restaurant).toMatchObject({
    isNudgeOpened: false,
    ratings: { ratingBadgeData: { value: 2.5, subtitle: 'Your rating' } },
  });
});

test('says at once after a visit how many more it takes', async () => {
  const { page, do: change, arrive } = await openPage(75);
  await arrive(75, { match_score: 7 });
  await change(() =>
    store.dispatch(setRestaurantAddedInBeenToList([{ restaurant_id: 75, rating: 'liked' }])),
  );
  // The first visit makes the count 1, and the message asks for 4 more. This nudge isn't for a
  // game, so it needn't wait for the backend.
  expect(page().restaurant).toMatchObject({
    isNudgeOpened: true,
    ratings: { nudgeData: { message: expect.stringContaining('Add 4 more') } },
  });
});

test('shows the score of its own restaurant’s game', async () => {
  const { page, do: change, arrive } = await openPage(71);
  await arrive(71, { list_type: 'been_to', been_to_count: { liked: 5 } });
  const isLocked = () => page().restaurant!.ratings.ratingBadgeData.isLocked;

  // None of these may unlock the rating: the first belongs to another restaurant, the second has a
  // score of 0 and the third a blank name.
  for (const event of [
    { id: 72, name: 'Another', score: 9 },
    { id: 71, name: 'Toit', score: 0 },
    { id: 71, name: ' ', score: 9 },
  ]) {
    await change(() => eventBus.emit('gameCompletion', event));
    expect(isLocked()).toBe(true);
  }
  await change(() => eventBus.emit('gameCompletion', { id: '71', name: 'Toit', score: 8.4 }));
  expect(page().restaurant!.ratings).toMatchObject({
    ratingBadgeData: { value: 8.4, subtitle: 'Your rating', isLocked: false },
    nudgeData: { message: 'Yay! you have unlocked the rating of Toit!', isForGame: false },
  });

  // The backend's own word comes with the next reply.
  await change(({ reload }) => reload());
  // A reply with a score of its own drops the one from the game, so 8.6 replaces 8.4. Without one,
  // 8.4 would stay.
  await arrive(71, { list_type: 'been_to', personalised_score: 8.6 });
  expect(page().restaurant!.ratings.ratingBadgeData.value).toBe(8.6);
});
