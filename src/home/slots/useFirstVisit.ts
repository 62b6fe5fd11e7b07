import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { afterInteractions } from '@/core/afterInteractions';
import { combinedEvents } from '@/core/analytics/combinedEvents';
import { isFlagOn } from '@/core/analytics/flagClient';
import { FEATURE_FLAG_KEY } from '@/core/analytics/flags';
import { keyValueStore } from '@/platform/keyValueStore';

const KEY = 'coachmark_showed';

/** Counts for the whole run: the end of a session empties the store. */
let wasHere = false;

/** Calls `show` once for each installation, as soon as nothing lies over the screen. */
export function useFirstVisit(show: () => void): void {
  const isFocused = useIsFocused();
  const [isWanted] = useState(() => isFlagOn(FEATURE_FLAG_KEY.coachmarks));
  const begin = useEffectEvent(show);

  useEffect(() => {
    if (!isFocused || !isWanted) return;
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
  }, [isFocused, isWanted]);
}
