import { useEffect, useEffectEvent, useState } from 'react';

import { afterInteractions } from '@/core/afterInteractions';
import { combinedEvents } from '@/core/analytics/combinedEvents';
import { isFlagOn } from '@/core/analytics/flagClient';
import { FEATURE_FLAG_KEY } from '@/core/analytics/flags';
import { useRoom } from '@/core/tables/room';
import { keyValueStore } from '@/platform/keyValueStore';

const KEY = 'coachmark_showed';

/** Counts for the whole run: the end of a session empties the store. */
let wasHere = false;

/**
 * Calls `show` once for each installation, as soon as the screen `isFree`: nothing lies over it. What it
 * shows is made for an upright phone.
 */
export function useFirstVisit(isFree: boolean, show: () => void): void {
  const { isTurned } = useRoom();
  const [isWanted] = useState(() => isFlagOn(FEATURE_FLAG_KEY.coachmarks));
  const begin = useEffectEvent(show);

  useEffect(() => {
    if (!isFree || !isWanted || isTurned) return;
    let isGone = false;
    const callOff = afterInteractions(async () => {
      wasHere ||= (await keyValueStore.get(KEY).catch(() => 'unknown')) !== null;
      if (isGone) return;
      if (!wasHere) {
        begin();
        void combinedEvents('coachmarks_shown');
      }
      wasHere = true;
      await keyValueStore.set(KEY, 'showed').catch(() => undefined);
    });
    return () => {
      isGone = true;
      callOff();
    };
  }, [isFree, isWanted, isTurned]);
}
