/*
 * Lets a mouse drag a strip that the browser scrolls itself. Pressing the main button starts a
 * drag that moves the strip directly with snapping off; letting go scrolls smoothly to a whole
 * step, and snapping returns once that scroll has ended.
 */
import { useEffect, type RefObject } from 'react';
import type { ScrollView } from 'react-native';

import { followDrag, swallowNextClick } from '@/platform/gestures/dragStrips';

const QUIET_MS = 200;

/** Safari before 26.2 never says that a scroll has ended: there it has once nothing moves for a while. */
function afterScroll(element: HTMLElement, listener: () => void): void {
  if ('onscrollend' in window) {
    element.addEventListener('scrollend', listener, { once: true });
    return;
  }
  // Each scroll event starts the wait again, so the listener runs 200 ms after the last one.
  let timer: ReturnType<typeof setTimeout>;
  const wait = () => {
    clearTimeout(timer);
    timer = setTimeout(() => {
      element.removeEventListener('scroll', wait);
      listener();
    }, QUIET_MS);
  };
  element.addEventListener('scroll', wait);
}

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
    // Remembered before a drag overwrites it, so that snapAgain can put it back.
    const { scrollSnapType } = element.style;
    const snapAgain = () => {
      element.style.scrollSnapType = scrollSnapType;
    };

    const grasp = (down: PointerEvent) => {
      if (down.pointerType !== 'mouse' || down.button !== 0) return;
      const start = element.scrollLeft;
      let way = 0;
      release = followDrag(down, {
        onMove(travel) {
          way = -travel;
          // With snapping on, the browser could pull the strip back to a page while the mouse
          // moves it.
          element.style.scrollSnapType = 'none';
          element.scrollLeft = start + way;
        },
        onEnd(end) {
          if (end === 'pressed') return;
          swallowNextClick();
          // However long the drag, it turns one step at most. With steps of 400, dragging 100 to
          // the left from 0 passes the 66.7 needed and leads to 400.
          const steps = Math.abs(way) > step / 6 ? Math.sign(way) : 0;
          const last = element.scrollWidth - element.clientWidth;
          const x = Math.min(Math.max(start + steps * step, 0), last);
          // A scroll that leads nowhere tells no end.
          if (Math.abs(x - element.scrollLeft) < 1) return snapAgain();
          afterScroll(element, snapAgain);
          strip.current?.scrollTo({ x, animated: true });
        },
      });
    };

    element.addEventListener('pointerdown', grasp);
    // Gives up a drag still under way and restores snapping, as the strip may live on with another
    // step.
    return () => {
      release?.();
      snapAgain();
      element.removeEventListener('pointerdown', grasp);
    };
  }, [strip, step, isOn]);
}
