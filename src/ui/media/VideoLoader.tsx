/*
 * Covers a video's place with an optional dark veil and, while loading is under way, an animation
 * that appears after a short delay. It takes no touches, so presses reach what lies below.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { VectorAnimation } from '@/platform/animation/VectorAnimation';

interface Props {
  isMoving: boolean;
  isVeiled?: boolean;
}

/** Lies over a video that hasn't come yet. */
export const VideoLoader = ({ isMoving, isVeiled = false }: Props) => (
  <View pointerEvents="none" style={[styles.box, isVeiled && styles.veil]}>
    {isMoving && <DelayedLoader />}
  </View>
);

/** Most videos are there before anybody misses them. */
const MISSED_AFTER_MS = 300;

/**
 * Mounted only while isMoving is true, so the wait starts anew each time. If it ends within 300
 * ms, the timer is cleared and nothing was shown.
 */
function DelayedLoader() {
  const [isMissed, setIsMissed] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsMissed(true), MISSED_AFTER_MS);
    return () => clearTimeout(timer);
  }, []);
  return isMissed && <VectorAnimation source={imageRegistry.videoLoader} style={styles.loader} />;
}

const styles = StyleSheet.create({
  box: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  veil: { backgroundColor: '#00000066' },
  loader: { width: fontRatio(64), height: fontRatio(64) },
});
