import { store } from '@/core/store/store';

/** Where the person is: whatever makes a list or changes it tells that too. */
export function here(): { lat?: number; lon?: number } {
  const [place] = store.getState().addressReducer.activeLocation;
  return { lat: place?.lat, lon: place?.lon };
}
