import { Pressable, type StyleProp, type ViewStyle } from 'react-native';

import { useOwnPress } from './useOwnPress';

interface Props {
  onPress: () => void;
  disabled?: boolean;
  style: StyleProp<ViewStyle>;
}

/** What a pop-up leaves free of the page: a touch there closes it. Keys and screen readers have the close button. */
export const Veil = ({ onPress, ...props }: Props) => (
  <Pressable {...props} aria-hidden tabIndex={-1} onPress={useOwnPress(onPress)} />
);
