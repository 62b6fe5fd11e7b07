import { useEffect, useEffectEvent, useState } from 'react';
import { Animated } from 'react-native';

import { hasNativeDriver } from '@/platform/hasNativeDriver';

interface Move extends Omit<Animated.TimingAnimationConfig, 'toValue' | 'useNativeDriver'> {
  /** Where it begins, if not at the first number. */
  from?: number;
  /** False for what the native side can't move, such as a width. */
  useNativeDriver?: boolean;
}

/** A value that moves to each new number in place of a jump. */
export function useMoveTo(target: number, { from = target, ...how }: Move): Animated.Value {
  const [value] = useState(() => new Animated.Value(from));
  const moveTo = useEffectEvent((toValue: number) =>
    Animated.timing(value, { useNativeDriver: hasNativeDriver, ...how, toValue }),
  );
  useEffect(() => {
    const move = moveTo(target);
    move.start();
    return () => move.stop();
  }, [target]);
  return value;
}
