/*
 * Runs the hook on fake time with six tiles, each half a window wide, so that exactly two fit.
 */
import { renderHook } from '@testing-library/react-native';

import { percentOfWidth } from '@/core/tables/windowShare';

import { useSeenTiles } from './useSeenTiles';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('tells tiles that stay in view, and not those that fly past', () => {
  const told: string[] = [];
  const half = percentOfWidth(50);
  const strip = { count: 6, edge: 0, width: half, step: half };
  const { result, unmount } = renderHook(() =>
    useSeenTiles(strip, (news, inView) => told.push(`${news.join()} of ${inView.join()}`)),
  );
  // Lets time pass, then empties the list, so each check sees only what was told since the one
  // before.
  const rest = (ms: number) => {
    jest.advanceTimersByTime(ms);
    return told.splice(0);
  };
  expect(rest(1900)).toEqual([]);
  expect(rest(100)).toEqual(['0,1 of 0,1']);

  result.current(2 * half);
  // This wait is cut short by the next scroll, so tile 2 is never told.
  expect(rest(1900)).toEqual([]);
  // Half of the tile at either edge is not enough.
  result.current(2.5 * half);
  expect(rest(2000)).toEqual(['3 of 3']);
  result.current(3 * half);
  // Tile 3 was told before: it is in view, but no news.
  expect(rest(2000)).toEqual(['4 of 3,4']);
  // Nothing has changed.
  result.current(3 * half);
  expect(rest(2000)).toEqual([]);

  result.current(0);
  // Clears the wait that the last scroll began.
  unmount();
  expect(rest(2000)).toEqual([]);
});
