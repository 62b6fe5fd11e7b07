/*
 * Drives the hook through a bare component that keeps the filters in its state, and looks at the
 * requests that go out and the markers that come back. Moves, choices and returns to the screen
 * send requests; the test then answers these by their number, in whatever order it needs. A
 * return, made with `cover` and `uncover`, asks again for the region that was asked for last.
 */
import { act } from '@testing-library/react-native';
import { useState } from 'react';

import { renderOnScreen } from '@/core/navigation/renderScreen';
import { answerRequests, type Answer } from '@/core/net/testBackend';

import { startSelection, withRestaurantType } from './exploreSelection';
import { useExploreMapData } from './useExploreMapData';

const marker = (id: number): object => ({ id, lat: 12.9, lon: 77.6, friends: null });
const found = (...ids: number[]): Answer => ({ status: 200, body: ids.map(marker) });
const empty: Answer = { status: 422, body: { error: 'Nobody', error_code: 'no_pinned_friends' } };

/** A map whose requests wait until the test answers them. */
function openMap() {
  // Holds one resolver for each request, in the order of asking. None is taken out, so an index
  // stays the number of its request.
  const waiting: ((answer: Answer) => void)[] = [];
  const requests = answerRequests(() => new Promise((resolve) => waiting.push(resolve)));
  const setZeroStateData = jest.fn();
  let map!: ReturnType<typeof useExploreMapData>;
  let choose!: (selection: typeof startSelection) => void;
  function Map() {
    const [selectedFilters, setSelection] = useState(startSelection);
    // Taken anew in each render, as the hook's functions close over the filters and the answer of
    // their render.
    map = useExploreMapData({ selectedFilters, setZeroStateData });
    choose = setSelection;
    return null;
  }
  const screen = renderOnScreen(<Map />);
  return {
    ...screen,
    setZeroStateData,
    markers: () => map.exploreData,
    ids: () => map.exploreData.map(({ id }) => id),
    failed: () => map.failed,
    isAwaited: () => map.isAwaited,
    tryAgain: () => act(async () => map.tryAgain()),
    asked: () =>
      requests.map(({ query }) => [
        Number(query.get('map_view[top_left][lat]')),
        query.get('status'),
      ]),
    move: (latitude: number) =>
      act(async () => {
        // Not awaited: the promise settles only once the test answers, and `act` would wait for
        // it. The top edge lies half the delta above the centre, so latitude 10 is asked for as
        // 11.
        void map.fetchExploreData({
          ...{ latitude, longitude: 77 },
          ...{ latitudeDelta: 2, longitudeDelta: 1 },
        });
      }),
    choose: (type: string) => act(async () => choose(withRestaurantType(startSelection, type))),
    answer: (index: number, answer: Answer) => act(async () => waiting[index]!(answer)),
  };
}

test('asks once for each move and return, and shows the answer to the last question', async () => {
  const { move, cover, uncover, choose, answer, asked, ids } = openMap();
  cover();
  uncover();
  await choose('been_to');
  // No region is known before the first move, so neither the return nor the choice can ask.
  expect(asked()).toEqual([]);

  await move(10);
  await move(20);
  await answer(1, found(2, 2, 3));
  await answer(0, found(1));
  expect(ids()).toEqual(['2', '3']);

  cover();
  uncover();
  // Lets the return send its request, number 2, before the choice sends number 3.
  await act(async () => {});
  await choose('wishlist');
  await answer(3, found(4));
  await answer(2, found(5));
  expect(ids()).toEqual(['4']);
  expect(asked()).toEqual([
    [11, 'been_to'],
    [21, 'been_to'],
    [21, 'been_to'],
    [21, 'wishlist'],
  ]);
});

test('shows nothing but what was chosen, and says that it is on its way', async () => {
  const { move, choose, answer, ids, isAwaited } = openMap();
  await move(1);
  expect(isAwaited()).toBe(true);
  await answer(0, found(1));
  await move(2);
  // Request 1 is still open, but the markers of request 0 belong to the same filters, so they stay
  // and nothing is awaited.
  expect([isAwaited(), ids()]).toEqual([false, ['1']]);
  await choose('wishlist');
  expect([isAwaited(), ids()]).toEqual([true, []]);
  await answer(2, found(4));
  expect([isAwaited(), ids()]).toEqual([false, ['4']]);
});

test('a refusal empties the map and says why; without an answer it stays as it is', async () => {
  const { move, answer, markers, ids, setZeroStateData } = openMap();
  await move(1);
  await answer(0, found(1, 2));
  const [, kept] = markers();
  await move(2);
  await answer(1, { status: 500, body: {} });
  await move(3);
  await answer(2, { status: 200, body: { message: 'No list' } });
  expect(ids()).toEqual(['1', '2']);
  await move(4);
  await answer(3, found(2, 3));
  // The map draws nothing anew for a marker that stays.
  expect(markers()[0]).toBe(kept);
  await move(5);
  await answer(4, empty);
  expect(ids()).toEqual([]);
  // Requests 0 and 3 found markers and clear the zero state, request 4 sets it. The two without a
  // usable answer don't touch it.
  expect(setZeroStateData.mock.calls).toEqual([[{}], [{}], [(empty as { body: object }).body]]);
});

test('says that markers are missing, but not when those in sight are still right', async () => {
  const { move, choose, cover, uncover, answer, tryAgain, failed, ids } = openMap();
  await move(1);
  await answer(0, 'offline');
  expect(failed()).toBe(true);
  await tryAgain();
  expect(failed()).toBe(false);
  await answer(1, found(1));
  cover();
  uncover();
  await act(async () => {});
  // The return asks with the very region object that the markers in sight came from. The hook
  // compares by identity, so this failure isn't told.
  await answer(2, 'offline');
  expect([failed(), ids()]).toEqual([false, ['1']]);
  await choose('wishlist');
  await answer(3, { status: 500 });
  expect(failed()).toBe(true);
});
