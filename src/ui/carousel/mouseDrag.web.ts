import { useEffect, type RefObject } from 'react';
import type { View } from 'react-native';

export { swallowNextClick } from '@/platform/gestures/dragStrips';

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
