import type { Id } from '@/core/store/types';

import { saySame, type Words } from './words';

/** A piece of writing that the backend has. */
export type Found = Words & { id: Id };

/** What is known of the way that a piece has taken so far. */
export interface Tries {
  /** What its writer had sent to the same place before the first try; null while nobody could say. */
  earlier: ReadonlySet<string> | null;
  /** All that went out without an answer: any of it may have arrived. */
  unanswered: readonly Words[];
  /** Nobody could tell whether it has arrived, and its writer has been told so. */
  isWarned: boolean;
}

export const untried: Tries = { earlier: null, unanswered: [], isWarned: false };

export type Step<Piece extends Found> =
  { to: 'send' } | { to: 'warn' } | { to: 'take'; found: Piece };

/**
 * What the next press does with a piece. `latest` is what its writer has sent to that place by now, null
 * when nobody could say.
 */
export function nextStep<Piece extends Found>(
  { earlier, unanswered, isWarned }: Tries,
  latest: readonly Piece[] | null,
): Step<Piece> {
  const alike = (latest ?? []).filter((one) => unanswered.some((words) => saySame(one, words)));
  const found = earlier && alike.find(({ id }) => !earlier.has(String(id)));
  if (found) return { to: 'take', found };
  const isMissing = latest !== null && (earlier !== null || alike.length === 0);
  return { to: isMissing || isWarned ? 'send' : 'warn' };
}
