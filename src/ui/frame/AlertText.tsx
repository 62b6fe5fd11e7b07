import { Text, type StyleProp, type TextStyle } from 'react-native';

import { useAnnounced } from '@/platform/announce';

interface Props {
  children: string | undefined;
  style?: StyleProp<TextStyle>;
}

/** What went wrong or has just been done: screen readers say it as soon as it shows. */
export function AlertText({ children, style }: Props) {
  useAnnounced(children);
  return (
    <Text accessibilityRole="alert" accessibilityLiveRegion="polite" style={style}>
      {children}
    </Text>
  );
}
