import { useEffect, type RefObject } from 'react';
import type { View } from 'react-native';

const swallow = (event: Event) => {
  event.preventDefault();
  event.stopPropagation();
};

/** Keeps the browser from carrying a picture away, which would end the drag of what holds it. */
export function useMouseDrag(area: RefObject<View | null>): void {
  useEffect(() => {
    const element = area.current as unknown as HTMLElement | null;
    element?.addEventListener('dragstart', swallow);
    return () => element?.removeEventListener('dragstart', swallow);
  }, [area]);
}

/** A browser ends a mouse drag with a click, which would open the item that was dragged. */
export function swallowNextClick(): void {
  window.addEventListener('click', swallow, { capture: true });
  setTimeout(() => window.removeEventListener('click', swallow, { capture: true }));
}
