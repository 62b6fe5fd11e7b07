import { sessionNumber } from '@/core/session/sessionEnd';
import { createQueue } from '@/platform/queue';

interface Run {
  /** What the backend has. */
  isThere: boolean;
  isWanted: boolean;
  presses: number;
}

const queue = createQueue();
/** By thing, while presses about it wait for their end. */
const runs = new Map<string, Run>();

/**
 * For what a press turns on or off. One request at a time goes out about the same `thing`; of all that is
 * pressed meanwhile only the last counts, and is sent once it differs from what is there. `send` tells
 * whether the backend has done it, and so does the answer: false also for a press that needed no request.
 */
export async function sendLastWish(
  thing: string,
  isOn: boolean,
  send: () => Promise<boolean>,
): Promise<boolean> {
  const session = sessionNumber();
  const key = `${session} ${thing}`;
  const run = runs.get(key) ?? { isThere: !isOn, isWanted: isOn, presses: 0 };
  run.isWanted = isOn;
  run.presses += 1;
  runs.set(key, run);
  const isDone = await queue.add(async () => {
    const isNeeded = run.isWanted === isOn && run.isThere !== isOn;
    if (!isNeeded || session !== sessionNumber() || !(await send())) return false;
    run.isThere = isOn;
    return true;
  }, [key]);
  run.presses -= 1;
  if (run.presses === 0) runs.delete(key);
  return isDone;
}
