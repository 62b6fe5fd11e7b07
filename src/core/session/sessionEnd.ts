import { personForgotten, sessionEnded, type SessionEnd } from '@/core/store/sessionEnded';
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
 * For what ends with the token itself. What memory shows of a person goes with `onPersonLeft` instead:
 * after a refused token they are mostly still there.
 */
export function onSessionEnd(forget: () => void): () => void {
  cleaners.add(forget);
  return () => cleaners.delete(forget);
}

onPersonLeft(() => store.dispatch(personForgotten()));

/** Part of signing out. Nothing else ends a session. */
export function endSession(end: SessionEnd = 'logout'): void {
  if (end === 'rejected') personMayReturn();
  else personLeft();
  ended += 1;
  cleaners.forEach((forget) => forget());
  store.dispatch(sessionEnded(end));
}
