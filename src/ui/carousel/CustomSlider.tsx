import { useRef } from 'react';
import { Animated, StyleSheet, View, type GestureResponderEvent } from 'react-native';

import { fontRatio } from '@/core/tables/fontRatio';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { browserStyle } from '@/platform/browserStyle';

import { CustomThumb } from './CustomThumb';

const WIDTH = percentOfWidth(25);
const HEIGHT = percentOfHeight(3);
const THUMB = { width: 21, height: 10 };
const WAY = WIDTH - THUMB.width;

interface Props {
  minimumValue: number;
  maximumValue: number;
  /** An animated value moves the thumb without drawing the screen again. */
  slideValue: number | Animated.Value;
  handleSliderChange: (value: number) => void;
}

/**
 * Shows how far a strip has been scrolled, and scrolls it. A strip that fits needs none. Screen
 * readers and keys scroll the strip itself.
 */
export function CustomSlider({
  minimumValue,
  maximumValue,
  slideValue,
  handleSliderChange,
}: Props) {
  const left = useRef(0);
  const range = maximumValue - minimumValue;
  if (!(range > 0)) return null;

  const slideTo = ({ nativeEvent }: GestureResponderEvent) => {
    const share = (nativeEvent.pageX - left.current - THUMB.width / 2) / WAY;
    handleSliderChange(minimumValue + Math.min(Math.max(share, 0), 1) * range);
  };

  const value = typeof slideValue === 'number' ? new Animated.Value(slideValue) : slideValue;
  const thumbAt = value.interpolate({
    inputRange: [minimumValue, maximumValue],
    outputRange: [0, WAY],
    extrapolate: 'clamp',
  });

  return (
    <View
      hitSlop={(44 - HEIGHT) / 2}
      onStartShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={(event) => {
        left.current = event.nativeEvent.pageX - event.nativeEvent.locationX;
        slideTo(event);
        // Keeps the native lists around from scrolling along.
        return true;
      }}
      onResponderMove={slideTo}
      style={[styles.slider, inBrowser]}
    >
      <View pointerEvents="none" style={styles.track}>
        <Animated.View style={[styles.before, { transform: [{ translateX: thumbAt }] }]} />
      </View>
      <Animated.View
        pointerEvents="none"
        style={[styles.thumb, { transform: [{ translateX: thumbAt }] }]}
      >
        <CustomThumb />
      </Animated.View>
    </View>
  );
}

const inBrowser = browserStyle({ touchAction: 'pan-y', cursor: 'pointer' });

const styles = StyleSheet.create({
  slider: { width: WIDTH, height: HEIGHT, justifyContent: 'center' },
  track: {
    height: fontRatio(6),
    overflow: 'hidden',
    borderRadius: fontRatio(3),
    backgroundColor: '#00000010',
  },
  /** As long as the track, and moved so far in that it ends under the thumb. */
  before: {
    width: WIDTH,
    height: '100%',
    marginLeft: THUMB.width / 2 - WIDTH,
    backgroundColor: '#00000040',
  },
  thumb: { position: 'absolute', left: 0, top: (HEIGHT - THUMB.height) / 2 },
});
