import { useEffect, useEffectEvent, useRef } from 'react';

import { percentOfWidth } from '@/core/tables/windowShare';
import type { ShownWhen } from '@/platform/longList/types';

import { viewabilityConfig } from '../events/viewabilityConfig';

interface Strip {
  count: number;
  /** Before the first tile. */
  edge: number;
  width: number;
  /** From one tile to the next. */
  step: number;
  shownWhen?: ShownWhen;
}

const WINDOW = percentOfWidth(100);

/** The positions of those tiles of which enough lies in view. */
function tilesInView(offset: number, share: number, strip: Strip): number[] {
  const { count, edge, width, step } = strip;
  return Array.from({ length: count }, (_, index) => index).filter((index) => {
    const left = edge + index * step - offset;
    return Math.min(left + width, WINDOW) - Math.max(left, 0) >= share * width;
  });
}

/**
 * Tells which tiles have come into view and stayed, and all that are in view then. What it returns
 * wants to hear of each scroll.
 */
export function useSeenTiles(
  strip: Strip,
  tell: (news: number[], inView: number[]) => void,
): (offset: number) => void {
  const seen = useRef<number[]>([]);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const { share, stayMs } = strip.shownWhen ?? viewabilityConfig;

  const waitAt = (offset: number) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      const inView = tilesInView(offset, share, strip);
      const news = inView.filter((position) => !seen.current.includes(position));
      const isSame = news.length === 0 && inView.length === seen.current.length;
      seen.current = inView;
      if (!isSame && inView.length > 0) tell(news, inView);
    }, stayMs);
  };

  const begin = useEffectEvent(() => waitAt(0));
  useEffect(() => {
    begin();
    return () => clearTimeout(timer.current);
  }, []);
  return waitAt;
}
