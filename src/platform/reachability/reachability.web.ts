/*
 * Reads the browser's own online flag at each call, and tells listeners of both changes until they
 * unsubscribe.
 */
import type { Reachability } from './types';

export const reachability: Reachability = {
  current: () => navigator.onLine,
  subscribe(listener) {
    window.addEventListener('online', listener);
    window.addEventListener('offline', listener);
    return () => {
      window.removeEventListener('online', listener);
      window.removeEventListener('offline', listener);
    };
  },
};
