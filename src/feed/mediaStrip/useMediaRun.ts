/*
 * Advances the run by a timer while the strip is seen, and resumes at the first card in view when
 * the strip comes back.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import { resumeRun, RUN_START, showCards, stepOn, type MediaRun } from './mediaRun';

const STEP_MS = 2000;

/** Plays the cards of the strip one after another while somebody can see it. */
export function useMediaRun(
  counts: readonly number[],
  isSeen: boolean,
): [run: MediaRun, showCards: (inView: readonly number[]) => void] {
  const [run, setRun] = useState(RUN_START);
  const [wasSeen, setWasSeen] = useState(isSeen);
  if (isSeen !== wasSeen) {
    setWasSeen(isSeen);
    if (isSeen) setRun(resumeRun(run));
  }

  const step = useEffectEvent(() => setRun(stepOn(run, counts)));
  useEffect(() => {
    if (!isSeen) return;
    // Each new run sets the next timer; an ended run comes back as the same object, so none
    // follows.
    const timer = setTimeout(() => step(), STEP_MS);
    return () => clearTimeout(timer);
  }, [isSeen, run]);

  return [run, (inView) => setRun((before) => showCards(before, inView[0]!, inView.at(-1)!))];
}
