import { useRef } from 'react';
import type { LayoutChangeEvent, LayoutRectangle } from 'react-native';

import { isTyping } from '@/platform/keyboard/keyboard';

/**
 * A browser brings the focused field into view by itself, but not again when a keyboard or a lower
 * window takes room from the form: this does, with the `room` that the field needs below it. Spread
 * the result over the scroll area.
 */
export function useFieldInView(room: number) {
  const height = useRef(0);
  return {
    onLayout({ nativeEvent }: LayoutChangeEvent) {
      // The browser's event knows its element.
      const { layout, target } = nativeEvent as { layout: LayoutRectangle; target?: Element };
      const isLower = layout.height < height.current;
      height.current = layout.height;
      const field = document.activeElement;
      if (!isLower || !field || !target?.contains(field) || !isTyping()) return;
      const area = target.getBoundingClientRect();
      const { top, bottom } = field.getBoundingClientRect();
      // The beginning of a high field stays in view.
      const missing = Math.min(bottom + room - area.bottom, top - area.top);
      if (missing > 0) target.scrollTop += missing;
    },
  };
}
