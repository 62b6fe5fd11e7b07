/*
 * Writes a damaged place to key-value storage, runs the restore and checks what reaches the store.
 */
import { store } from '@/core/store/store';
import { ACTIVE_ADDRESS_KEY } from '@/core/util/storedAddress';
import { keyValueStore } from '@/platform/keyValueStore';

import { restoreLocation } from './restoreLocation';

test('what an earlier run stored as null or as no plain value is left out', async () => {
  // The text lat is parsed to 19.06, null and the array are dropped, and id passes as a plain
  // number.
  const stored = { id: 3, lat: '19.06', lon: 72.83, delivery_time: null, house: ['3B'] };
  await keyValueStore.set(ACTIVE_ADDRESS_KEY, JSON.stringify(stored));
  await restoreLocation();
  const [place] = store.getState().addressReducer.activeLocation;
  const marks = { this_update: false, prev_session: true };
  expect(place).toStrictEqual({ id: 3, lat: 19.06, lon: 72.83, ...marks });
});
