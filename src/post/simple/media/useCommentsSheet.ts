/*
 * Keeps the comments at one of three resting points and moves their upper edge between them. The
 * edge is an animated value, while React state holds only the point, whether it rests and whether
 * it hides the post. Drags, direct moves and the keyboard all end in `slideTo`.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, Easing, Platform } from 'react-native';

import { dismissKeyboard, onKeyboardChange } from '@/platform/keyboard/keyboard';

import { CLOSED_TOP, HALF_TOP, pointAfterDrag, type SheetPoint } from './sheetPoints';

const MOVE_MS = 280;
const AFTER_KEYBOARD_MS = 100;

/**
 * Where the comments stand over the photos. What follows them hangs on `top`, their upper edge, so
 * that nothing is drawn again while they move. The keyboard pushes them up as far as they go.
 */
export function useCommentsSheet(isVisible: boolean, topInset: number) {
  const [top] = useState(() => new Animated.Value(CLOSED_TOP));
  const [state, setState] = useState<{ point: SheetPoint; isStill: boolean; hidesPost: boolean }>({
    point: 'closed',
    isStill: true,
    hidesPost: false,
  });
  const { point, isStill } = state;
  const tops = { closed: CLOSED_TOP, half: HALF_TOP, full: topInset };
  /** By the keyboard, from half the way. */
  const isPushedUp = useRef(false);

  // `hidesPost` turns true only on arrival, stays so between half and full, and is cleared as soon
  // as closing begins, so the post is there while the sheet leaves.
  function slideTo(next: SheetPoint): void {
    setState(({ hidesPost }) => ({
      point: next,
      isStill: false,
      hidesPost: hidesPost && next !== 'closed',
    }));
    Animated.timing(top, {
      toValue: tops[next],
      duration: MOVE_MS,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: Platform.OS !== 'web',
    }).start(({ finished }) => {
      // A slide that is interrupted ends with `finished` false and must not settle the state: the
      // newer movement does that.
      if (finished) setState({ point: next, isStill: true, hidesPost: next !== 'closed' });
    });
  }

  function moveTo(next: SheetPoint): void {
    isPushedUp.current = false;
    slideTo(next);
    if (next === 'closed') dismissKeyboard();
  }

  // A sheet that is already full is not marked as pushed, so it stays up when the keyboard goes.
  function extend(): void {
    if (point === 'full') return;
    isPushedUp.current = true;
    slideTo('full');
  }

  const follow = useEffectEvent((isKeyboardUp: boolean) => {
    if (isKeyboardUp) return extend();
    if (isPushedUp.current) moveTo('half');
  });
  useEffect(() => {
    if (!isVisible) return;
    let timer: ReturnType<typeof setTimeout>;
    const stop = onKeyboardChange(({ height }) => {
      clearTimeout(timer);
      // The newest height replaces a waiting one, so quick changes lead to one move.
      timer = setTimeout(() => follow(height > 0), height > 0 ? AFTER_KEYBOARD_MS : 0);
    });
    return () => {
      stop();
      clearTimeout(timer);
    };
  }, [isVisible]);

  return {
    ...state,
    top,
    moveTo,
    /** Somebody writes, which takes room. */
    extend,
    // Travel counts from the resting point, not from the last call. With a half point of 320 and
    // an inset of 40, a travel of -400 gives -80 and is held at 40.
    drag(travel: number): void {
      if (isStill) setState({ ...state, isStill: false });
      top.setValue(Math.min(CLOSED_TOP, Math.max(topInset, tops[point] + travel)));
    },
    release: (travel: number): void => moveTo(pointAfterDrag(point, travel)),
  };
}

export type Sheet = ReturnType<typeof useCommentsSheet>;
