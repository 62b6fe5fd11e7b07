/*
 * Follows the room through turns and resizes of the window. `start` sets the window before it
 * loads `./room`, because that module and the sizes it builds on read the window while they load.
 */
import type { Dimensions as Sizes } from 'react-native';

import type * as RoomFile from './room';

/** Starts in a window of that size. */
function start(width: number, height: number) {
  jest.resetModules();
  const { Dimensions } = jest.requireActual<{ Dimensions: typeof Sizes }>('react-native');
  const resize = (nextWidth: number, nextHeight: number) =>
    Dimensions.set({
      window: { width: nextWidth, height: nextHeight, scale: 2, fontScale: 1 },
    });
  resize(width, height);
  const { room } = jest.requireActual<typeof RoomFile>('./room');
  const changes = jest.fn();
  room.subscribe(changes);
  return { room, resize, changes };
}

test('a phone is turned when it is wider than high, at the start, too', () => {
  const { room, resize, changes } = start(844, 390);
  // Turned, the room is the window itself. Upright, it comes from the sizes taken at the start,
  // the shorter side as width: 390 by 844.
  expect(room.current()).toEqual({ isTurned: true, width: 844, height: 390 });
  resize(390, 844);
  expect(room.current()).toEqual({ isTurned: false, width: 390, height: 844 });
  // Half of the screen goes to another app: what sizes were measured by stays.
  resize(390, 500);
  expect(room.current()).toEqual({ isTurned: false, width: 390, height: 844 });
  expect(changes).toHaveBeenCalledTimes(2);
});
