import { Dimensions } from 'react-native';

import { isKeyboardResize } from '@/platform/keyboard/isKeyboardResize';
import { createWatched, useWatched, type Watched } from '@/platform/watched';

import { percentOfHeight, percentOfWidth } from './windowShare';

export interface Room {
  /** The phone lies on its side. */
  isTurned: boolean;
  width: number;
  height: number;
}

/** Upright, the window is what all sizes were measured by. A keyboard takes nothing of it. */
function roomIn({ width, height }: { width: number; height: number }): Room {
  return width > height
    ? { isTurned: true, width, height }
    : { isTurned: false, width: percentOfWidth(100), height: percentOfHeight(100) };
}

let window = Dimensions.get('window');

const current = createWatched(roomIn(window));

Dimensions.addEventListener('change', ({ window: next }) => {
  const isKeyboard = next.width === window.width && isKeyboardResize();
  if (isKeyboard && next.height <= window.height) return;
  const isSame = next.width === window.width && next.height === window.height;
  window = next;
  if (!isSame) current.put(roomIn(next));
});

/** For what follows it without being drawn. */
export const room: Watched<Room> = current;

/**
 * How much room the app has. All sizes are made for an upright phone: what is too high for one that
 * lies on its side stands in a `TurnedScroll` of `ui/frame`, and what fills the screen asks here.
 */
export const useRoom = (): Room => useWatched(room);
