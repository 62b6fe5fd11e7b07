import { useEffect, useEffectEvent, useRef, type CSSProperties } from 'react';

import { useReducedMotion } from '../reducedMotion';
import { followDrag, swallowNextClick } from './dragStrips';
import type { SwipeRowProps } from './swipeRowTypes';

/** A row that a finger or the mouse pushes aside. Keys that reach its action do so, too. */
export function SwipeRow({ action, isOpen, onOpenChange, children }: SwipeRowProps) {
  const front = useRef<HTMLDivElement>(null);
  const back = useRef<HTMLDivElement>(null);
  const isCalm = useReducedMotion();

  const place = (x: number, isMoving: boolean) => {
    const { style } = front.current!;
    style.transition = isMoving || isCalm ? 'none' : 'transform 0.2s ease-out';
    style.transform = x === 0 ? '' : `translateX(${x}px)`;
  };
  const placeAtRest = (isAside: boolean) => place(isAside ? -back.current!.offsetWidth : 0, false);

  const grasp = useEffectEvent((down: PointerEvent) => {
    if (down.button !== 0 || !down.isPrimary) return;
    // The pager around it would move along with a mouse.
    down.stopPropagation();
    const width = back.current!.offsetWidth;
    const start = isOpen ? -width : 0;
    let x = start;
    followDrag(down, {
      onMove(travel) {
        x = Math.min(0, Math.max(-width, start + travel));
        place(x, true);
      },
      onEnd(end) {
        // A press on a row that stands aside puts it back.
        if (end === 'dragged' || (end === 'pressed' && isOpen)) swallowNextClick();
        // When it is taken, the list around scrolls, and the row stays as it was.
        const isAside = end === 'taken' ? isOpen : end === 'dragged' && x < -width / 2;
        placeAtRest(isAside);
        if (isAside !== isOpen) onOpenChange(isAside);
      },
    });
  });
  useEffect(() => {
    const element = front.current!;
    const start = (down: PointerEvent) => grasp(down);
    element.addEventListener('pointerdown', start);
    return () => element.removeEventListener('pointerdown', start);
  }, []);
  const follow = useEffectEvent(placeAtRest);
  useEffect(() => follow(isOpen), [isOpen]);

  return (
    <div style={styles.row}>
      <div ref={front} style={styles.front}>
        {children}
      </div>
      <div
        ref={back}
        style={styles.back}
        onFocus={() => onOpenChange(true)}
        onBlur={() => onOpenChange(false)}
      >
        {action}
      </div>
    </div>
  );
}

const column = { display: 'flex', flexDirection: 'column' } as const;

const styles = {
  row: { ...column, position: 'relative', overflow: 'clip', isolation: 'isolate' },
  // Fingers that move along it are left to the row, others to the list.
  front: { ...column, position: 'relative', zIndex: 1, touchAction: 'pan-y' },
  back: { ...column, position: 'absolute', top: 0, bottom: 0, right: 0 },
} satisfies Record<string, CSSProperties>;
