import { useEffect, useState } from 'react';

import { position } from '../position/position';
import type { MapPoint } from './types';

/** Where the device is, while the browser tells; a map never makes it ask. */
export function useBrowserPosition(): MapPoint | null {
  const [place, setPlace] = useState<MapPoint | null>(null);

  useEffect(() => {
    let watch: number | undefined;
    let isGone = false;
    const begin = async () => {
      const permission = await position.checkPermission();
      if (isGone || watch !== undefined || permission !== 'granted') return;
      watch = navigator.geolocation.watchPosition(
        ({ coords: { latitude, longitude } }) => setPlace({ latitude, longitude }),
        // The dot stays where it was.
        () => undefined,
      );
    };
    void begin();
    // They may allow it later.
    const stop = position.onReturn(() => void begin());
    return () => {
      isGone = true;
      stop();
      if (watch !== undefined) navigator.geolocation.clearWatch(watch);
    };
  }, []);

  return place;
}
