import { useState } from 'react';
import {
  Animated,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';

/**
 * Ties a `CustomSlider` to a horizontal strip. Scrolling moves the thumb without drawing anything
 * again. `scrollTo` should go to the offset at once, not animated: the strip follows the finger.
 */
export function useStripSlider(scrollTo: (offset: number) => void) {
  const [offset] = useState(() => new Animated.Value(0));
  const [windowWidth, setWindowWidth] = useState(0);
  const [contentWidth, setContentWidth] = useState(0);
  return {
    stripProps: {
      scrollEventThrottle: 16,
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
        offset.setValue(nativeEvent.contentOffset.x),
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => setWindowWidth(nativeEvent.layout.width),
      onContentSizeChange: (width: number) => setContentWidth(width),
    },
    sliderProps: {
      minimumValue: 0,
      maximumValue: contentWidth - windowWidth,
      slideValue: offset,
      handleSliderChange: scrollTo,
    },
  };
}
