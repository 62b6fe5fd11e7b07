import { useEffect, type RefObject } from 'react';
import type { View } from 'react-native';

/** Keeps the browser from carrying a picture away when the mouse drags what holds it. */
export function useMouseDrag(area: RefObject<View | null>): void {
  useEffect(() => {
    const element = area.current as unknown as HTMLElement | null;
    const stay = (event: Event) => event.preventDefault();
    element?.addEventListener('dragstart', stay);
    return () => element?.removeEventListener('dragstart', stay);
  }, [area]);
}

const swallow = (event: Event) => {
  event.preventDefault();
  event.stopPropagation();
};

/** A browser ends a mouse drag with a click, which would open the item that was dragged. */
export function swallowNextClick(): void {
  window.addEventListener('click', swallow, { capture: true });
  setTimeout(() => window.removeEventListener('click', swallow, { capture: true }));
}
