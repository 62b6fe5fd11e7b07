/*
 * Fetches the person's referral on mount and offers it in two ways: as state to render, and
 * through getReferral, which fetches it if it isn't known yet.
 */
import { useEffect, useRef, useState } from 'react';

import { fetchUserReferral } from '@/rewards/api';
import type { UserReferral } from '@/rewards/types';

/** The person's code for invitations. */
export function useReferral() {
  // A ref, so that getReferral finds the newest answer even when called from the closure of an
  // earlier render.
  const known = useRef<UserReferral>(undefined);
  const [referral, setReferral] = useState<UserReferral | null>(null);

  /** Asks again where the first request came to nothing. */
  const getReferral = async (): Promise<UserReferral | null> => {
    known.current ??= (await fetchUserReferral()) ?? undefined;
    return known.current ?? null;
  };

  useEffect(() => {
    const left = new AbortController();
    void fetchUserReferral(left.signal).then((reply) => {
      if (!reply || left.signal.aborted) return;
      known.current = reply;
      setReferral(reply);
    });
    // Unmounting aborts the request, and the check above then drops a reply that still arrives.
    return () => left.abort();
  }, []);

  return { referral, getReferral };
}
