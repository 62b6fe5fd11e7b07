/**
 * Rejects as soon as the signal is aborted. On phones the text of a reply may stay away for ever when that
 * happens halfway.
 */
export function untilAborted<Result>(signal: AbortSignal, work: Promise<Result>): Promise<Result> {
  const aborted = new Promise<never>((_, reject) => {
    const giveUp = () => reject(new Error('Aborted'));
    if (signal.aborted) giveUp();
    else signal.addEventListener('abort', giveUp);
  });
  return Promise.race([work, aborted]);
}
