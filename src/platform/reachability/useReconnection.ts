import { useEffect, useEffectEvent } from 'react';

import { onReconnection } from './onReconnection';

/** Calls back once there is a connection again: what failed without one needs no press to go on. */
export function useReconnection(goOn: () => void): void {
  const act = useEffectEvent(goOn);
  useEffect(() => onReconnection(() => act()), []);
}
