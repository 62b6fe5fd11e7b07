import { useEffect } from 'react';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import { room, useRoom } from '@/core/tables/room';

type Orientation = 'portrait' | 'landscape';

const orientationNow = (): Orientation => (room.current().isTurned ? 'landscape' : 'portrait');

/** How the phone is held. Reports every change of the window. */
export function useOrientation(): Orientation {
  useRoom();
  useEffect(
    () =>
      room.subscribe(
        () => void combinedEvents('appOrientation', { orientation: orientationNow() }),
      ),
    [],
  );
  return orientationNow();
}
