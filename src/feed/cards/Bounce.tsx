/*
 * Moves its children up and down by running a chain of timed animations on one offset while `isOn`
 * holds. Turning it off, changing the height or unmounting stops the chain and puts the offset
 * back to 0.
 */
import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';

import { hasNativeDriver } from '@/platform/hasNativeDriver';
import { useReducedMotion } from '@/platform/reducedMotion';

interface Props {
  /** Turning on begins. */
  isOn: boolean;
  /** How far up. */
  height: number;
  onEnd?: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

const ONE_WAY = 500;
const WAYS = 10;

/** Draws attention to a button for five seconds. */
export function Bounce({ isOn, height, onEnd, style, children }: Props) {
  const [offset] = useState(() => new Animated.Value(0));
  const isStill = useReducedMotion();
  // Reads the latest `onEnd` without being a dependency of the effect, so a new callback doesn't
  // restart the bouncing.
  const end = useEffectEvent(() => onEnd?.());

  useEffect(() => {
    if (!isOn) return;
    // Even steps go up and odd ones return: 10 steps of 500 ms make 5000 ms. With reduced motion
    // each step aims at 0, so nothing moves but `onEnd` still comes after the same time.
    const ways = Array.from({ length: WAYS }, (_, way) =>
      Animated.timing(offset, {
        toValue: way % 2 === 0 && !isStill ? -height : 0,
        duration: ONE_WAY,
        useNativeDriver: hasNativeDriver,
      }),
    );
    const bouncing = Animated.sequence(ways);
    // `finished` is false when the cleanup stops the chain, so an interrupted run doesn't call
    // `onEnd`.
    bouncing.start(({ finished }) => finished && end());
    return () => {
      bouncing.stop();
      offset.setValue(0);
    };
  }, [isOn, isStill, height, offset]);

  return (
    <Animated.View style={[style, { transform: [{ translateY: offset }] }]}>
      {children}
    </Animated.View>
  );
}
