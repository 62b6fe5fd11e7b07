import { PixelRatio, type TextProps } from 'react-native';

import type { OnLines } from './types';

/** Props for a `<Text>` that reports the lines of its content, now and after each change. */
export const reportLines = (onLines: OnLines): Pick<TextProps, 'onTextLayout'> => ({
  onTextLayout: ({ nativeEvent: { lines } }) =>
    onLines(
      lines.map(({ text }) => text.trim() !== ''),
      // The person's setting enlarges what a style asks for.
      (lines[0]?.height ?? 0) / PixelRatio.getFontScale(),
    ),
});
