import type { Animated, StyleProp, ViewStyle } from 'react-native';

export interface VectorAnimationProps {
  /** Fetches the Lottie document. Must be the same function at every drawing. */
  source: () => Promise<{ default: object }>;
  /** Starts by itself. Without it the first frame stands still. */
  autoPlay?: boolean;
  loop?: boolean;
  /** 1 is the document's own speed. */
  speed?: number;
  /**
   * Holds the animation at this share of its length instead of playing it. An animated value moves
   * it; run that value without the native driver.
   */
  progress?: number | Animated.Value;
  /** Runs at the end of an animation that doesn't loop, or at once when it cannot be played. */
  onFinish?: () => void;
  /** "cover" fills the box and crops what doesn't fit. */
  fit?: 'contain' | 'cover';
  style?: StyleProp<ViewStyle>;
}
