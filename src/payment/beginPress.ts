import { sessionNumber } from '@/core/session/sessionEnd';

/** A press on a button that pays, for as long as an order can come of it. */
export interface Press {
  /** Epoch milliseconds. */
  at: number;
  isOver: () => boolean;
  /** Aborted once it has ended before it was committed. */
  signal: AbortSignal;
  /** The person has gone back: nothing comes of it any more, unless it was committed. */
  end: () => void;
  /** Right before the first step that nobody can take back. False when it is over. */
  commit: () => boolean;
  /** Nobody waits in vain for long: while its clock runs, the press ends by itself after a while. */
  runClock: () => void;
  stopClock: () => void;
}

interface Options {
  /** Epoch milliseconds. */
  now: () => number;
  /** Whether the person is still on the page of the button. */
  isThere?: () => boolean;
  /** It has ended before it was committed. */
  onEnd?: () => void;
}

/** A phone may have slept since. */
const COUNTS_MS = 10 * 60_000;
const PATIENCE_MS = 15_000;

export function beginPress({ now, isThere = () => true, onEnd }: Options): Press {
  const at = now();
  const session = sessionNumber();
  const ending = new AbortController();
  const { signal } = ending;
  let isCommitted = false;
  let left = PATIENCE_MS;
  let ranAt: number | null = null;
  let timer: ReturnType<typeof setTimeout>;

  /** Also where the phone slept through the end, and its timer is still to come. */
  const hasRunOut = () => left <= (ranAt === null ? 0 : Date.now() - ranAt);
  /** Neither committed nor ended. */
  const isOpen = () => !isCommitted && !signal.aborted;
  const isOver = () =>
    now() - at > COUNTS_MS ||
    session !== sessionNumber() ||
    signal.aborted ||
    (!isCommitted && (hasRunOut() || !isThere()));

  function stopClock(): void {
    if (ranAt === null) return;
    clearTimeout(timer);
    left -= Date.now() - ranAt;
    ranAt = null;
  }
  function runClock(): void {
    stopClock();
    if (!isOpen()) return;
    ranAt = Date.now();
    timer = setTimeout(end, left);
  }
  function end(): void {
    stopClock();
    if (!isOpen()) return;
    ending.abort();
    onEnd?.();
  }

  return {
    at,
    isOver,
    signal,
    end,
    commit() {
      stopClock();
      if (isOver()) return false;
      isCommitted = true;
      return true;
    },
    runClock,
    stopClock,
  };
}
