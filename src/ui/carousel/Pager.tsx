import { Children, useEffect, useRef, useState, type ReactNode } from 'react';
import { Animated, Platform, StyleSheet, View } from 'react-native';

import { directionOfDrag } from './carouselSteps';
import { useMouseDrag } from './mouseDrag';
import { panX } from './panStyles';
import { useAxisDrag } from './useAxisDrag';

const SLIDE = { duration: 250, useNativeDriver: Platform.OS !== 'web' };

interface Props {
  width: number;
  /** Left out, the pages fill what room there is. */
  height?: number;
  /** The page in view. */
  index: number;
  onIndexChange: (index: number) => void;
  children: ReactNode;
}

/** Pages side by side, moved one by one with a finger or the mouse. */
export function Pager({ width, height, index, onIndexChange, children }: Props) {
  const pages = Children.toArray(children);
  const area = useRef<View>(null);
  // The strip stands at the sum of both, so that a finger can take hold while it still moves.
  const [rest] = useState(() => new Animated.Value(-index * width));
  const [drag] = useState(() => new Animated.Value(0));
  const [offset] = useState(() => Animated.add(rest, drag));

  useEffect(() => {
    Animated.timing(rest, { toValue: -index * width, ...SLIDE }).start();
  }, [rest, index, width]);

  const dragHandlers = useAxisDrag({
    horizontal: true,
    onDrag: (travel) => drag.setValue(travel),
    onRelease: (travel) => {
      const next = index + (directionOfDrag(travel / width) ?? 0);
      if (next >= 0 && next < pages.length) onIndexChange(next);
      Animated.timing(drag, { toValue: 0, ...SLIDE }).start();
    },
  });
  useMouseDrag(area);

  return (
    <View
      ref={area}
      style={[styles.window, panX, height === undefined ? styles.fill : { height }, { width }]}
      {...dragHandlers}
    >
      <Animated.View style={[styles.strip, styles.fill, { transform: [{ translateX: offset }] }]}>
        {pages.map((page, position) => (
          <View
            key={(page as { key?: string }).key}
            aria-hidden={position !== index}
            importantForAccessibility={position === index ? 'auto' : 'no-hide-descendants'}
            style={{ width }}
          >
            {page}
          </View>
        ))}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  window: { overflow: 'hidden' },
  fill: { flex: 1 },
  strip: { flexDirection: 'row' },
});
