/** A mouse that moves less than this is pressing what lies under it. */
export const DRAGS_AFTER = 10;

const swallow = (event: Event) => {
  event.preventDefault();
  event.stopPropagation();
};

/** A browser ends a mouse drag with a click, which would open the item that was dragged. */
export function swallowNextClick(): void {
  window.addEventListener('click', swallow, { capture: true });
  setTimeout(() => window.removeEventListener('click', swallow, { capture: true }));
}

/** The strip that a mouse would drag here. Those that rest at whole pages turn them on their own. */
function stripAround(element: Element | null): Element | undefined {
  if (!element || element.matches('input, textarea')) return undefined;
  const { overflowX, scrollSnapType } = getComputedStyle(element);
  const scrolls = /auto|scroll/.test(overflowX) && element.scrollWidth > element.clientWidth;
  if (!scrolls) return stripAround(element.parentElement);
  return /mandatory/.test(scrollSnapType) ? undefined : element;
}

/** Most mice have no wheel for strips, and browsers let only fingers drag them. */
window.addEventListener('pointerdown', ({ pointerType, button, target, clientX }) => {
  const strip = pointerType === 'mouse' && button === 0 && stripAround(target as Element);
  if (!strip) return;
  const start = strip.scrollLeft;
  const listening = new AbortController();
  const { signal } = listening;
  let isDragged = false;

  const drag = (move: PointerEvent) => {
    const travel = move.clientX - clientX;
    isDragged ||= Math.abs(travel) >= DRAGS_AFTER;
    if (isDragged) strip.scrollLeft = start - travel;
  };
  const letGo = () => {
    listening.abort();
    if (isDragged) swallowNextClick();
  };
  window.addEventListener('pointermove', drag, { signal });
  window.addEventListener('pointerup', letGo, { signal });
  window.addEventListener('pointercancel', letGo, { signal });
  // The browser would carry a picture or a text away.
  window.addEventListener('dragstart', swallow, { signal, capture: true });
  window.addEventListener('selectstart', swallow, { signal, capture: true });
});
