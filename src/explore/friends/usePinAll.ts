import { useNavigation } from '@react-navigation/native';

import { mayTakePart } from '@/auth/socialGate';
import type { AppNavigation } from '@/core/navigation/screens';
import { showFailure } from '@/core/net/showFailure';
import { followsChanged } from '@/feed/follow/toggleFollow';

import { pinAll, type FriendKind } from './api';

/** Pins everybody of a kind. `onDone` brings the list up to date. */
export function usePinAll(kind: FriendKind, onDone: () => void) {
  const navigation = useNavigation<AppNavigation>();
  return async (): Promise<void> => {
    // Whom they don't follow yet they do from then on.
    if (!mayTakePart(navigation)) return;
    const { status, message } = await pinAll(kind);
    if (!status) return showFailure(message);
    followsChanged.send();
    onDone();
  };
}
