/*
 * Draws a small badge with the word OR that moves up and down in a loop. One animated value, made
 * once per mount, drives the vertical offset; the effect starts the loop and stops it when the
 * badge goes. Where reduced motion is asked for, no loop is started.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, Text } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { percentOfWidth } from '@/core/tables/windowShare';
import { hasNativeDriver } from '@/platform/hasNativeDriver';
import { useReducedMotion } from '@/platform/reducedMotion';

const REST_MS = 2000;

/** Between two cards. It bobs now and then, for as long as it is there. */
export function OR() {
  const [shakeAnim] = useState(() => new Animated.Value(0));
  const isStill = useReducedMotion();

  useEffect(() => {
    if (isStill) return;
    const leg = (toValue: number) =>
      Animated.timing(shakeAnim, {
        toValue,
        duration: 200,
        // It never ends: nothing may wait for it.
        isInteraction: false,
        useNativeDriver: hasNativeDriver,
      });
    // One round is four legs of 200 ms, to 5, -5, 5 and 0, then a rest of 2000 ms: 2.8 seconds in
    // all. Ending on 0 lets the next round begin without a jump.
    const bobbing = Animated.loop(
      Animated.sequence([leg(5), leg(-5), leg(5), leg(0), Animated.delay(REST_MS)]),
    );
    bobbing.start();
    return () => bobbing.stop();
  }, [isStill, shakeAnim]);

  return (
    <Animated.View style={[styles.badge, { transform: [{ translateY: shakeAnim }] }]}>
      <Text style={styles.text}>OR</Text>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: percentOfWidth(10),
    paddingHorizontal: fontRatio(4),
    borderWidth: fontRatio(3),
    borderColor: colorPalette.white,
    borderRadius: percentOfWidth(3),
    backgroundColor: colorPalette.eggPlant,
    boxShadow: '0 2px 6px #00000040',
  },
  text: {
    fontFamily: fontFamilies.secondarySemiBold,
    fontSize: fontRatio(14),
    lineHeight: fontRatio(21),
    color: colorPalette.white,
  },
});
