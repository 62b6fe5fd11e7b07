import { StyleSheet, View, type ViewStyle } from 'react-native';

import { percentOfWidth } from '@/core/tables/windowShare';

import { BAND_COLORS, BAND_WIDTH, SWEEP_MS, type ShimmerProps } from './shimmerBand';

/**
 * The browser moves the light by itself: no script runs, and nothing moves on a screen that is not
 * displayed.
 */
export const Shimmer = ({ style, children }: ShimmerProps) => (
  <View aria-hidden pointerEvents="none" style={[styles.clip, style]}>
    {children}
    <View style={styles.band} />
  </View>
);

const sweep = {
  animationKeyframes: [
    {
      from: { transform: `translateX(${-BAND_WIDTH}px)` },
      to: { transform: `translateX(${percentOfWidth(100)}px)` },
    },
  ],
  animationDuration: `${SWEEP_MS}ms`,
  animationIterationCount: 'infinite',
  animationTimingFunction: 'ease-in-out',
  backgroundImage: `linear-gradient(90deg, ${BAND_COLORS.join(', ')})`,
} as ViewStyle;

const styles = StyleSheet.create({
  clip: { overflow: 'hidden' },
  band: { position: 'absolute', left: 0, top: 0, bottom: 0, width: BAND_WIDTH, ...sweep },
});
