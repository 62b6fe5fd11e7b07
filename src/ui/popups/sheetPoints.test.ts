/*
 * Checks where a sheet comes to rest after a drag, both for one that can be pulled up further and
 * for one whose two tops are equal.
 */
import { pointAfterDrag } from './sheetPoints';

/**
 * From full, a drag of 80 stops at open, being less than 340 + 30, while 420 goes past 370 and
 * closes.
 */
const tops = { open: 340, full: 47 };

test('a drag opens the sheet, moves it by one step, and closes it', () => {
  const moved = [
    ['closed', -12],
    ['closed', 40],
    ['open', -10],
    ['open', -80],
    ['open', 80],
    ['full', 80],
    ['full', tops.open + 80],
    ['full', 844],
  ] as const;
  expect(moved.map(([from, travel]) => pointAfterDrag(from, travel, tops))).toEqual([
    'open',
    'closed',
    'open',
    'full',
    'closed',
    'open',
    'closed',
    'closed',
  ]);
});

test('a sheet that is as high as its content goes no further up', () => {
  const content = { open: 500, full: 500 };
  expect([-80, 10, 80].map((travel) => pointAfterDrag('open', travel, content))).toEqual([
    'open',
    'open',
    'closed',
  ]);
});
