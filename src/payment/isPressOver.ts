import { sessionNumber } from '@/core/session/sessionEnd';

/** A press on a button that pays: for a while, and in its own session, an order may come of it. */
export interface Press {
  /** Epoch milliseconds. */
  at: number;
  session: number;
}

/** A phone may have slept since. */
const COUNTS_MS = 10 * 60_000;

export const isPressOver = ({ now }: { now: () => number }, { at, session }: Press): boolean =>
  now() - at > COUNTS_MS || session !== sessionNumber();
