/*
 * Draws the heart of a like button, with one picture for liked and another for not. The picture
 * changes at once with `isLiked`; the effect only adds the beat.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { hasNativeDriver } from '@/platform/hasNativeDriver';
import { useReducedMotion } from '@/platform/reducedMotion';
import { SmallPicture } from '@/ui/images/SmallPicture';

/**
 * For one half of the beat, which so lasts 500 ms.
 */
const ONE_WAY = { duration: 250, useNativeDriver: hasNativeDriver };

/** The heart beats once when the like comes or goes. */
export function LikeHeart({ isLiked }: { isLiked: boolean }) {
  const [scale] = useState(() => new Animated.Value(1));
  // The value last acted on. It starts as the first one given, so a heart that is liked when it
  // appears doesn't beat.
  const drawn = useRef(isLiked);
  const isStill = useReducedMotion();

  useEffect(() => {
    if (drawn.current === isLiked) return;
    // Noted before the look at `isStill`: otherwise a like given under reduced motion would beat
    // later, when that setting changes.
    drawn.current = isLiked;
    if (isStill) return;
    Animated.sequence([
      Animated.timing(scale, { toValue: 1.5, ...ONE_WAY }),
      Animated.timing(scale, { toValue: 1, ...ONE_WAY }),
    ]).start();
  }, [isLiked, isStill, scale]);

  return (
    <Animated.View style={{ transform: [{ scale }] }}>
      <SmallPicture
        source={isLiked ? imageRegistry.imgHeartForLiked : imageRegistry.heartProfile}
        style={styles.heart}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({ heart: { width: fontRatio(14), height: fontRatio(14) } });
