import { isRefused, type ApiError, type ReadResult } from '@/core/net/results';
import { sessionNumber } from '@/core/session/sessionEnd';
import { createQueue } from '@/platform/queue';

import type { Settle } from './marks';

interface Run {
  /** Whether the backend has it. After silence nobody knows. */
  isThere: boolean | undefined;
  last: { isOn: boolean };
}

const MOST_TRIES = 2;

interface Press {
  /** One request at a time goes out about it. */
  thing: string;
  /** What is turned on or off, where that is several things: following somebody also changes their pin. */
  aspect?: string;
  isOn: boolean;
  send: () => Promise<ReadResult<unknown>>;
  /** Ends what shows at once, as `markSaved` and the like return it. */
  settle?: Settle;
}

const queue = createQueue();
/** By thing and aspect, while presses wait for their end, and while nobody knows what the backend has. */
const runs = new Map<string, Run>();

/** Who is blocked or signed out has done nothing either. */
const isNo = (failure: ApiError) => isRefused(failure) || failure.status === 401;

/**
 * For what a press turns on or off. Of all that is pressed while a request is on its way only the last counts,
 * and is sent unless the backend has it by then. Only a yes or a no tells what it has: after silence the last
 * wish goes out again, once. If that is lost, too, the next reading decides.
 *
 * `isDone` tells whether a request of this press has done its work. `failure` is for the person: it says why
 * not, unless they have pressed again since.
 */
export async function sendLastWish({
  thing,
  aspect,
  isOn,
  send,
  settle,
}: Press): Promise<{ isDone: boolean; failure?: ApiError }> {
  const session = sessionNumber();
  const key = `${session} ${thing} ${aspect}`;
  const wish = { isOn };
  const run = runs.get(key) ?? { isThere: !isOn, last: wish };
  run.last = wish;
  runs.set(key, run);
  const isNeeded = () =>
    session === sessionNumber() && run.last.isOn === isOn && run.isThere !== isOn;

  const reply = await queue.add(async () => {
    let latest: ReadResult<unknown> | undefined;
    for (let tries = 0; tries < MOST_TRIES && isNeeded(); tries += 1) {
      latest = await send();
      if (latest.status) run.isThere = isOn;
      else if (isNo(latest.message)) break;
      else run.isThere = undefined;
    }
    return latest;
  }, [`${session} ${thing}`]);

  // What may have got lost shows as not done: people press again, or the next reading tells.
  settle?.(run.isThere === isOn);

  const isLast = run.last === wish;
  if (isLast && run.isThere !== undefined) runs.delete(key);
  if (!reply || session !== sessionNumber()) return { isDone: false };
  return reply.status
    ? { isDone: true }
    : { isDone: false, failure: isLast ? reply.message : undefined };
}
