import NetInfo from '@react-native-community/netinfo';

import type { Reachability } from './types';

// The connection is what counts. Whether a far server answers is found out by asking the backend.
NetInfo.configure({ reachabilityShouldRun: () => false });

let connected: boolean | null = null;
const listeners = new Set<() => void>();

NetInfo.addEventListener(({ isConnected }) => {
  if (isConnected === connected) return;
  connected = isConnected;
  listeners.forEach((listener) => listener());
});

export const reachability: Reachability = {
  current: () => connected,
  subscribe(listener) {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
};
