import type { ActiveLocation } from '@/core/store/types';
import { keyValueStore } from '@/platform/keyValueStore';

export const ACTIVE_ADDRESS_KEY = 'current_active_address';

/** Keeps the active location for the next run. Rejects when the device's store refuses. */
export async function storeActiveAddressLocally(
  location: ActiveLocation | null | undefined,
): Promise<void> {
  if (location) await keyValueStore.set(ACTIVE_ADDRESS_KEY, JSON.stringify(location));
}
