import { setPersistedLocation } from '@/core/store/addressSlice';
import { store } from '@/core/store/store';
import type { ActiveLocation } from '@/core/store/types';
import { ACTIVE_ADDRESS_KEY } from '@/core/util/storedAddress';
import { changeActiveLocation } from '@/location/activeLocation';
import { keyValueStore } from '@/platform/keyValueStore';

async function readStoredLocation(): Promise<ActiveLocation | null> {
  try {
    const entry = JSON.parse((await keyValueStore.get(ACTIVE_ADDRESS_KEY)) ?? 'null');
    const [lat, lon] = [Number.parseFloat(entry?.lat), Number.parseFloat(entry?.lon)];
    if (!Number.isFinite(lat) || !Number.isFinite(lon)) return null;
    // The fields of a place are plain values or missing. Anything else could not be drawn.
    const fields = Object.entries(entry).filter(
      ([, value]) => value !== null && Object(value) !== value,
    );
    return { ...Object.fromEntries(fields), lat, lon };
  } catch {
    // Unreadable is as good as never stored: the user is asked for a place again.
    return null;
  }
}

/** Takes up the place that the last run ended with, if there is one. */
export async function restoreLocation(): Promise<void> {
  const stored = await readStoredLocation();
  if (!stored) return;
  changeActiveLocation(stored, 'restored');
  store.dispatch(setPersistedLocation(stored));
}
