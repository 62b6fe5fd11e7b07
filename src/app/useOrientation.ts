/*
 * Turns the measured window into one of two words, for the caller to draw by and for analytics.
 */
import { useEffect } from 'react';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import { room, useRoom, type Room } from '@/core/tables/room';

type Orientation = 'portrait' | 'landscape';

const orientationIn = ({ isTurned }: Room): Orientation => (isTurned ? 'landscape' : 'portrait');

/** How the phone is held. Reports every change of the window. */
export function useOrientation(): Orientation {
  // The subscription ends with the component. It reads the room at each change, so the empty
  // dependency list leaves no stale value behind.
  useEffect(
    () =>
      room.subscribe(
        () => void combinedEvents('appOrientation', { orientation: orientationIn(room.current()) }),
      ),
    [],
  );
  return orientationIn(useRoom());
}
