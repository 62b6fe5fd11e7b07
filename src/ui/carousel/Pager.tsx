import { Children, useEffect, useRef, useState, type ReactNode } from 'react';
import { Platform, ScrollView, StyleSheet, View } from 'react-native';

import { useDebounce } from '@/core/util/debounce';
import { browserStyle } from '@/platform/browserStyle';

import { useMouseScroll } from './mouseScroll';
import { useTabInView } from './tabKey';

/** Nothing tells in a browser that a swipe has come to rest. */
const RESTS_AFTER_MS = 80;

interface Props {
  width: number;
  /** Left out, the pages fill what room there is. */
  height?: number;
  /** The page in view. */
  index: number;
  onIndexChange: (index: number) => void;
  /** The page in view takes swipes itself: only `index` turns it. */
  isHeld?: boolean;
  children: ReactNode;
}

/** Pages side by side, swiped one by one with a finger or the mouse. */
export function Pager({ width, height, index, onIndexChange, isHeld = false, children }: Props) {
  const pages = Children.toArray(children);
  const strip = useRef<ScrollView>(null);
  const offset = useRef(0);
  const isHeldByFinger = useRef(false);
  /** Phones jump to each new one of these. */
  const [start] = useState(() => ({ x: index * width, y: 0 }));
  const isPlaced = useRef(false);

  useEffect(() => {
    const animated = isPlaced.current;
    isPlaced.current = true;
    const x = index * width;
    // It is there already when a finger has brought it up.
    if (Math.abs(offset.current - x) < 1) return;
    strip.current?.scrollTo({ x, animated });
  }, [index, width]);

  const rest = useDebounce(() => {
    if (isHeldByFinger.current) return;
    const reached = Math.round(offset.current / width);
    if (reached !== index) onIndexChange(reached);
  }, RESTS_AFTER_MS);
  useMouseScroll(strip, width, !isHeld);
  useTabInView(strip, index);

  return (
    <ScrollView
      ref={strip}
      horizontal
      scrollEnabled={!isHeld}
      pagingEnabled={Platform.OS !== 'web'}
      alwaysBounceHorizontal={false}
      showsHorizontalScrollIndicator={false}
      contentOffset={start}
      // Android would leave the swipes to a pager around this one.
      nestedScrollEnabled={pages.length > 1}
      // Or the first press on a page would do no more than close the keyboard.
      keyboardShouldPersistTaps="handled"
      scrollEventThrottle={16}
      onScrollBeginDrag={() => {
        isHeldByFinger.current = true;
      }}
      onScrollEndDrag={() => {
        isHeldByFinger.current = false;
        rest();
      }}
      onScroll={({ nativeEvent }) => {
        offset.current = nativeEvent.contentOffset.x;
        rest();
      }}
      style={[height === undefined ? styles.fill : styles.strip, snapping, { width, height }]}
    >
      {pages.map((page, position) => (
        <View
          key={(page as { key?: string }).key}
          // Or a phone would take everything out of the page and back as it turns, films included.
          collapsable={false}
          aria-hidden={position !== index}
          importantForAccessibility={position === index ? 'auto' : 'no-hide-descendants'}
          style={[snapped, { width, height }]}
        >
          {page}
        </View>
      ))}
    </ScrollView>
  );
}

/** At the first page, the browser would take a swipe for its way back. */
const snapping = browserStyle({
  scrollSnapType: 'x mandatory',
  overscrollBehaviorX: 'contain',
});
const snapped = browserStyle({ scrollSnapAlign: 'start', scrollSnapStop: 'always' });

const styles = StyleSheet.create({
  strip: { flexGrow: 0 },
  fill: { flex: 1 },
});
