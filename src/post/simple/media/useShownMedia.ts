import { useState } from 'react';

interface Options {
  count: number;
  /** The photo that the post was opened on, if it was. */
  opened: number | undefined;
  isWriting: boolean;
  /** Another photo comes into view. */
  onStep: () => void;
  /** Leads on where there are no more. */
  turnPage: (direction: 'prev' | 'next') => void;
}

/** Which of a post's photos and videos is in view. */
export function useShownMedia({ count, opened, isWriting, onStep, turnPage }: Options) {
  const [reached, setReached] = useState(opened ?? 0);
  // An edit may have left fewer.
  const index = Math.max(0, Math.min(reached, count - 1));

  // Who begins to write comes back to the photo that they opened.
  const [wasWriting, setWasWriting] = useState(isWriting);
  if (isWriting !== wasWriting) {
    setWasWriting(isWriting);
    if (opened !== undefined) setReached(opened);
  }

  return {
    index,
    step(direction: 'prev' | 'next'): void {
      const next = index + (direction === 'next' ? 1 : -1);
      if (next < 0 || next >= count) return turnPage(direction);
      onStep();
      setReached(next);
    },
  };
}
