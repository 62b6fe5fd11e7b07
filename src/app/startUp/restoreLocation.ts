import { CTLocationUpdate } from '@/core/analytics/profiles';
import { globalSession } from '@/core/session/globalSession';
import { setActiveLocation, setPersistedLocation } from '@/core/store/addressSlice';
import { store } from '@/core/store/store';
import type { ActiveLocation } from '@/core/store/types';
import { ACTIVE_ADDRESS_KEY } from '@/core/util/storedAddress';
import { keyValueStore } from '@/platform/keyValueStore';

async function readStoredLocation(): Promise<ActiveLocation | null> {
  try {
    const entry = JSON.parse((await keyValueStore.get(ACTIVE_ADDRESS_KEY)) ?? 'null');
    const [lat, lon] = [Number.parseFloat(entry?.lat), Number.parseFloat(entry?.lon)];
    return Number.isFinite(lat) && Number.isFinite(lon) ? { ...entry, lat, lon } : null;
  } catch {
    // Unreadable is as good as never stored: the user is asked for a place again.
    return null;
  }
}

/** Takes up the place that the last run ended with, if there is one. */
export async function restoreLocation(): Promise<void> {
  const stored = await readStoredLocation();
  if (!stored) return;
  globalSession.latitude = stored.lat;
  globalSession.longitude = stored.lon;
  CTLocationUpdate(stored.lat, stored.lon);
  const restored = { ...stored, prev_session: true, this_update: false };
  store.dispatch(setActiveLocation([restored]));
  store.dispatch(setPersistedLocation(restored));
}
