import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { announceAnimation } from '@/core/afterInteractions';
import { useRoom } from '@/core/tables/room';
import { hasNativeDriver } from '@/platform/hasNativeDriver';
import { dismissKeyboard, onKeyboardChange } from '@/platform/keyboard/keyboard';

import { pointAfterDrag, type SheetPoint, type SheetTops } from './sheetPoints';

const MOVE_MS = 280;
const AFTER_KEYBOARD_MS = 100;

interface Options extends SheetTops {
  /** Of a page in view: the others leave the keyboard alone. */
  isVisible: boolean;
}

/**
 * Where a `DraggedSheet` stands. What follows it hangs on `top`, its upper edge, so that nothing is
 * drawn again while it moves. The keyboard pushes it up as far as it goes, and a turned phone has room
 * for nothing else:
 *
 *     const sheet = useDraggedSheet({ isVisible, open: percentOfHeight(40), full: insets.top });
 *     <DraggedSheet sheet={sheet}>{rows}</DraggedSheet>
 *     sheet.moveTo('open');
 */
export function useDraggedSheet({ isVisible, ...upright }: Options) {
  const { isTurned, height: closed } = useRoom();
  const insets = useSafeAreaInsets();
  const [top] = useState(() => new Animated.Value(closed));
  const [state, setState] = useState<{ point: SheetPoint; isStill: boolean; isUp: boolean }>({
    point: 'closed',
    isStill: true,
    isUp: false,
  });
  const { point, isStill } = state;
  const { open, full } = isTurned ? { open: insets.top, full: insets.top } : upright;
  const tops = { closed, open, full };
  /** By the keyboard, from where it was open. */
  const isPushedUp = useRef(false);

  function slideTo(next: SheetPoint): void {
    setState(({ isUp }) => ({ point: next, isStill: false, isUp: isUp && next !== 'closed' }));
    announceAnimation(MOVE_MS);
    Animated.timing(top, {
      toValue: tops[next],
      duration: MOVE_MS,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: hasNativeDriver,
    }).start(({ finished }) => {
      if (finished) setState({ point: next, isStill: true, isUp: next !== 'closed' });
    });
  }

  function moveTo(next: SheetPoint): void {
    isPushedUp.current = false;
    slideTo(next);
    if (next === 'closed') dismissKeyboard();
  }

  function extend(): void {
    if (point === 'full' || full === open) return;
    isPushedUp.current = true;
    slideTo('full');
  }

  const follow = useEffectEvent((isKeyboardUp: boolean) => {
    if (isKeyboardUp) return extend();
    if (isPushedUp.current) moveTo('open');
  });
  useEffect(() => {
    if (!isVisible) return;
    let timer: ReturnType<typeof setTimeout>;
    const stop = onKeyboardChange(({ height }) => {
      clearTimeout(timer);
      timer = setTimeout(() => follow(height > 0), height > 0 ? AFTER_KEYBOARD_MS : 0);
    });
    return () => {
      stop();
      clearTimeout(timer);
    };
  }, [isVisible]);

  return {
    /** Where it rests, or is going to. */
    point,
    isStill,
    /** It leaves nothing of its page in sight: wrap that in `Covered`. */
    coversPage: point !== 'closed' && tops[point] <= insets.top,
    /** It has come up, and isn't on its way down. */
    isUp: state.isUp,
    isVisible,
    tops,
    top,
    moveTo,
    /** Somebody writes, which takes room. */
    extend,
    drag(travel: number): void {
      if (isStill) setState({ ...state, isStill: false });
      top.setValue(Math.min(closed, Math.max(full, tops[point] + travel)));
    },
    release: (travel: number): void => moveTo(pointAfterDrag(point, travel, tops)),
  };
}

export type Sheet = ReturnType<typeof useDraggedSheet>;
