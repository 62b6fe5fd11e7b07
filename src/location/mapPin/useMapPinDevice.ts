import { useRef, useState } from 'react';

import { openSettings } from '@/core/openSettings';
import { useLatestOnly } from '@/core/paging/latestOnly';
import { strings } from '@/core/tables/strings';
import { position } from '@/platform/position/position';

import { usePositionAccess } from '../detection/usePositionAccess';
import type { Point } from '../types';

/** Opens a map where the device is, with all that can stand in the way. */
export function useMapPinDevice(onFound: (point: Point) => void) {
  const readings = useLatestOnly();
  const wasAsked = useRef(false);
  const [isAsking, setAsking] = useState(false);
  const [isLost, setLost] = useState(false);

  const access = usePositionAccess({
    async onReady() {
      setLost(false);
      const signal = readings.next();
      const here = await position.read();
      if (signal.aborted) return;
      if (here) onFound({ lat: here.latitude, lon: here.longitude });
      else setLost(true);
    },
    onRefused(permission) {
      setLost(true);
      if (wasAsked.current && permission === 'blocked')
        void openSettings(strings.msgAllowLocationInBrowser);
    },
    onSwitchedOff: () => setLost(true),
  });

  return {
    /** The position can't be had: another way to a place is needed. */
    isLost,
    isAsking,
    /** Explains first why the position is wanted. */
    ask: () => setAsking(true),
    locate: () => void access.request(),
    /** Another point was chosen for the map. */
    cancel() {
      readings.stop();
      access.giveUp();
      setLost(false);
      setAsking(false);
    },
    answer(isEnabled: boolean) {
      setAsking(false);
      setLost(!isEnabled);
      if (!isEnabled) return;
      wasAsked.current = true;
      void access.request();
    },
  };
}
