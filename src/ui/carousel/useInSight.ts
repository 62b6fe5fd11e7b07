import { startTransition, useEffect, useState, type RefObject } from 'react';
import type { View } from 'react-native';

import { isOnScreen } from './isOnScreen';

const LOOK_EVERY_MS = 250;

/** One clock looks after all views. */
const looks = new Set<() => void>();
let clock: ReturnType<typeof setInterval> | undefined;

function keepLooking(look: () => void): () => void {
  looks.add(look);
  clock ??= setInterval(() => looks.forEach((each) => each()), LOOK_EVERY_MS);
  return () => {
    looks.delete(look);
    if (looks.size > 0) return;
    clearInterval(clock);
    clock = undefined;
  };
}

/** Whether half of a view is on screen, and has been for a moment: what flies past isn't looked at. */
export function useInSight(view: RefObject<View | null>): boolean {
  const [isInSight, setIsInSight] = useState(false);
  useEffect(() => {
    let wasThere = false;
    return keepLooking(() => {
      const isThere = isOnScreen(view.current, 0.5);
      const isStill = isThere && wasThere;
      // What scrolls goes first.
      startTransition(() => setIsInSight(isStill));
      wasThere = isThere;
    });
  }, [view]);
  return isInSight;
}
