/*
 * Checks the scale of three shapes on one upright screen, at the lowest edge, at the highest and
 * halfway between.
 */
import { halfTop, scaleAbove } from './mediaFit';

const upright = { isTurned: false, width: 390, height: 844 };
const half = halfTop(upright);

test.each([
  ['a panorama keeps its size', 6, 1, 1],
  ['a tall photo shrinks from the start', 0.3, 0.4, (half + 844) / 2 / 844],
  ['a square waits until the comments reach it', 1, half / 390, 1],
])('%s', (_, shape, least, between) => {
  const { inputRange, outputRange } = scaleAbove(upright, shape);
  expect(inputRange).toEqual([...inputRange].sort((a, b) => a - b));
  expect(outputRange[0]).toBeCloseTo(least);
  expect(outputRange[2]).toBe(1);
  // Halfway up, on the line between the points.
  const middle = (half + 844) / 2;
  // Picks the stretch that holds the middle, 590.8: the square turns at 390, so the second; the
  // tall photo turns at 844, so the first.
  const at = inputRange[1]! >= middle ? 0 : 1;
  const [from, to] = [inputRange[at]!, inputRange[at + 1]!];
  const [low, high] = [outputRange[at]!, outputRange[at + 1]!];
  expect(low + ((high - low) * (middle - from)) / (to - from)).toBeCloseTo(between);
});
