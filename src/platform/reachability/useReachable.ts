import { reachability } from './reachability';
import { useWatched } from '../watched';

/** True, false, or null while the device hasn't reported yet. */
export const useReachable = (): boolean | null => useWatched(reachability);
