import { useState } from 'react';

import type { Action } from './formPresses';

/** For a button that shows whether what it began still runs: until the action's promise, if it gives one back, is settled. */
export function useRunning(): [isRunning: boolean, run: (action: Action) => unknown] {
  const [isRunning, setIsRunning] = useState(false);
  return [
    isRunning,
    (action) => {
      const running = action();
      if (running instanceof Promise) {
        setIsRunning(true);
        const end = () => setIsRunning(false);
        running.then(end, end);
      }
      return running;
    },
  ];
}
