import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState, type ReactNode, type RefObject } from 'react';

import { afterInteractions } from '@/core/afterInteractions';
import type { LongListControls } from '@/platform/longList/types';

interface Props {
  /** Whether there is something to show, now or soon. */
  isWanted: boolean;
  /** The row that stands, or begins, where this one changes its height. */
  position: number;
  list: RefObject<LongListControls | null>;
  /** What comes while another screen lies over the list may push down the rows below. */
  mayComeUnseen?: boolean;
  /** It doesn't wait for what moves on the screen: the list scrolls past its place next. */
  goesAtOnce?: boolean;
  /** Whether it takes up room when it is first drawn. */
  startsOpen?: boolean;
  children: ReactNode;
}

/**
 * A part of the list that may turn out to be empty, or to be needed after all, when somebody has long
 * scrolled on. It comes and goes only where that moves nothing in view.
 */
export function SteadyRow({
  isWanted,
  position,
  list,
  mayComeUnseen = false,
  goesAtOnce = false,
  startsOpen = isWanted,
  children,
}: Props) {
  const isFocused = useIsFocused();
  const [hasRoom, setHasRoom] = useState(startsOpen);

  useEffect(() => {
    if (isWanted === hasRoom) return;
    const settle = () => {
      const distanceTo = (row: number) => list.current?.distanceTo(row) ?? 0;
      const isAtTop = distanceTo(0) >= 0;
      const isBelow = distanceTo(position) >= (list.current?.height() ?? 0);
      const isUnseen = mayComeUnseen && isWanted && !isFocused;
      if (isAtTop || isBelow || isUnseen) setHasRoom(isWanted);
    };
    if (goesAtOnce) settle();
    return afterInteractions(settle);
  }, [isWanted, hasRoom, isFocused, mayComeUnseen, goesAtOnce, position, list]);

  return hasRoom && children;
}
