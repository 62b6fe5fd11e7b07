import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import type { MapPoint } from '@/platform/map/types';
import { position } from '@/platform/position/position';

/**
 * Where the device was when the screen opened, or since it may be known. Nobody is asked for it here, but
 * they may allow it meanwhile, in the app or in the system's settings.
 */
export function useDevicePlace(): MapPoint | null {
  const [place, setPlace] = useState<MapPoint | null>(null);
  const isWanted = useIsFocused() && !place;
  useEffect(() => {
    if (!isWanted) return;
    let isGone = false;
    const look = async () => {
      if ((await position.checkPermission()) !== 'granted') return;
      const found = await position.read();
      if (!isGone && found) setPlace(found);
    };
    void look();
    const stop = position.onReturn(() => void look());
    return () => {
      isGone = true;
      stop();
    };
  }, [isWanted]);
  return place;
}
