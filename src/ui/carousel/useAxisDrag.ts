import { useRef } from 'react';
import type { GestureResponderEvent, GestureResponderHandlers } from 'react-native';

import { swallowNextClick } from './mouseDrag';

/** A finger that moves less than this is pressing what lies under it. */
const ACTIVE_AFTER = 10;

interface Options {
  horizontal: boolean;
  /** Points along the axis since the touch began. */
  onDrag: (travel: number) => void;
  /** `travel` is 0 when something else took the touch over. */
  onRelease: (travel: number) => void;
}

/** Follows one finger along an axis. Moves across it are left to the lists around. */
export function useAxisDrag({ horizontal, onDrag, onRelease }: Options): GestureResponderHandlers {
  const start = useRef({ x: 0, y: 0 });

  const travelOf = ({ nativeEvent }: GestureResponderEvent) => {
    const x = nativeEvent.pageX - start.current.x;
    const y = nativeEvent.pageY - start.current.y;
    return horizontal ? { along: x, across: y } : { along: y, across: x };
  };

  return {
    onStartShouldSetResponderCapture: ({ nativeEvent }) => {
      start.current = { x: nativeEvent.pageX, y: nativeEvent.pageY };
      return false;
    },
    onMoveShouldSetResponderCapture: (event) => {
      const { along, across } = travelOf(event);
      return Math.abs(along) >= ACTIVE_AFTER && Math.abs(along) > Math.abs(across);
    },
    // True keeps the native lists around from scrolling along.
    onResponderGrant: () => true,
    onResponderMove: (event) => onDrag(travelOf(event).along),
    onResponderRelease: (event) => {
      swallowNextClick();
      onRelease(travelOf(event).along);
    },
    onResponderTerminate: () => onRelease(0),
    onResponderTerminationRequest: () => false,
  };
}
