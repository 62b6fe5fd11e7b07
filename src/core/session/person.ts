import { sameId } from '@/core/sameId';
import type { Id } from '@/core/store/types';

/**
 * Who used the app last in this run. A refused token ends their session, but they are mostly still there
 * and sign in again: what they had begun waits for them.
 */
let last: Id | undefined;
const cleaners = new Set<() => void>();

/** For what waits in memory for one person: called when they log out, and when somebody else signs in. */
export function onPersonLeft(forget: () => void): () => void {
  cleaners.add(forget);
  return () => cleaners.delete(forget);
}

/** Part of every log-out. */
export function personLeft(): void {
  last = undefined;
  cleaners.forEach((forget) => forget());
}

/** Whether somebody else has used the app before in this run, without a log-out. */
export const isAnother = (id: Id): boolean => last !== undefined && !sameId(last, id);

/** Part of every sign-in, before anything else of it. What a guest has begun becomes theirs. */
export function personIs(id: Id): void {
  if (isAnother(id)) personLeft();
  last = id;
}
