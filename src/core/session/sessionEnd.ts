import { sessionEnded, type SessionEnd } from '@/core/store/sessionEnded';
import { store } from '@/core/store/store';

/**
 * Tells the present session from those that ended in this run. Work that outlasts its session
 * notices by the changed number and leaves everything as it is.
 */
let ended = 0;
const cleaners = new Set<() => void>();

export const sessionNumber = (): number => ended;

/** For modules that remember something about the user in memory: called at every sign-out. */
export function onSessionEnd(forget: () => void): () => void {
  cleaners.add(forget);
  return () => cleaners.delete(forget);
}

/** Part of signing out. Nothing else ends a session. */
export function endSession(end: SessionEnd = 'logout'): void {
  ended += 1;
  cleaners.forEach((forget) => forget());
  store.dispatch(sessionEnded(end));
}
