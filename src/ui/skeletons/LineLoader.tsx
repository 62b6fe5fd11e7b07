import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { hasNativeDriver } from '@/platform/hasNativeDriver';

const OUT_MS = 1000;
const BACK_MS = 300;

/** The first hundredths draw nothing: at rest there is no line. */
const AT_REST = 0.02;

/** A thin line that sweeps once over the top of a list each time the list starts to load. */
export function LineLoader({ isLoading }: { isLoading: boolean }) {
  const [progress] = useState(() => new Animated.Value(0));

  useEffect(() => {
    if (!isLoading) return;
    const runTo = (toValue: number, duration: number) =>
      Animated.timing(progress, {
        toValue,
        duration,
        isInteraction: false,
        useNativeDriver: hasNativeDriver,
      });
    Animated.sequence([runTo(1, OUT_MS), runTo(0, BACK_MS)]).start();
  }, [isLoading, progress]);

  const scaleX = progress.interpolate({
    inputRange: [0, AT_REST, 1],
    outputRange: [0, 0, 1 - AT_REST],
  });
  return (
    <View
      accessibilityRole="progressbar"
      accessibilityLabel="Loading"
      aria-hidden={!isLoading}
      pointerEvents="none"
    >
      <Animated.View style={[styles.line, { transform: [{ scaleX }] }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  line: { height: 2, borderRadius: 2, backgroundColor: colorPalette.newYellow },
});
