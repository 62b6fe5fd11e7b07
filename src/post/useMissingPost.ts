/*
 * Runs a fetch whenever the state is "loading", so `retry` needs only to set that state again.
 */
import { useEffect, useState } from 'react';

import { fetchPost } from '@/feed/fetchPost';

/** Fetches a post of which nothing is known but its slug. */
export function useMissingPost(slug: string) {
  const [state, setState] = useState<'loading' | 'there' | 'gone' | 'failed'>('loading');

  useEffect(() => {
    if (state !== 'loading') return;
    const call = new AbortController();
    void fetchPost(slug, call.signal).then((found) => {
      // No answer counts as failed; an aborted call leaves the state alone.
      if (!call.signal.aborted) setState(found ?? 'failed');
    });
    return () => call.abort();
  }, [slug, state]);

  return {
    isGone: state === 'gone',
    hasFailed: state === 'failed',
    retry: () => setState('loading'),
  };
}
