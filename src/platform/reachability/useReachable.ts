import { useWatched } from '../watched';
import { reachability } from './reachability';

/** True, false, or null while the device hasn't reported yet. */
export const useReachable = (): boolean | null => useWatched(reachability);
