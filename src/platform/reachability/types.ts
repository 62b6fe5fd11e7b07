import type { Watched } from '../watched';

/**
 * Whether the device has a connection; null until it has reported for the first time. Known from
 * start-up on, so that nobody has to wait for it.
 */
export type Reachability = Watched<boolean | null>;
