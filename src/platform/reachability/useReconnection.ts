import { useEffect, useEffectEvent } from 'react';

import { reachability } from './reachability';

/** Calls back once there is a connection again: what failed without one needs no press to go on. */
export function useReconnection(goOn: () => void): void {
  const act = useEffectEvent(goOn);
  useEffect(
    () =>
      reachability.subscribe(() => {
        if (reachability.current()) act();
      }),
    [],
  );
}
