/*
 * Checks the offsets that a strip of banners moves to by itself, counted in steps of
 * `BANNER_STEP`.
 */
import { BANNER_STEP, nextOffset } from './banner';

test.each([
  [1, [0, 0]],
  [2, [0, 1, 0]],
  [3, [0, 1, 2, 0]],
])('%i banners pass by one after another and begin again', (count, places) => {
  // Each place but the last is fed in, and the one after it is expected.
  const steps = places.slice(1).map((_, index) => nextOffset(places[index]! * BANNER_STEP, count));
  expect(steps.map((offset) => Math.round(offset / BANNER_STEP))).toEqual(places.slice(1));
});

test('after a drag the next banner follows, also when the screen has rounded the offset', () => {
  expect(nextOffset(0.4 * BANNER_STEP, 5)).toBeCloseTo(BANNER_STEP);
  // With a step of 318.75, two steps are reported as 637 instead of 637.5; the third banner must
  // still count as reached.
  expect(nextOffset(Math.floor(2 * BANNER_STEP), 5)).toBeCloseTo(3 * BANNER_STEP);
});
