import { useEffect, useState } from 'react';

import type { MapPoint } from '@/platform/map/types';
import { position } from '@/platform/position/position';

/** Where the device was when the screen opened; nothing while that isn't known. Nobody is asked for it. */
export function useDevicePlace(): MapPoint | null {
  const [place, setPlace] = useState<MapPoint | null>(null);
  useEffect(() => {
    let isGone = false;
    void (async () => {
      if ((await position.checkPermission()) !== 'granted') return;
      const found = await position.read();
      if (!isGone) setPlace(found);
    })();
    return () => {
      isGone = true;
    };
  }, []);
  return place;
}
