import type { LayoutChangeEvent, TextProps } from 'react-native';

/**
 * Browsers report no lines, but a box for each piece of text on each line. A piece whose middle lies
 * below the line so far begins a new one; pieces of one line may differ in height.
 */
function countLines(element: Element): number {
  const range = document.createRange();
  range.selectNodeContents(element);
  let lines = 0;
  let bottom = -Infinity;
  for (const box of range.getClientRects()) {
    if (box.height === 0) continue;
    if ((box.top + box.bottom) / 2 >= bottom) {
      lines += 1;
      bottom = box.bottom;
    }
  }
  return lines;
}

export const reportLines = (onLines: (count: number) => void): Pick<TextProps, 'onLayout'> => ({
  onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
    const { target } = nativeEvent as unknown as { target: Element };
    onLines(countLines(target));
  },
});
