import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { mayTakePart } from '@/auth/socialGate';
import type { AppNavigation } from '@/core/navigation/screens';
import { AlertType } from '@/core/tables/enums';
import { strings } from '@/core/tables/strings';
import { showToastMessage } from '@/core/util/toast';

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
      const isDone = await pinAll(kind);
      setIsPinning(false);
      if (isDone) onDone();
      else showToastMessage({ type: AlertType.Error, message: strings.lblSomethingWent });
    },
  };
}
