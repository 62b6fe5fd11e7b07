import { globalSession } from './globalSession';

/** The position of the active location, as requests tell it. Both are 0 while none is known. */
export const activePoint = (): { lat: number; lon: number } => ({
  lat: globalSession.latitude,
  lon: globalSession.longitude,
});
