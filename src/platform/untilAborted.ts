/**
 * For reading the reply to a request that can be aborted. On phones the text may stay away for ever
 * when that happens halfway; this rejects at once.
 */
export function untilAborted<Result>(
  signal: AbortSignal,
  reading: Promise<Result>,
): Promise<Result> {
  const aborted = new Promise<never>((_, reject) => {
    const giveUp = () => reject(new Error('Aborted'));
    if (signal.aborted) giveUp();
    else signal.addEventListener('abort', giveUp);
  });
  return Promise.race([reading, aborted]);
}
