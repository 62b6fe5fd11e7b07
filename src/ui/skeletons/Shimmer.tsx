/*
 * Lays a moving band of light over its children while the screen is in focus. All instances read
 * the same animated value, so a count of focused ones decides when the shared loop starts and
 * stops. The effect of each instance raises the count, and its cleanup lowers it on blur or
 * unmount.
 */
import { useIsFocused } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';

import { percentOfWidth } from '@/core/tables/windowShare';

import { BAND_COLORS, BAND_WIDTH, SWEEP_MS, type ShimmerProps } from './shimmerBand';

/** One sweep for all skeletons, so that their bands pass in step. */
const progress = new Animated.Value(0);
/**
 * Only the step from 0 to 1 starts the loop, and only the step back to 0 stops it. With two
 * skeletons in view, one that leaves takes the count from 2 to 1 and the other keeps its light.
 */
let inView = 0;

function startSweep(): () => void {
  inView += 1;
  if (inView === 1) {
    progress.setValue(0);
    Animated.loop(
      Animated.timing(progress, {
        toValue: 1,
        duration: SWEEP_MS,
        isInteraction: false,
        easing: Easing.inOut(Easing.ease),
        useNativeDriver: true,
      }),
    ).start();
  }
  return () => {
    inView -= 1;
    if (inView === 0) progress.stopAnimation();
  };
}

/**
 * The band starts just outside the left edge and ends a full window width to the right, so its
 * jump back is not seen.
 */
const translateX = progress.interpolate({
  inputRange: [0, 1],
  outputRange: [-BAND_WIDTH, percentOfWidth(100)],
});

/** A soft light that passes over grey shapes; on the white between them it is not seen. */
export function Shimmer({ style, children }: ShimmerProps) {
  const isInView = useIsFocused();
  useEffect(() => (isInView ? startSweep() : undefined), [isInView]);
  return (
    <View
      aria-hidden
      importantForAccessibility="no-hide-descendants"
      pointerEvents="none"
      style={[styles.clip, style]}
    >
      {children}
      {isInView && (
        <Animated.View style={[styles.band, { transform: [{ translateX }] }]}>
          <LinearGradient
            colors={BAND_COLORS}
            start={{ x: 0, y: 0 }}
            end={{ x: 1, y: 0 }}
            style={styles.light}
          />
        </Animated.View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  clip: { overflow: 'hidden' },
  band: { position: 'absolute', left: 0, top: 0, bottom: 0, width: BAND_WIDTH },
  light: { flex: 1 },
});
