import type { ImageStyle } from 'expo-image';
import type { ImageRequireSource, StyleProp } from 'react-native';

/** A packaged picture that stands in many rows of a list. */
export interface SmallPictureProps {
  source: ImageRequireSource;
  /** Draws only its outline, in white. */
  isWhite?: boolean;
  style?: StyleProp<ImageStyle>;
}
