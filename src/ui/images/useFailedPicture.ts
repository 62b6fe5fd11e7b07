import { useEffect, useState } from 'react';

import { onReconnection } from '@/platform/reachability/onReconnection';

/**
 * Whether the picture of this address could not be fetched, and what notes that down. With a new
 * connection it is tried again: only those that failed wait for one, of the hundreds in a list.
 */
export function useFailedPicture(address: string): [hasFailed: boolean, noteFailure: () => void] {
  const [failed, setFailed] = useState<string>();
  useEffect(() => {
    if (failed === undefined) return;
    return onReconnection(() => setFailed(undefined));
  }, [failed]);
  return [failed === address, () => setFailed(address)];
}
