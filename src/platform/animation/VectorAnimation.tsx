/*
 * Plays a document with the Lottie player for phones, which is loaded only when an animation first
 * needs it. Until both are there, an empty view holds the place.
 */
import type { AnimationObject } from 'lottie-react-native';
import { Animated, StyleSheet, View } from 'react-native';

import { useReducedMotion } from '../reducedMotion';
import type { VectorAnimationProps } from './types';
import { useDocument } from './useDocument';

const loadPlayer = () =>
  import('lottie-react-native').then(({ default: LottieView }) =>
    Animated.createAnimatedComponent(LottieView),
  );
/**
 * Shared by all animations, so the player is imported and wrapped once.
 */
let player: ReturnType<typeof loadPlayer> | undefined;

/** Plays a vector animation. Its place keeps its size while the document loads. */
export function VectorAnimation({ source, loop = true, progress, style }: VectorAnimationProps) {
  const loaded = useDocument(source, () => (player ??= loadPlayer()));
  // With `progress` the caller decides on the frame, so the player neither starts by itself nor
  // loops.
  const isHeld = progress !== undefined;
  // Reduced motion ends the looping only: an animation that isn't held still plays through once.
  const isStill = useReducedMotion();
  return (
    <View pointerEvents="none" style={style}>
      {loaded && (
        <loaded.player
          source={loaded.document as AnimationObject}
          autoPlay={!isHeld}
          loop={loop && !isHeld && !isStill}
          progress={progress}
          resizeMode="contain"
          style={styles.fill}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { width: '100%', height: '100%' } });
