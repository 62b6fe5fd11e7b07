import { useEffect, useState } from 'react';

export interface LatestOnly {
  /** Begins a turn and calls off the one before. Its signal goes along with the request. */
  next(): AbortSignal;
  /** Calls off the present turn. */
  stop(): void;
}

/**
 * For requests that replace each other, such as those of a search field: only the reply to the
 * latest one counts.
 *
 *     const signal = turns.next();
 *     const result = await getRequestCall(path, { query }, 'v1/', { read: readHits, signal });
 *     if (signal.aborted) return;
 */
export function latestOnly(): LatestOnly {
  let turn = new AbortController();
  return {
    next() {
      turn.abort();
      turn = new AbortController();
      return turn.signal;
    },
    stop: () => turn.abort(),
  };
}

/** Turns of a component's requests that replace each other. Once it is gone, no reply counts. */
export function useLatestOnly(): LatestOnly {
  const [turns] = useState(latestOnly);
  useEffect(() => turns.stop, [turns]);
  return turns;
}
