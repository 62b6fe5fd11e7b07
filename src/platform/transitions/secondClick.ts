/** How long after a change of screens, and how near, a click still belongs to the one before. */
const WITHIN_MS = 400;
const NEAR = 12;
/** Whoever clicks again later than this means what is there now. */
const BURST_MS = 500;

const NEVER = { clientX: NaN, clientY: NaN, timeStamp: -Infinity };
let lastClick = NEVER;
let changedAt = -Infinity;

function isMeantForScreenBefore({ clientX, clientY, timeStamp }: MouseEvent): boolean {
  const distance = Math.hypot(clientX - lastClick.clientX, clientY - lastClick.clientY);
  const isSecond = distance < NEAR && timeStamp - lastClick.timeStamp < BURST_MS;
  return isSecond && performance.now() - changedAt < WITHIN_MS;
}

/**
 * A browser takes a screen away at once: the second half of a double click would hit whatever lies
 * under the button that has gone.
 */
window.addEventListener(
  'click',
  (event) => {
    if (isMeantForScreenBefore(event)) {
      event.stopPropagation();
      event.preventDefault();
    } else {
      lastClick = event;
    }
  },
  true,
);

/** It would also select a word there. */
window.addEventListener(
  'mousedown',
  (event) => {
    if (isMeantForScreenBefore(event)) event.preventDefault();
  },
  true,
);

/** Whoever types in between has seen the new screen. */
window.addEventListener('keydown', () => (lastClick = NEVER), true);

export function noteScreenChange(): void {
  changedAt = performance.now();
}
