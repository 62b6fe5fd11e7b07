import { sessionNumber } from '@/core/session/sessionEnd';
import { createQueue } from '@/platform/queue';

interface Wish {
  isOn: boolean;
}

/** One after another about the same thing. */
const queue = createQueue();
/** By thing, while presses wait for their end: what the backend has, and what was wanted last. */
const runs = new Map<string, { isThere: boolean; last: Wish }>();

/**
 * For what a press turns on or off. One request at a time goes out about the same `thing`; of all that is
 * pressed meanwhile only the last counts, and is sent if it differs from what is there by then. `send` tells
 * whether the backend has done it, and so does the answer: false also for a press that needed no request.
 */
export async function sendLastWish(
  thing: string,
  isOn: boolean,
  send: (isLast: () => boolean) => Promise<boolean>,
): Promise<boolean> {
  const session = sessionNumber();
  const key = `${session} ${thing}`;
  const wish: Wish = { isOn };
  const run = runs.get(key) ?? { isThere: !isOn, last: wish };
  run.last = wish;
  runs.set(key, run);
  const isLast = () => run.last === wish;

  const isDone = await queue.add(async () => {
    const isNeeded = run.last.isOn === isOn && run.isThere !== isOn;
    if (!isNeeded || session !== sessionNumber() || !(await send(isLast))) return false;
    run.isThere = isOn;
    return true;
  }, [key]);
  if (isLast()) runs.delete(key);
  return isDone;
}
