import type { LayoutChangeEvent, TextProps } from 'react-native';

import type { OnLines } from './types';

/**
 * Browsers report no lines, but a box for each piece of text on each line. A piece whose middle lies
 * below the line so far begins a new one; pieces of one line may differ in height.
 */
function topsOfLines(element: Element): number[] {
  const range = document.createRange();
  range.selectNodeContents(element);
  const tops: number[] = [];
  let bottom = -Infinity;
  for (const box of range.getClientRects()) {
    if (box.height === 0 || (box.top + box.bottom) / 2 < bottom) continue;
    tops.push(box.top);
    bottom = box.bottom;
  }
  return tops;
}

export const reportLines = (onLines: OnLines): Pick<TextProps, 'onLayout'> => ({
  onLayout({ nativeEvent }: LayoutChangeEvent) {
    const { target } = nativeEvent as unknown as { target: Element };
    const tops = topsOfLines(target);
    const [first = 0] = tops;
    const last = tops.at(-1) ?? 0;
    onLines(
      tops.length,
      tops.length > 1 ? (last - first) / (tops.length - 1) : nativeEvent.layout.height,
    );
  },
});
