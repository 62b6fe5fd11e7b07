import { percentOfWidth } from '@/core/tables/windowShare';
import { CLOSED_TOP } from '@/ui/popups/sheetPoints';

import { HALF_TOP, scaleAbove } from './mediaFit';

const WIDTH = percentOfWidth(100);

test.each([
  ['a panorama keeps its size', 6, 1, 1],
  ['a tall photo shrinks from the start', 0.3, 0.4, (HALF_TOP + CLOSED_TOP) / 2 / CLOSED_TOP],
  ['a square waits until the comments reach it', 1, Math.min(1, HALF_TOP / WIDTH), 1],
])('%s', (_, shape, least, between) => {
  const { inputRange, outputRange } = scaleAbove(shape);
  expect(inputRange).toEqual([...inputRange].sort((a, b) => a - b));
  expect(outputRange[0]).toBeCloseTo(least);
  expect(outputRange[2]).toBe(1);
  // Halfway up, on the line between the points.
  const middle = (HALF_TOP + CLOSED_TOP) / 2;
  const at = inputRange[1]! >= middle ? 0 : 1;
  const [from, to] = [inputRange[at]!, inputRange[at + 1]!];
  const [low, high] = [outputRange[at]!, outputRange[at + 1]!];
  expect(low + ((high - low) * (middle - from)) / (to - from)).toBeCloseTo(between);
});
