import { Platform } from 'react-native';

import { navigationRef } from './navigation/navigationRef';

/** How long a screen takes to slide in. A browser moves it without the script. */
const TRANSITION_MS = Platform.OS === 'web' ? 0 : 400;

/** Between two flicks of a finger nothing moves for a moment. */
const SCROLL_PAUSE_MS = 400;

/** However much moves on the screen, work is not put off for longer unless it says so. */
const LONGEST_WAIT_MS = 1500;

/** The script thread is given this long to become idle. */
const IDLE_WAIT_MS = 300;

let settledAt = 0;

/** Call it when an animation starts that lasts this long. Endless ones are not announced. */
export function announceAnimation(lengthMs: number): void {
  settledAt = Math.max(settledAt, Date.now() + lengthMs);
}

navigationRef.addListener('state', () => announceAnimation(TRANSITION_MS));

// Browsers scroll on the thread that runs the script: whoever scrolls would see the work as a jerk.
if (Platform.OS === 'web') {
  const scrolled = () => announceAnimation(SCROLL_PAUSE_MS);
  document.addEventListener('scroll', scrolled, { capture: true, passive: true });
}

/**
 * Runs a piece of work once transitions and announced animations are over and the script thread
 * has a moment. Returns what calls it off.
 */
export function afterInteractions(run: () => void, longestWaitMs = LONGEST_WAIT_MS): () => void {
  const latest = Date.now() + longestWaitMs;
  let callOff: () => void;

  function waitFor(ms: number): void {
    const timer = setTimeout(look, ms);
    callOff = () => clearTimeout(timer);
  }

  function look(): void {
    const left = Math.min(settledAt, latest) - Date.now();
    if (left > 0) waitFor(left);
    else callOff = whenIdle(run);
  }

  // Screens call this while they mount, which is before their own transition is reported.
  waitFor(0);
  return () => callOff();
}

function whenIdle(run: () => void): () => void {
  if (typeof requestIdleCallback !== 'function') {
    const timer = setTimeout(run, 0);
    return () => clearTimeout(timer);
  }
  const request = requestIdleCallback(run, { timeout: IDLE_WAIT_MS });
  return () => cancelIdleCallback(request);
}
