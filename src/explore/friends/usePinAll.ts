import { useState } from 'react';

import { pinAll, type FriendKind } from './api';

/** Pins everybody of a kind. `onDone` brings the list up to date. */
export function usePinAll(kind: FriendKind, onDone: () => void) {
  const [isPinning, setIsPinning] = useState(false);
  return {
    isPinning,
    async onPinAll(): Promise<void> {
      if (isPinning) return;
      setIsPinning(true);
      const isDone = await pinAll(kind);
      setIsPinning(false);
      if (isDone) onDone();
    },
  };
}
