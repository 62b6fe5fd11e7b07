import { draftsAbandoned, sessionEnded, type SessionEnd } from '@/core/store/sessionEnded';
import { store } from '@/core/store/store';

import { onPersonLeft, personLeft, personMayReturn } from './person';

/**
 * Tells the present session from those that ended in this run. Work that outlasts its session
 * notices by the changed number and leaves everything as it is.
 */
let ended = 0;
const cleaners = new Set<() => void>();

export const sessionNumber = (): number => ended;

/**
 * For modules that remember something about the user in memory: called at every sign-out. What has to
 * outlast a refused token goes with `onPersonLeft` instead, or comes back with `keepForReturn`.
 */
export function onSessionEnd(forget: () => void): () => void {
  cleaners.add(forget);
  return () => cleaners.delete(forget);
}

onPersonLeft(() => store.dispatch(draftsAbandoned()));

/** Part of signing out. Nothing else ends a session. */
export function endSession(end: SessionEnd = 'logout'): void {
  if (end === 'rejected') personMayReturn();
  else personLeft();
  ended += 1;
  cleaners.forEach((forget) => forget());
  store.dispatch(sessionEnded(end));
}
