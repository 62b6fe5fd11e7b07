import { useEffect } from 'react';
import { Text, type StyleProp, type TextStyle } from 'react-native';

import { announceAlert } from '@/platform/announce/announce';

interface Props {
  children: string | undefined;
  style?: StyleProp<TextStyle>;
}

/** What went wrong or has just been done: screen readers say it as soon as it shows. */
export function AlertText({ children, style }: Props) {
  useEffect(() => announceAlert(children), [children]);
  return (
    <Text accessibilityRole="alert" style={style}>
      {children}
    </Text>
  );
}
