import type { StyleProp, ViewStyle } from 'react-native';

export interface VideoFrameProps {
  uri: string;
  /** "cover" fills the box and crops what doesn't fit. */
  fit?: 'cover' | 'contain';
  style?: StyleProp<ViewStyle>;
}
