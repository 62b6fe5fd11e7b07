import { useRef } from 'react';

import { useFormPresses, type Action } from './formPresses';
import { latestPress, runLate } from './presses';

const PAUSE_MS = 500;

/**
 * Runs the action of the last press once no other press has followed for half a second, so that an
 * impatient finger orders once. A press counts for good: its action runs even when the button has
 * been switched off or has gone with its screen by then. While an action runs, presses don't count.
 */
export function usePressAfterPause(): (action: Action) => void {
  const presses = useFormPresses();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  return (action) => {
    if (presses.isRunning()) return;
    clearTimeout(timer.current);
    const press = latestPress();
    timer.current = setTimeout(() => runLate(press, () => presses.run(action)), PAUSE_MS);
  };
}
