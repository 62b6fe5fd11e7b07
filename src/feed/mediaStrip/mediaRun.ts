/** Which card of the strip plays, and which of its photos and videos is in view. */
export interface MediaRun {
  active: number;
  media: number;
  /** The run goes on as far as cards were in view when this one became active. */
  end: number;
  /** The cards in view. */
  first: number;
  last: number;
}

export const RUN_START: MediaRun = { active: 0, media: 0, end: 0, first: 0, last: 0 };

const beginAt = (run: MediaRun, active: number): MediaRun =>
  active === run.active ? run : { ...run, active, media: 0, end: run.last };

/** After a scroll, the first card in view plays. */
export const showCards = (run: MediaRun, first: number, last: number): MediaRun =>
  beginAt({ ...run, first, last }, first);

/** The strip has come back on screen. */
export const resumeRun = (run: MediaRun): MediaRun => beginAt(run, run.first);

/**
 * The next photo or video of the card, or the next card. The same run comes back where it ends.
 * `counts` tells how many photos and videos each post has.
 */
export function stepOn(run: MediaRun, counts: readonly number[]): MediaRun {
  const { active, media, end } = run;
  const count = counts[active] ?? 0;
  if (media < count - 1) return { ...run, media: media + 1 };
  // A single photo hands over to the card behind the last post, too, which has nothing to play.
  const canHandOver = count === 1 || (count > 1 && active < counts.length - 1);
  return canHandOver && active < end ? beginAt(run, active + 1) : run;
}
