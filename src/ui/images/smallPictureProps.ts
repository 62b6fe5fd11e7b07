import type { ImageStyle } from 'expo-image';
import type { ImageRequireSource, StyleProp } from 'react-native';

/** A packaged picture that stands in many rows of a list. */
export interface SmallPictureProps {
  source: ImageRequireSource;
  /** What it says, unless a text beside it does. */
  label?: string;
  /** Draws only its outline, in white. */
  isWhite?: boolean;
  style?: StyleProp<ImageStyle>;
}
