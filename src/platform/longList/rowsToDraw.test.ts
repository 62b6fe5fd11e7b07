/*
 * Checks which rows a stretch of the list picks, and the room that is left for the others.
 */
import { rowsToDraw } from './rowsToDraw';

/**
 * They end at 0, 50, 150, 250 and 350. The empty first row is picked only by a stretch that begins
 * above 0.
 */
const HEIGHTS = [0, 50, 100, 100, 100];

test.each([
  ['the top', -200, 120, { from: 0, to: 3, roomAbove: 0, roomBelow: 200 }],
  ['the middle', 60, 160, { from: 2, to: 4, roomAbove: 50, roomBelow: 100 }],
  ['a row exactly', 150, 250, { from: 3, to: 4, roomAbove: 150, roomBelow: 100 }],
  ['the end', 260, 900, { from: 4, to: 5, roomAbove: 250, roomBelow: 0 }],
  ['far past the end', 5000, 5900, { from: 4, to: 5, roomAbove: 250, roomBelow: 0 }],
])('%s', (_where, top, bottom, rows) => {
  expect(rowsToDraw(HEIGHTS, top, bottom)).toEqual({ ...rows, total: 5 });
});

test('a list without rows takes no room', () => {
  expect(rowsToDraw([], 0, 800)).toMatchObject({ roomAbove: 0, roomBelow: 0 });
});
