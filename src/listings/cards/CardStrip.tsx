import { useRef, useState, type ReactNode } from 'react';
import { Animated, ScrollView, StyleSheet, View } from 'react-native';

import { fontRatio } from '@/core/tables/fontRatio';
import { percentOfWidth } from '@/core/tables/windowShare';
import { CustomSlider } from '@/ui/carousel/CustomSlider';

interface Props<Item> {
  data: readonly Item[];
  keyOf: (item: Item, index: number) => string | number;
  renderItem: (item: Item, index: number) => ReactNode;
  itemWidth: number;
  gap?: number;
  /** Before the first card and after the last. */
  edge?: number;
  hasSlider?: boolean;
  /** Gets the items that scrolling has brought up; the first one is there from the start. */
  onShown?: (items: Item[]) => void;
  /** Told with each scroll. */
  onMove?: (offset: number) => void;
}

const WINDOW = percentOfWidth(100);

/**
 * Cards of one width side by side, as wide as the screen. Those that nobody has scrolled to are not
 * drawn yet: pages with many strips stay quick.
 */
export function CardStrip<Item>({
  data,
  keyOf,
  renderItem,
  itemWidth,
  gap = fontRatio(12),
  edge = percentOfWidth(5),
  hasSlider = data.length > 2,
  onShown,
  onMove,
}: Props<Item>) {
  const step = itemWidth + gap;
  const reachedFrom = (offset: number) => Math.ceil((offset + 1.2 * WINDOW) / step);
  const strip = useRef<ScrollView>(null);
  const [offset] = useState(() => new Animated.Value(0));
  const [reached, setReached] = useState(() => reachedFrom(0));
  const shown = useRef(1);
  const width = data.length * step - gap + 2 * edge;

  return (
    <View>
      <ScrollView
        ref={strip}
        horizontal
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => {
          const { x } = nativeEvent.contentOffset;
          offset.setValue(x);
          onMove?.(x);
          if (reachedFrom(x) > reached) setReached(reachedFrom(x));
          // A card counts once half of it is in view.
          const inView = Math.min(Math.round((x + WINDOW - edge) / step), data.length);
          if (inView <= shown.current) return;
          onShown?.(data.slice(shown.current, inView));
          shown.current = inView;
        }}
        contentContainerStyle={{ width, gap, paddingHorizontal: edge }}
      >
        {data.slice(0, reached).map((item, index) => (
          <View key={keyOf(item, index)}>{renderItem(item, index)}</View>
        ))}
      </ScrollView>
      {hasSlider && (
        <View style={styles.slider}>
          <CustomSlider
            minimumValue={0}
            maximumValue={width - WINDOW}
            slideValue={offset}
            handleSliderChange={(x) => strip.current?.scrollTo({ x, animated: false })}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  slider: { alignItems: 'center', marginTop: fontRatio(8) },
});
