import type { TextProps } from 'react-native';

/** Props for a `<Text>` that reports how many lines its content takes, now and after each change. */
export const reportLines = (onLines: (count: number) => void): Pick<TextProps, 'onTextLayout'> => ({
  onTextLayout: ({ nativeEvent }) => onLines(nativeEvent.lines.length),
});
