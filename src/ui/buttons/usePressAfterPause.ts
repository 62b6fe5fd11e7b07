import { useRef } from 'react';

const PAUSE_MS = 500;

/**
 * Runs the action of the last press once no other press has followed for half a second, so that an
 * impatient finger orders once. A press counts for good: its action runs even when the button has
 * been switched off or has gone with its screen by then.
 */
export function usePressAfterPause(): (action: () => void) => void {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  return (action) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(action, PAUSE_MS);
  };
}
