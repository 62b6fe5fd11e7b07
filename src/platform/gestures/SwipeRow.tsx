import { useEffect, useRef } from 'react';
import Swipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';

import type { SwipeRowProps } from './swipeRowTypes';

/** Lists and pagers around take a finger once it has moved by eight points: the row comes first. */
const ACTIVE_AFTER = 7;

/** A row that a finger pushes aside. Give it the item's key, or the next one inherits its place. */
export function SwipeRow({ action, isOpen, onOpenChange, children }: SwipeRowProps) {
  const row = useRef<SwipeableMethods>(null);
  /** Where the finger has left it. */
  const isAside = useRef(false);

  useEffect(() => {
    if (isOpen === isAside.current) return;
    isAside.current = isOpen;
    if (isOpen) row.current?.openRight();
    else row.current?.close();
  }, [isOpen]);

  const rest = (isNowOpen: boolean) => {
    if (isNowOpen === isAside.current) return;
    isAside.current = isNowOpen;
    onOpenChange(isNowOpen);
  };

  return (
    <Swipeable
      ref={row}
      overshootRight={false}
      dragOffsetFromLeftEdge={ACTIVE_AFTER}
      dragOffsetFromRightEdge={ACTIVE_AFTER}
      renderRightActions={() => action}
      onSwipeableWillOpen={() => rest(true)}
      onSwipeableWillClose={() => rest(false)}
    >
      {children}
    </Swipeable>
  );
}
