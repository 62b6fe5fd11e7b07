/*
 * Runs one 250 ms animation from 0 to 1 after mounting and derives both the opacity and the
 * sideways shift from that single value, so the two stay in step.
 */
import { useEffect, useState } from 'react';
import { Animated, Platform } from 'react-native';

import { announceAnimation } from '@/core/afterInteractions';
import { percentOfWidth } from '@/core/tables/windowShare';

const SLIDE_MS = 250;

/** The style of something that fades in from the left when it is first drawn. */
export function useSlideIn() {
  // Made once by the state initialiser, so a re-render keeps the running value.
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    announceAnimation(SLIDE_MS);
    const slide = Animated.timing(progress, {
      toValue: 1,
      duration: SLIDE_MS,
      useNativeDriver: Platform.OS !== 'web',
    });
    slide.start();
    return () => slide.stop();
  }, [progress]);

  const translateX = progress.interpolate({
    inputRange: [0, 1],
    outputRange: [-percentOfWidth(25), 0],
  });
  return { opacity: progress, transform: [{ translateX }] };
}
