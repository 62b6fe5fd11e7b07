import { useState } from 'react';
import { Animated } from 'react-native';

import { hasNativeDriver } from '@/platform/hasNativeDriver';

const FADE_MS = 200;

/** What lies over the photos goes with a tap on them, and comes back with the next. */
export function useTapFade() {
  const [opacity] = useState(() => new Animated.Value(1));
  const [isGone, setIsGone] = useState(false);

  const fadeTo = (toValue: 0 | 1) =>
    Animated.timing(opacity, {
      toValue,
      duration: FADE_MS,
      useNativeDriver: hasNativeDriver,
    });
  return {
    opacity,
    isGone,
    toggle(): void {
      setIsGone(false);
      if (isGone) fadeTo(1).start();
      else fadeTo(0).start(({ finished }) => finished && setIsGone(true));
    },
  };
}
