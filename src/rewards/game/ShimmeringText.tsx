/*
 * Draws a text and, once its width is measured, a white copy clipped to a narrow window that
 * sweeps across. The sweep runs only while the text is active and reduced motion is off.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, Text, View, type StyleProp, type TextStyle } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { hasNativeDriver } from '@/platform/hasNativeDriver';
import { useReducedMotion } from '@/platform/reducedMotion';

interface Props {
  children: string;
  style: StyleProp<TextStyle>;
  /** Off the screen nothing moves. */
  isActive: boolean;
}

const BAND = 24;
/**
 * With the rest before it, one round takes 2500 + 900 = 3400 ms.
 */
const SWEEP_MS = 900;
const REST_MS = 2500;

/** A text over which a light runs again and again: a white copy, seen through a moving window. */
export function ShimmeringText({ children, style, isActive }: Props) {
  const isStill = useReducedMotion();
  const [width, setWidth] = useState(0);
  const [x] = useState(() => new Animated.Value(0));

  useEffect(() => {
    if (isStill || !isActive || width === 0) return;
    // Starts just left of the text, and the loop returns here for each round, so the band is out
    // of sight during the rest.
    x.setValue(-BAND);
    const running = Animated.loop(
      Animated.sequence([
        Animated.delay(REST_MS),
        Animated.timing(x, {
          toValue: width,
          duration: SWEEP_MS,
          easing: Easing.inOut(Easing.quad),
          // It never ends: nothing may wait for it.
          isInteraction: false,
          useNativeDriver: hasNativeDriver,
        }),
      ]),
    );
    running.start();
    // Also runs when the width changes, so that two loops never drive the same value.
    return () => running.stop();
  }, [isActive, isStill, width, x]);

  // The copy moves against its window: at x = 50 they shift by 50 and -50, which leaves the white
  // letters exactly over the others. It needs the measured width, or it would wrap within the
  // band's 24.
  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <Text style={style}>{children}</Text>
      {width > 0 && !isStill && (
        <Animated.View aria-hidden style={[window, { transform: [{ translateX: x }] }]}>
          <Animated.View style={{ width, transform: [{ translateX: Animated.multiply(x, -1) }] }}>
            <Text style={[style, { color: colorPalette.pureWhite }]}>{children}</Text>
          </Animated.View>
        </Animated.View>
      )}
    </View>
  );
}

const window = {
  position: 'absolute',
  top: 0,
  bottom: 0,
  left: 0,
  width: BAND,
  overflow: 'hidden',
  pointerEvents: 'none',
} as const;
