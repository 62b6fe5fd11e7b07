import { useEffect, type RefObject } from 'react';
import type { ScrollView } from 'react-native';

import { DRAGS_AFTER, swallowNextClick } from '@/platform/gestures/dragStrips';

/** For a strip that comes to rest at a whole step when a mouse lets it go. */
export function useMouseScroll(
  strip: RefObject<ScrollView | null>,
  step: number,
  isOn = true,
): void {
  useEffect(() => {
    const element = strip.current?.getScrollableNode() as HTMLElement | undefined;
    if (!element || !isOn) return;
    let release: (() => void) | undefined;
    const snapAgain = () => {
      element.style.scrollSnapType = '';
    };

    const grasp = (down: PointerEvent) => {
      if (down.pointerType !== 'mouse' || down.button !== 0) return;
      const start = element.scrollLeft;
      let isDragged = false;
      const drag = ({ clientX }: PointerEvent) => {
        const travel = clientX - down.clientX;
        if (!isDragged && Math.abs(travel) < DRAGS_AFTER) return;
        isDragged = true;
        element.style.scrollSnapType = 'none';
        element.scrollLeft = start - travel;
      };
      const letGo = ({ clientX }: PointerEvent) => {
        release?.();
        if (!isDragged) return;
        swallowNextClick();
        const travel = down.clientX - clientX;
        const steps = Math.abs(travel) > step / 6 ? Math.sign(travel) : 0;
        const end = element.scrollWidth - element.clientWidth;
        const x = Math.min(Math.max(start + steps * step, 0), end);
        // A scroll that leads nowhere tells no end.
        if (Math.abs(x - element.scrollLeft) < 1) return snapAgain();
        element.addEventListener('scrollend', snapAgain, { once: true });
        strip.current?.scrollTo({ x, animated: true });
      };
      release = () => {
        window.removeEventListener('pointermove', drag);
        window.removeEventListener('pointerup', letGo);
        window.removeEventListener('pointercancel', letGo);
      };
      window.addEventListener('pointermove', drag);
      window.addEventListener('pointerup', letGo);
      window.addEventListener('pointercancel', letGo);
    };
    const stay = (event: Event) => event.preventDefault();

    element.addEventListener('pointerdown', grasp);
    element.addEventListener('dragstart', stay);
    return () => {
      release?.();
      snapAgain();
      element.removeEventListener('pointerdown', grasp);
      element.removeEventListener('dragstart', stay);
    };
  }, [strip, step, isOn]);
}
