import { useIsFocused } from '@react-navigation/native';
import {
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
  type ReactNode,
  type Ref,
} from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { useDebounce } from '@/core/util/debounce';
import { hasNativeDriver } from '@/platform/hasNativeDriver';
import { useReducedMotion } from '@/platform/reducedMotion';

import { directionOfDrag, stepFrom, type Direction } from './carouselSteps';
import { CarouselStrip } from './CarouselStrip';
import { isOnScreen } from './isOnScreen';
import { useMouseDrag } from './mouseDrag';
import { panX, panY } from './panStyles';
import { useAxisDrag } from './useAxisDrag';
import { useTouchHold } from './useTouchHold';

const REPORT_AFTER_MS = 100;
const RETURN_MS = 300;
/** An endless carousel must not hold up work that waits for animations. */
const DRIVER = { isInteraction: false, useNativeDriver: hasNativeDriver };

/** Swings over a little (damping ratio 0.8) and has come to rest after 1500 ms. */
const SPRING_ANIMATION_CONFIG = {
  mass: 1,
  damping: 9.2,
  stiffness: 33,
  restDisplacementThreshold: 0.001,
  restSpeedThreshold: 0.01,
  ...DRIVER,
};

export interface LoopingCarouselHandle {
  next: () => void;
  prev: () => void;
}

interface Props {
  data: readonly ReactNode[];
  /** The window's size; also an item's, unless that is given. */
  width: number;
  height: number;
  itemWidth?: number;
  itemHeight?: number;
  /** Milliseconds between automatic steps. */
  interval?: number;
  /** Steps forward by itself while its screen is in view. */
  autoPlay?: boolean;
  horizontal?: boolean;
  /** Without it, neither the carousel nor its items take touches. */
  scrollEnabled?: boolean;
  onIndexChange?: (index: number) => void;
  ref?: Ref<LoopingCarouselHandle>;
}

/** Shows the items of an endless strip one after another. Without items there is nothing. */
export const LoopingCarousel = (props: Props) => props.data.length > 0 && <Carousel {...props} />;

function Carousel({
  data,
  width,
  height,
  itemWidth = width,
  itemHeight = height,
  interval = 3000,
  autoPlay = true,
  horizontal = true,
  scrollEnabled = true,
  onIndexChange,
  ref,
}: Props) {
  const count = data.length;
  const step = horizontal ? itemWidth : itemHeight;
  const area = useRef<View>(null);
  const current = useRef(0);
  // In items, so that they hold when the window changes its size. The strip stands at their sum:
  // a finger can take hold while the strip still moves, and nothing jumps.
  const [rest] = useState(() => new Animated.Value(0));
  const [drag] = useState(() => new Animated.Value(0));
  const [offset] = useState(() => Animated.add(rest, drag));
  const report = useDebounce((index: number) => onIndexChange?.(index), REPORT_AFTER_MS);

  const isStill = useReducedMotion();
  const springTo = (value: Animated.Value, toValue: number) => {
    if (isStill) value.setValue(toValue);
    else Animated.spring(value, { ...SPRING_ANIMATION_CONFIG, toValue }).start();
  };

  function move(direction: Direction) {
    if (count < 2) return;
    const { index, startsAt } = stepFrom(current.current, direction, count);
    if (startsAt !== undefined) rest.setValue(startsAt);
    springTo(rest, -index);
    current.current = index;
    report(index);
  }

  useImperativeHandle(ref, () => ({ next: () => move(1), prev: () => move(-1) }));

  const [isHeld, holdHandlers] = useTouchHold();
  // What nobody can move by hand has to change all the same.
  const mayPlay = autoPlay && !(isStill && scrollEnabled);
  const isPlaying = useIsFocused() && mayPlay && !isHeld && count > 1;
  const tick = useEffectEvent(() => {
    if (isOnScreen(area.current)) move(1);
  });
  useEffect(() => {
    if (!isPlaying) return;
    const timer = setInterval(() => tick(), interval);
    return () => clearInterval(timer);
  }, [isPlaying, interval]);

  const reportFirst = useEffectEvent(() => report(current.current));
  useEffect(() => reportFirst(), []);

  // A list that shrank may have lost the item in view.
  useEffect(() => {
    if (current.current < count) return;
    current.current = 0;
    rest.setValue(0);
  }, [count, rest]);

  const dragHandlers = useAxisDrag({
    horizontal,
    onDrag: (travel) => drag.setValue(travel / step),
    onRelease: (travel) => {
      const direction = count > 1 ? directionOfDrag(travel / step) : undefined;
      if (direction) {
        move(direction);
        springTo(drag, 0);
      } else {
        Animated.timing(drag, { toValue: 0, duration: RETURN_MS, ...DRIVER }).start();
      }
    },
  });
  useMouseDrag(area);

  return (
    <View
      ref={area}
      pointerEvents={scrollEnabled ? 'auto' : 'none'}
      style={[styles.window, horizontal ? panX : panY, { width, height }]}
      {...holdHandlers}
      {...dragHandlers}
    >
      <CarouselStrip
        data={data}
        copies={Math.max(Math.round((horizontal ? width : height) / step), 1)}
        cellWidth={itemWidth}
        cellHeight={itemHeight}
        horizontal={horizontal}
        offset={offset}
      />
    </View>
  );
}

const styles = StyleSheet.create({ window: { overflow: 'hidden' } });
