import { useEffect, useState } from 'react';

import { reachability } from '@/platform/reachability/reachability';

/**
 * Whether the picture of this address could not be fetched, and what notes that down. With a new
 * connection it is tried again: only those that failed wait for one, of the hundreds in a list.
 */
export function useFailedPicture(address: string): [hasFailed: boolean, noteFailure: () => void] {
  const [failed, setFailed] = useState<string>();
  useEffect(() => {
    if (failed === undefined) return;
    return reachability.subscribe(() => {
      if (reachability.current()) setFailed(undefined);
    });
  }, [failed]);
  return [failed === address, () => setFailed(address)];
}
