import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { afterInteractions } from '@/core/afterInteractions';
import { combinedEvents } from '@/core/analytics/combinedEvents';
import { isFlagOn } from '@/core/analytics/flagClient';
import { FEATURE_FLAG_KEY } from '@/core/analytics/flags';
import { keyValueStore } from '@/platform/keyValueStore';

const KEY = 'coachmark_showed';

/** Calls `show` once for each installation, as soon as nothing lies over the screen. */
export function useFirstVisit(show: () => void): void {
  const isFocused = useIsFocused();
  const [isWanted] = useState(() => isFlagOn(FEATURE_FLAG_KEY.coachmarks));
  const begin = useEffectEvent(show);

  useEffect(() => {
    if (!isFocused || !isWanted) return;
    let isGone = false;
    const callOff = afterInteractions(async () => {
      const seen = await keyValueStore.get(KEY).catch(() => 'unknown');
      if (isGone || seen !== null) return;
      begin();
      void combinedEvents('coachmarks_shown');
      await keyValueStore.set(KEY, 'showed').catch(() => undefined);
    });
    return () => {
      isGone = true;
      callOff();
    };
  }, [isFocused, isWanted]);
}
