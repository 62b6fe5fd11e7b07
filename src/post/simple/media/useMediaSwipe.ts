import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';

import { useRoom } from '@/core/tables/room';
import { hasNativeDriver } from '@/platform/hasNativeDriver';
import { useAxisDrag } from '@/ui/carousel/useAxisDrag';

/** A shorter way across leaves everything as it was. */
const LEAST = 60;
/** Past the ends there is nothing to see yet. */
const PULL_AT_END = 0.35;

const SLIDE = {
  duration: 260,
  easing: Easing.out(Easing.cubic),
  useNativeDriver: hasNativeDriver,
};

interface Options {
  index: number;
  count: number;
  onSwipe: (direction: 'prev' | 'next') => void;
}

/** A row of screen-wide pages that follows the finger, and steps by one when it is let go. */
export function useMediaSwipe({ index, count, onSwipe }: Options) {
  const { width } = useRoom();
  const [rest] = useState(() => new Animated.Value(-index * width));
  const [drag] = useState(() => new Animated.Value(0));
  const [offset] = useState(() => Animated.add(rest, drag));

  useEffect(() => {
    Animated.timing(rest, { toValue: -index * width, ...SLIDE }).start();
  }, [index, width, rest]);

  const handlers = useAxisDrag({
    horizontal: true,
    onDrag(travel) {
      const isAtEnd = travel > 0 ? index === 0 : index === count - 1;
      drag.setValue(isAtEnd ? travel * PULL_AT_END : travel);
    },
    onRelease(travel) {
      Animated.timing(drag, { toValue: 0, ...SLIDE }).start();
      if (Math.abs(travel) > LEAST) onSwipe(travel < 0 ? 'next' : 'prev');
    },
  });
  return { offset, handlers };
}
