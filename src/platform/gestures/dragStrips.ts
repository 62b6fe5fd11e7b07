/** A mouse that moves less than this is pressing what lies under it. */
const DRAGS_AFTER = 10;

const swallow = (event: Event) => {
  event.preventDefault();
  event.stopPropagation();
};

/** A browser ends a mouse drag with a click, which would open the item that was dragged. */
export function swallowNextClick(): void {
  window.addEventListener('click', swallow, { capture: true });
  setTimeout(() => window.removeEventListener('click', swallow, { capture: true }));
}

interface Drag {
  /** How far to the right the pointer has come by now. Told only once it is no mere press. */
  onMove: (travel: number) => void;
  /** "taken": the browser has begun to scroll something else with it. */
  onEnd: (end: 'dragged' | 'pressed' | 'taken') => void;
}

/** Follows a pointer that has just gone down until it is let go, or what this returns is called. */
export function followDrag({ clientX: start }: PointerEvent, { onMove, onEnd }: Drag): () => void {
  const listening = new AbortController();
  const { signal } = listening;
  let isDragged = false;
  const move = ({ clientX }: PointerEvent) => {
    isDragged ||= Math.abs(clientX - start) >= DRAGS_AFTER;
    if (isDragged) onMove(clientX - start);
  };
  const end = (how: Parameters<Drag['onEnd']>[0]) => {
    listening.abort();
    onEnd(how);
  };
  window.addEventListener('pointermove', move, { signal });
  window.addEventListener('pointerup', () => end(isDragged ? 'dragged' : 'pressed'), { signal });
  window.addEventListener('pointercancel', () => end('taken'), { signal });
  // The browser would carry a picture or a text away.
  window.addEventListener('dragstart', swallow, { signal, capture: true });
  window.addEventListener('selectstart', swallow, { signal, capture: true });
  return () => listening.abort();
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
window.addEventListener('pointerdown', (down) => {
  const { pointerType, button, target } = down;
  const strip = pointerType === 'mouse' && button === 0 && stripAround(target as Element);
  if (!strip) return;
  const start = strip.scrollLeft;
  followDrag(down, {
    onMove(travel) {
      strip.scrollLeft = start - travel;
    },
    onEnd(end) {
      if (end === 'dragged') swallowNextClick();
    },
  });
});
