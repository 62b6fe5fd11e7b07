import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import { useAppSelector } from '@/core/store/hooks';

/** Runs when the tab that is open is pressed again: its list then goes back to the top. */
export function useTopOnRequest(scrollToTop: () => void): void {
  const isFocused = useIsFocused();
  const moveToTop = useAppSelector(({ homeReducer }) => homeReducer.feedMoveToTop);
  const lastMove = useRef(moveToTop);
  const scroll = useEffectEvent(() => {
    if (isFocused) scrollToTop();
  });

  useEffect(() => {
    if (lastMove.current === moveToTop) return;
    lastMove.current = moveToTop;
    scroll();
  }, [moveToTop]);
}
