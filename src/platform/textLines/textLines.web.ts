import type { LayoutChangeEvent, TextProps } from 'react-native';

import type { OnLines } from './types';

interface Line {
  top: number;
  isWritten: boolean;
}

/**
 * Browsers report no lines, but a box for each piece of text on each line. A piece whose middle lies
 * below the line so far begins a new one; pieces of one line may differ in height. A line break has a
 * box without width.
 */
function linesOf(element: Element): Line[] {
  const range = document.createRange();
  range.selectNodeContents(element);
  const lines: Line[] = [];
  let bottom = -Infinity;
  for (const box of range.getClientRects()) {
    if (box.height === 0) continue;
    if ((box.top + box.bottom) / 2 >= bottom) {
      lines.push({ top: box.top, isWritten: false });
      bottom = box.bottom;
    }
    if (box.width > 0) lines.at(-1)!.isWritten = true;
  }
  return lines;
}

export const reportLines = (onLines: OnLines): Pick<TextProps, 'onLayout'> => ({
  onLayout({ nativeEvent }: LayoutChangeEvent) {
    const { target } = nativeEvent as unknown as { target: Element };
    const lines = linesOf(target);
    const distance = (lines.at(-1)?.top ?? 0) - (lines[0]?.top ?? 0);
    onLines(
      lines.map(({ isWritten }) => isWritten),
      lines.length > 1 ? distance / (lines.length - 1) : nativeEvent.layout.height,
    );
  },
});
