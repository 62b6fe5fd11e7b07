import type { TextProps } from 'react-native';

import type { OnLines } from './types';

/** Props for a `<Text>` that reports the lines of its content, now and after each change. */
export const reportLines = (onLines: OnLines): Pick<TextProps, 'onTextLayout'> => ({
  onTextLayout: ({ nativeEvent: { lines } }) =>
    onLines(
      lines.map(({ text }) => text.trim() !== ''),
      lines[0]?.height ?? 0,
    ),
});
