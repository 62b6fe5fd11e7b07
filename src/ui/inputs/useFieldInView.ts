import { useEffect, useEffectEvent, useRef } from 'react';
import { Dimensions, Platform, TextInput, type ScrollView, type View } from 'react-native';

import { onKeyboardChange } from '@/platform/keyboard/keyboard';
import type { KeyboardChange } from '@/platform/keyboard/types';

/**
 * On an iPhone the system keeps the focused field clear of the keyboard, but knows nothing of the
 * footer on top of it: this scrolls on by `room`, and back when the keyboard closes. Android needs
 * none of it. Spread the result over the scroll area.
 */
export function useFieldInView(room: number) {
  const area = useRef<ScrollView>(null);
  const content = useRef<View>(null!);
  /** Where the user has scrolled to; what the keyboard does to the form doesn't count. */
  const resting = useRef(0);
  const dragging = useRef(false);

  const follow = useEffectEvent((keyboard: KeyboardChange) => {
    if (keyboard.height === 0) {
      // A drag closes the keyboard too, and is told of a moment later.
      requestAnimationFrame(() => {
        if (!dragging.current) area.current?.scrollTo({ y: resting.current });
      });
      return;
    }
    const keyboardTop = Dimensions.get('screen').height - keyboard.height;
    area.current?.getNativeScrollRef()?.measureInWindow((_x, areaTop) => {
      TextInput.State.currentlyFocusedInput()?.measureLayout(
        content.current,
        (_left, top, _width, height) => {
          const needed = top + height + room - (keyboardTop - areaTop);
          if (needed > resting.current) area.current?.scrollTo({ y: needed });
        },
      );
    });
  });

  useEffect(
    () => (Platform.OS === 'ios' ? onKeyboardChange((keyboard) => follow(keyboard)) : undefined),
    [],
  );

  if (Platform.OS !== 'ios') return {};
  return {
    ref: area,
    innerViewRef: content,
    automaticallyAdjustKeyboardInsets: true,
    bounces: false,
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
