/*
 * Shows its children at full opacity as soon as they are wanted, and keeps them mounted through a
 * fade of 100 ms once they are not.
 */
import { useEffect, useState, type ReactNode } from 'react';
import { Animated } from 'react-native';

import { hasNativeDriver } from '@/platform/hasNativeDriver';

interface Props {
  isShown: boolean;
  children: ReactNode;
}

const FADE_MS = 100;

/** Is there at once, and fades when it goes. */
export function FadeAway({ isShown, children }: Props) {
  const [opacity] = useState(() => new Animated.Value(1));
  const [isDrawn, setDrawn] = useState(isShown);
  if (isShown && !isDrawn) setDrawn(true);

  useEffect(() => {
    if (isShown) return opacity.setValue(1);
    const fading = Animated.timing(opacity, {
      toValue: 0,
      duration: FADE_MS,
      useNativeDriver: hasNativeDriver,
    });
    fading.start(({ finished }) => finished && setDrawn(false));
    // Shown again in the middle of a fade, this stops it: `finished` is then false and the
    // children stay mounted.
    return () => fading.stop();
  }, [isShown, opacity]);

  return isDrawn && <Animated.View style={{ opacity }}>{children}</Animated.View>;
}
