import { Platform } from 'react-native';

import { openAddress } from '@/platform/links/openAddress';
import type { MapPoint } from '@/platform/map/types';
import { position } from '@/platform/position/position';

const pair = ({ latitude, longitude }: MapPoint) => encodeURIComponent(`${latitude},${longitude}`);

/** Google's map: the way from here, or the place where "here" isn't known. */
function openGps(restaurant: MapPoint, here: MapPoint | null): void {
  const there = pair(restaurant);
  const query = here
    ? `maps/dir/?api=1&origin=${pair(here)}&destination=${there}&travelmode=driving`
    : `maps?center=${there}&q=${there}&zoom=14&views=traffic`;
  void openAddress(`https://www.google.com/${query}`);
}

/** Leads to a restaurant. Asks neither for the permission nor for the setting. */
export async function detectCurrentLocation(restaurant: MapPoint): Promise<void> {
  // An iPhone's map finds out by itself, and a browser opens a page only right at the press.
  const mayRead =
    Platform.OS === 'android' &&
    (await position.checkPermission()) === 'granted' &&
    (await position.isSwitchedOn());
  if (!mayRead) return openGps(restaurant, null);
  const here = await position.read();
  if (here) openGps(restaurant, here);
}
