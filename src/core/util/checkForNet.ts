import { reachability } from '@/platform/reachability/reachability';

/** Whether the device is connected, as far as it has reported; answers at once. */
export const checkForNet = (): boolean => reachability.current() === true;
