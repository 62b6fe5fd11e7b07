/*
 * Checks the size unit in windows of several heights. The height is read as modules load, so the
 * window must be set between the reset and the load of `./fontRatio`.
 */
import type { Dimensions } from 'react-native';

import type * as FontRatio from './fontRatio';

/** The unit as it is after a start in a window of that height. */
function fontRatioIn(windowHeight: number): typeof FontRatio.fontRatio {
  jest.resetModules();
  const window = { width: 400, height: windowHeight, scale: 2, fontScale: 1 };
  const native = jest.requireActual<{ Dimensions: typeof Dimensions }>('react-native');
  native.Dimensions.set({ window });
  return jest.requireActual<typeof FontRatio>('./fontRatio').fontRatio;
}

// 12 in a window of 1000 is 16.8, cut to 16; -8 is -11.2, cut towards zero to -11.
test.each([
  [1000, 10, 14],
  [1000, 12, 16],
  [1000, 0.5, 0],
  [1000, -8, -11],
  [700, 1, 0],
  [580, 250, 203],
])('in a window %s high, %s comes to %s', (windowHeight, n, size) => {
  expect(fontRatioIn(windowHeight)(n)).toBe(size);
});
