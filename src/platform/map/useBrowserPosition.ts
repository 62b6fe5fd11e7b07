import { useEffect, useState } from 'react';

import type { MapPoint } from './types';
import { position } from '../position/position';

/** Where the device is, while the browser tells; a map never makes it ask. */
export function useBrowserPosition(): MapPoint | null {
  const [place, setPlace] = useState<MapPoint | null>(null);

  useEffect(() => {
    let watch: number | undefined;
    let isGone = false;
    void position.checkPermission().then((permission) => {
      if (isGone || permission !== 'granted') return;
      watch = navigator.geolocation.watchPosition(
        ({ coords: { latitude, longitude } }) => setPlace({ latitude, longitude }),
        // The dot stays where it was.
        () => undefined,
      );
    });
    return () => {
      isGone = true;
      if (watch !== undefined) navigator.geolocation.clearWatch(watch);
    };
  }, []);

  return place;
}
