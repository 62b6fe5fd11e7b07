/*
 * Draws the ring with react-native-svg and moves it by animating the dash offset.
 */
import { Animated, Easing } from 'react-native';
import Svg, { Circle } from 'react-native-svg';

import { useMoveTo } from '@/ui/frame/useMoveTo';

import { LENGTH, RADIUS, ring, SIZE, track, type ProgressRingProps } from './progressRingShape';

/**
 * Made once, outside the component: a new type on each render would mount the circle again and
 * lose its place.
 */
const MovingCircle = Animated.createAnimatedComponent(Circle);

export function ProgressRing({ share }: ProgressRingProps) {
  // The native driver can't animate an SVG dash offset, so this runs in JavaScript.
  const drawn = useMoveTo(share, {
    duration: 1000,
    easing: Easing.linear,
    useNativeDriver: false,
  });
  const place = { cx: SIZE / 2, cy: SIZE / 2, r: RADIUS, fill: 'none' };
  // A share of 0.25 leaves three quarters of `LENGTH` as offset.
  return (
    <Svg width={SIZE} height={SIZE}>
      <Circle {...place} {...track} />
      <MovingCircle
        {...place}
        {...ring}
        rotation={-90}
        originX={SIZE / 2}
        originY={SIZE / 2}
        strokeDashoffset={drawn.interpolate({ inputRange: [0, 1], outputRange: [LENGTH, 0] })}
      />
    </Svg>
  );
}
