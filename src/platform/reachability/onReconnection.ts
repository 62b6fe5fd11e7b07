import { reachability } from './reachability';

/** Calls back whenever there is a connection again. Returns what ends it. */
export const onReconnection = (goOn: () => void): (() => void) =>
  reachability.subscribe(() => {
    if (reachability.current()) goOn();
  });
