/*
 * Animates an element into its place after a delay. A timer marks the start and runs progress from
 * 0 to 1, and the entrance chosen by name turns that one value into a scale or a shift. Only
 * opacity, touch handling and transform change, none of which affects the layout around it.
 */
import { useEffect, useState, type ReactNode } from 'react';
import { Animated, Easing, View } from 'react-native';

import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { hasNativeDriver } from '@/platform/hasNativeDriver';
import { useReducedMotion } from '@/platform/reducedMotion';

const { bezier, back, out } = Easing;
/**
 * Slows into place without passing it, unlike the back easings below, which overshoot and return.
 */
const SETTLE = bezier(0.22, 1, 0.36, 1);

/** Where an element comes from. */
const ENTRANCES = {
  zoom: { move: 'scale', from: 0.3, easing: out(back(1.4)) },
  left: { move: 'translateX', from: -percentOfWidth(100), easing: SETTLE },
  right: { move: 'translateX', from: percentOfWidth(100), easing: SETTLE },
  below: { move: 'translateY', from: percentOfHeight(20), easing: out(back(1.8)) },
} as const;

const LENGTH_MS = 700;

interface Props {
  from: keyof typeof ENTRANCES;
  delayMs: number;
  children: ReactNode;
}

/** Brings its children in after a while. Their room is kept from the start, so nothing else moves. */
export function TokenIntroEntrance({ from, delayMs, children }: Props) {
  // State keeps one Animated.Value for the element's whole life; a new one at each render would
  // lose the animation's place.
  const [progress] = useState(() => new Animated.Value(0));
  const [hasBegun, setHasBegun] = useState(false);
  const isStill = useReducedMotion();
  const entrance = ENTRANCES[from];

  useEffect(() => {
    const timer = setTimeout(() => {
      // Until now the element is invisible and takes no touches, so a button cannot be pressed
      // before it is seen.
      setHasBegun(true);
      Animated.timing(progress, {
        toValue: 1,
        duration: LENGTH_MS,
        easing: entrance.easing,
        useNativeDriver: hasNativeDriver,
      }).start();
    }, delayMs);
    return () => clearTimeout(timer);
  }, [delayMs, entrance, progress]);

  // With reduced motion the children stand in place at once, without waiting for delayMs. The
  // return comes after the hooks, which must run in the same order on every render.
  if (isStill) return <View>{children}</View>;
  const rest = entrance.move === 'scale' ? 1 : 0;
  // For zoom, progress 0.5 gives scale 0.65, halfway from 0.3 to 1. Progress beyond 1 is extended,
  // not cut off, so the overshoot of the back easings shows.
  const position = progress.interpolate({ inputRange: [0, 1], outputRange: [entrance.from, rest] });
  return (
    <Animated.View
      style={{
        opacity: hasBegun ? 1 : 0,
        pointerEvents: hasBegun ? 'auto' : 'none',
        transform: [{ [entrance.move]: position } as { scale: typeof position }],
      }}
    >
      {children}
    </Animated.View>
  );
}
