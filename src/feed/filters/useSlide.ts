import { useEffect, useEffectEvent, useState } from 'react';
import { Animated } from 'react-native';

import { announceAnimation } from '@/core/afterInteractions';
import { percentOfWidth } from '@/core/tables/windowShare';
import { hasNativeDriver } from '@/platform/hasNativeDriver';

const SLIDE_MS = 250;

/**
 * The style of something that fades in from the left when it is first drawn, and out to the right when
 * it isn't wanted any more. `onGone` then takes it away.
 */
export function useSlide(isWanted: boolean, onGone: () => void) {
  const [progress] = useState(() => new Animated.Value(0));
  const leave = useEffectEvent(() => onGone());
  useEffect(() => {
    announceAnimation(SLIDE_MS);
    const slide = Animated.timing(progress, {
      toValue: isWanted ? 1 : 2,
      duration: SLIDE_MS,
      useNativeDriver: hasNativeDriver,
    });
    slide.start(({ finished }) => {
      if (finished && !isWanted) leave();
    });
    return () => slide.stop();
  }, [progress, isWanted]);

  const along = (outputRange: number[]) =>
    progress.interpolate({ inputRange: [0, 1, 2], outputRange });
  const way = percentOfWidth(25);
  return { opacity: along([0, 1, 0]), transform: [{ translateX: along([-way, 0, way]) }] };
}
