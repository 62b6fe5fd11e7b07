/*
 * Draws a row of cards along with a slider, and keeps the two in step. Scrolling feeds an animated
 * value that moves the slider, and raises the number of cards drawn; dragging the slider scrolls
 * the row in turn.
 */
import { useRef, useState, type ReactNode } from 'react';
import { Animated, ScrollView, StyleSheet, View } from 'react-native';

import { fontRatio } from '@/core/tables/fontRatio';
import { percentOfWidth } from '@/core/tables/windowShare';
import { CustomSlider } from '@/ui/carousel/CustomSlider';

interface Props<Item> {
  data: readonly Item[];
  keyOf: (item: Item, index: number) => string | number;
  renderItem: (item: Item, index: number) => ReactNode;
  /**
   * Has to match the width that `renderItem` really draws, since nothing here enforces it and the
   * sums below rely on it.
   */
  itemWidth: number;
}

const GAP = fontRatio(12);
const EDGE = percentOfWidth(5);
const WINDOW = percentOfWidth(100);

/**
 * Cards of one width side by side, as wide as the screen. Those that nobody has scrolled to are not
 * drawn yet: pages with many strips stay quick.
 */
export function CardStrip<Item>({ data, keyOf, renderItem, itemWidth }: Props<Item>) {
  const step = itemWidth + GAP;
  // Counts the cards up to a fifth of a screen beyond the right edge. With a window of 400 and a
  // step of 200, offset 0 gives 480 / 200, rounded up to 3; offset 150 gives 4.
  const reachedFrom = (offset: number) => Math.ceil((offset + 1.2 * WINDOW) / step);
  const strip = useRef<ScrollView>(null);
  const [offset] = useState(() => new Animated.Value(0));
  const [reached, setReached] = useState(() => reachedFrom(0));
  // Counts every card, drawn or not, so the scroll range is right from the start. Five cards with
  // a step of 200, a gap of 12 and edges of 20 make 1000 - 12 + 40 = 1028.
  const width = data.length * step - GAP + 2 * EDGE;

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
          // The number only grows: cards once drawn stay when the person scrolls back, and most
          // scroll events cause no new render.
          if (reachedFrom(x) > reached) setReached(reachedFrom(x));
        }}
        contentContainerStyle={[styles.strip, { width }]}
      >
        {data.slice(0, reached).map((item, index) => (
          <View key={keyOf(item, index)}>{renderItem(item, index)}</View>
        ))}
      </ScrollView>
      <View style={styles.slider}>
        {data.length > 2 && (
          <CustomSlider
            minimumValue={0}
            maximumValue={width - WINDOW}
            slideValue={offset}
            handleSliderChange={(x) => strip.current?.scrollTo({ x, animated: false })}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { paddingHorizontal: EDGE, gap: GAP },
  slider: { alignItems: 'center', marginTop: fontRatio(8) },
});
