import { useSyncExternalStore } from 'react';

import { reachability } from './reachability';

/** True, false, or null while the device hasn't reported yet. */
export const useReachable = (): boolean | null =>
  useSyncExternalStore(reachability.subscribe, reachability.current);
