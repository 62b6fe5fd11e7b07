import { afterInteractions } from '../afterInteractions';

/** However slow the backend is, work is not put off for longer. */
const LONGEST_WAIT_MS = 2000;

let underWay = 0;
const waiting = new Set<() => void>();

/** Counts a request until its reply is there, or its failure. */
export async function untilReplied<Reply>(reply: Promise<Reply>): Promise<Reply> {
  underWay += 1;
  try {
    return await reply;
  } finally {
    underWay -= 1;
    if (underWay === 0) waiting.forEach((run) => run());
  }
}

/**
 * `afterInteractions`, once nothing that a screen waits for is on its way. Returns what calls it off.
 */
export function afterReplies(run: () => void): () => void {
  let timer: ReturnType<typeof setTimeout>;
  let callOff = () => {
    clearTimeout(timer);
    waiting.delete(goOn);
  };
  const goOn = () => {
    callOff();
    callOff = afterInteractions(run);
  };
  // Screens call this while they mount, and send their requests right after.
  timer = setTimeout(() => {
    if (underWay === 0) return goOn();
    waiting.add(goOn);
    timer = setTimeout(goOn, LONGEST_WAIT_MS);
  });
  return () => callOff();
}
