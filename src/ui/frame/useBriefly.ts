import { useEffect, useState } from 'react';

/** For something that shows for `ms` after each call of `show`, and then goes by itself. */
export function useBriefly(ms: number): [isShown: boolean, show: () => void] {
  const [calls, setCalls] = useState(0);

  useEffect(() => {
    if (calls === 0) return;
    const timer = setTimeout(() => setCalls(0), ms);
    return () => clearTimeout(timer);
  }, [calls, ms]);

  return [calls > 0, () => setCalls((count) => count + 1)];
}
