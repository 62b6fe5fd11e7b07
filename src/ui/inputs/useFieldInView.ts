import { useEffect, useEffectEvent, useRef } from 'react';
import {
  Dimensions,
  Platform,
  TextInput,
  type LayoutChangeEvent,
  type ScrollView,
  type View,
} from 'react-native';

import { useRoom } from '@/core/tables/room';
import { onKeyboardChange } from '@/platform/keyboard/keyboard';
import type { KeyboardChange } from '@/platform/keyboard/types';

/**
 * Phones keep the focused field clear of the keyboard, but know nothing of the `room` that it needs
 * below it, for a footer or for suggestions: this scrolls on by it, and on an iPhone back when the
 * keyboard closes. On a turned phone the field itself comes first. Spread the result over the scroll
 * area.
 */
export function useFieldInView(room: number) {
  const { isTurned } = useRoom();
  const area = useRef<ScrollView>(null);
  const content = useRef<View>(null!);
  /** Where the user has scrolled to; what the keyboard does to the form doesn't count. */
  const resting = useRef(0);
  const dragging = useRef(false);
  const height = useRef(0);

  /** Of the area, `visible` is what the keyboard leaves. */
  const bringIntoView = (visible: number) =>
    TextInput.State.currentlyFocusedInput()?.measureLayout(
      content.current,
      (_left, top, _width, fieldHeight) => {
        const spare = Math.max(0, visible - fieldHeight);
        const needed = top + fieldHeight + (isTurned ? Math.min(room, spare) : room) - visible;
        if (needed > resting.current) area.current?.scrollTo({ y: needed });
      },
    );

  const follow = useEffectEvent((keyboard: KeyboardChange) => {
    if (keyboard.height === 0) {
      // A drag closes the keyboard too, and is told of a moment later.
      requestAnimationFrame(() => {
        if (!dragging.current) area.current?.scrollTo({ y: resting.current });
      });
      return;
    }
    const keyboardTop = Dimensions.get('screen').height - keyboard.height;
    area.current
      ?.getNativeScrollRef()
      ?.measureInWindow((_x, areaTop) => bringIntoView(keyboardTop - areaTop));
  });

  useEffect(
    () => (Platform.OS === 'ios' ? onKeyboardChange((keyboard) => follow(keyboard)) : undefined),
    [],
  );

  return {
    ref: area,
    innerViewRef: content,
    automaticallyAdjustKeyboardInsets: true,
    bounces: false,
    // An Android form gets lower when the keyboard opens.
    onLayout: ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
      if (Platform.OS === 'android' && layout.height < height.current) {
        bringIntoView(layout.height);
      }
      height.current = layout.height;
    },
    onScrollBeginDrag: () => {
      dragging.current = true;
    },
    onScrollEndDrag: rest,
    onMomentumScrollEnd: rest,
  };

  function rest(event: { nativeEvent: { contentOffset: { y: number } } }) {
    dragging.current = false;
    resting.current = event.nativeEvent.contentOffset.y;
  }
}
