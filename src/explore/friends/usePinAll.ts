import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { mayTakePart } from '@/auth/socialGate';
import type { AppNavigation } from '@/core/navigation/screens';
import { showFailure } from '@/core/net/showFailure';
import { followsChanged } from '@/feed/follow/toggleFollow';

import { pinAll, type FriendKind } from './api';

/** Pins everybody of a kind. `onDone` brings the list up to date. */
export function usePinAll(kind: FriendKind, onDone: () => void) {
  const navigation = useNavigation<AppNavigation>();
  const [isPinning, setIsPinning] = useState(false);
  return {
    isPinning,
    async onPinAll(): Promise<void> {
      // Whom they don't follow yet they do from then on.
      if (isPinning || !mayTakePart(navigation)) return;
      setIsPinning(true);
      const { status, message } = await pinAll(kind);
      setIsPinning(false);
      if (!status) return showFailure(message);
      followsChanged.send();
      onDone();
    },
  };
}
