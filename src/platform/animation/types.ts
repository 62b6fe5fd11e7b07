import type { Animated, StyleProp, ViewStyle } from 'react-native';

export interface VectorAnimationProps {
  /** Fetches the Lottie document. Must be the same function at every drawing. */
  source: () => Promise<{ default: object }>;
  /** Over and over, unless somebody wants less motion. */
  loop?: boolean;
  /**
   * Holds the animation at this share of its length instead of playing it. An animated value moves
   * it; run that value without the native driver.
   */
  progress?: number | Animated.Value;
  style?: StyleProp<ViewStyle>;
}
