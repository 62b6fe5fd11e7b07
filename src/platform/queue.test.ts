/*
 * Checks the order in which queued work begins, and when the queue counts as settled. Work made by
 * `held` writes its name to a log and then waits, so a test can look at the log while the work is
 * still open.
 */
import { createQueue } from './queue';

/** Work that ends when it is told to. */
function held(log: string[], name: string) {
  let end = () => {};
  const until = new Promise<void>((resolve) => {
    end = resolve;
  });
  return {
    end,
    work: async () => {
      log.push(name);
      await until;
    },
  };
}

/**
 * `setImmediate` fires after the promise callbacks that are already due, so whatever may begin has
 * begun by then.
 */
const soon = () => new Promise((resolve) => setImmediate(resolve));

it('begins with the next once the one before has ended, even if that has failed', async () => {
  const queue = createQueue();
  const log: string[] = [];
  const first = held(log, 'first');
  const failing = queue.add(async () => {
    await first.work();
    throw new Error('Unforeseen');
  });
  const second = queue.add(async () => {
    log.push('second');
    return 'done';
  });
  await soon();
  expect(log).toEqual(['first']);

  first.end();
  await expect(failing).rejects.toThrow('Unforeseen');
  await expect(second).resolves.toBe('done');
});

it('holds back only what is about the same', async () => {
  const queue = createQueue();
  const log: string[] = [];
  const slow = held(log, 'list 1, place 2');
  void queue.add(slow.work, ['list 1', 'place 2']);
  void queue.add(async () => void log.push('list 1'), ['list 1']);
  void queue.add(async () => void log.push('place 2, list 3'), ['place 2', 'list 3']);
  void queue.add(async () => void log.push('list 4'), ['list 4']);
  let isSettled = false;
  void queue.settled().then(() => {
    isSettled = true;
  });
  // 'list 4' shares no name with the held work and ends at once; the two added before it each
  // share one and wait.
  await queue.settled(['list 4']);
  expect(log).toEqual(['list 1, place 2', 'list 4']);
  expect(isSettled).toBe(false);

  slow.end();
  await queue.settled();
  expect(log).toEqual(['list 1, place 2', 'list 4', 'list 1', 'place 2, list 3']);
});
