import { useState } from 'react';

import type { Id } from '@/core/store/types';

const closedFor = (restaurantId: Id | null) => ({
  restaurantId,
  wasAskedFor: false,
  isOpen: false,
});

/**
 * The bubble that explains the rating of a restaurant. It opens when the rating begins to ask for it,
 * and only a press closes it. While nobody knows whether it asks, all stays as it is.
 */
export function useRatingNudge(restaurantId: Id | null, isAskedFor: boolean | undefined) {
  const [nudge, setNudge] = useState(() => closedFor(restaurantId));
  if (nudge.restaurantId !== restaurantId) setNudge(closedFor(restaurantId));
  else if (isAskedFor !== undefined && isAskedFor !== nudge.wasAskedFor) {
    setNudge({ restaurantId, wasAskedFor: isAskedFor, isOpen: nudge.isOpen || isAskedFor });
  }
  return {
    isNudgeOpened: nudge.isOpen,
    toggleNudge: () => setNudge((now) => ({ ...now, isOpen: !now.isOpen })),
  };
}
