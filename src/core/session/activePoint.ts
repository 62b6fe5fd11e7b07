import { store } from '@/core/store/store';

import { globalSession } from './globalSession';

/** The position of the active location, as requests tell it. Both are 0 while none is known. */
export const activePoint = (): { lat: number; lon: number } => ({
  lat: globalSession.latitude,
  lon: globalSession.longitude,
});

/** The active position as posts and lists tell it, and whoever asks for them: left out while none is known. */
export function knownPoint(): { lat?: number; lon?: number } {
  const [place] = store.getState().addressReducer.activeLocation;
  return { lat: place?.lat, lon: place?.lon };
}
