import { CTLocationNameUpdate } from '@/core/analytics/profiles';
import { isUserSessionActive } from '@/core/session/tokenStorage';
import type { ActiveLocation } from '@/core/store/types';
import type { Position } from '@/platform/position/types';

import { fetchNearestSavedAddress, isServed, reverseGeocode } from '../api';
import { refreshSavedAddresses } from '../savedAddresses';

/**
 * Turns the device's position into a place to order for: the person's saved address there, or else
 * what stands at the point. Null when nobody can tell.
 */
export async function findPlace({
  latitude: lat,
  longitude: lon,
}: Position): Promise<ActiveLocation | null> {
  const point = { lat, lon };
  const served = isServed(point);
  if (await isUserSessionActive()) {
    void refreshSavedAddresses();
    const address = await fetchNearestSavedAddress(point);
    if (address) return { ...address, auto_detected: true, serviceable: await served };
  }
  const geocoded = await reverseGeocode(point);
  if (!geocoded) return null;
  CTLocationNameUpdate({ locationData: geocoded });
  return { ...geocoded, ...point, auto_detected: true, serviceable: await served };
}
