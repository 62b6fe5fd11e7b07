import { useState } from 'react';

import type { Id } from '@/core/store/types';
import { keyValueStore } from '@/platform/keyValueStore';

const KNOWN_KEY = 'PinnedUserDescription';

/** Only a hint: a store that fails takes it along. */
async function isFirstPin(): Promise<boolean> {
  try {
    if (await keyValueStore.get(KNOWN_KEY)) return false;
    await keyValueStore.set(KNOWN_KEY, 'shown');
    return true;
  } catch {
    return false;
  }
}

/** Whether to say, under the very first person who is pinned, what pins are for. */
export function usePinTip(person: Id) {
  // Rows of a list are used again for other people.
  const [shownFor, setShownFor] = useState<Id>();
  return {
    isShown: shownFor === person,
    async showOnce(): Promise<void> {
      if (await isFirstPin()) setShownFor(person);
    },
  };
}
