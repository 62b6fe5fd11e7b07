import NetInfo from '@react-native-community/netinfo';

import { createWatched } from '../watched';
import type { Reachability } from './types';

// The connection is what counts. Whether a far server answers is found out by asking the backend.
NetInfo.configure({ reachabilityShouldRun: () => false });

const connected = createWatched<boolean | null>(null);

NetInfo.addEventListener(({ isConnected }) => {
  if (isConnected !== connected.current()) connected.put(isConnected);
});

export const reachability: Reachability = connected;
