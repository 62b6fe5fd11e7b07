/*
 * Runs pairs of resting point and travel through `pointAfterDrag`: 12 upwards opens closed
 * comments, while 10 from halfway is too little to move them.
 */
import { CLOSED_TOP, HALF_TOP, pointAfterDrag } from './sheetPoints';

test('a drag opens the comments, moves them by one step, and closes them', () => {
  const moved = [
    ['closed', -12],
    ['closed', 40],
    ['half', -10],
    ['half', -80],
    ['half', 80],
    ['full', 80],
    ['full', HALF_TOP + 80],
    ['full', CLOSED_TOP],
  ] as const;
  expect(moved.map(([from, travel]) => pointAfterDrag(from, travel))).toEqual([
    'half',
    'closed',
    'half',
    'full',
    'closed',
    'half',
    'closed',
    'closed',
  ]);
});
