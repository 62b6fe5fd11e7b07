import { useState } from 'react';
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';

interface Props {
  onPress: () => void;
  disabled?: boolean;
  style: StyleProp<ViewStyle>;
}

/** The second half of a double tap on what opened the pop-up. */
const SECOND_TAP_MS = 300;

/** What a pop-up leaves free of the page: a touch there closes it. Keys and screen readers have the close button. */
export function Veil({ onPress, ...props }: Props) {
  const [shownAt] = useState(() => Date.now());
  return (
    <Pressable
      {...props}
      aria-hidden
      tabIndex={-1}
      onPress={() => {
        if (Date.now() - shownAt >= SECOND_TAP_MS) onPress();
      }}
    />
  );
}
