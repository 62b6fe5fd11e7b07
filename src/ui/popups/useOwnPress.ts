import { useState } from 'react';

/** A slow double tap takes so long. */
const DOUBLE_TAP_MS = 500;

/**
 * For what lies where a finger has just opened the pop-up: `press`, unless it is the second half of a
 * double tap. Counts from when the component is there.
 */
export function useOwnPress(press: () => void): () => void {
  const [shownAt] = useState(() => Date.now());
  return () => {
    if (Date.now() - shownAt >= DOUBLE_TAP_MS) press();
  };
}
