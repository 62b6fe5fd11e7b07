/** For tests: a clock that jumps from one event to the next. */

export function stopClock(now: number): void {
  const doNotFake = ['setImmediate', 'clearImmediate', 'nextTick', 'queueMicrotask'] as const;
  jest.useFakeTimers({ now, doNotFake: [...doNotFake, 'performance'] });
}

/** Lets everything happen that waits for no clock, React's work included. */
export async function breathe(): Promise<void> {
  for (let turn = 0; turn < 3; turn += 1) await new Promise((resolve) => setImmediate(resolve));
}

export async function pass(ms: number): Promise<void> {
  let isOver = false;
  setTimeout(() => {
    isOver = true;
  }, ms);
  for (await breathe(); !isOver; await breathe()) jest.advanceTimersToNextTimer();
}

const MOST_TURNS = 2000;

/** Until nothing waits any more. Throws where it never ends. */
export async function rest(): Promise<void> {
  await breathe();
  for (let turn = 0; jest.getTimerCount() > 0; turn += 1) {
    if (turn > MOST_TURNS) throw new Error('It never comes to rest.');
    jest.advanceTimersToNextTimer();
    await breathe();
  }
}
