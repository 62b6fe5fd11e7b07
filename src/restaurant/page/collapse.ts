import { Animated } from 'react-native';

import { fontRatio } from '@/core/tables/fontRatio';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { hasNativeDriver } from '@/platform/hasNativeDriver';

/** So far the page scrolls until its header has taken over. */
export const Y_THRESHOLD = percentOfHeight(5);

/** Of the header, without what keeps it clear of the status bar. */
export const HEADER_HEIGHT = fontRatio(40) + percentOfWidth(4);

/** A value that moves with the page while it scrolls from the first to the last of these offsets. */
export const followScroll = (
  yValue: Animated.Value,
  offsets: number[],
  outputRange: number[],
): Animated.AnimatedInterpolation<number> =>
  yValue.interpolate({ inputRange: offsets, outputRange, extrapolate: 'clamp' });

/** The `onScroll` of an `Animated.ScrollView` that `yValue` follows. */
export const scrollInto = (yValue: Animated.Value) =>
  Animated.event([{ nativeEvent: { contentOffset: { y: yValue } } }], {
    useNativeDriver: hasNativeDriver,
  });
