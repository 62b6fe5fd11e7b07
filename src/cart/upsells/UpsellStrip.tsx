/*
 * Lays cards out in a horizontal row under a title, with a slider below when there are too many to
 * stand side by side. `useStripSlider` links the two: its `stripProps` go to the scroll view, its
 * `sliderProps` to the slider, and the callback moves the row to the offset it is given.
 */
import { useRef, type ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { CustomSlider } from '@/ui/carousel/CustomSlider';
import { useStripSlider } from '@/ui/carousel/useStripSlider';

/** So many cards fit on the screen. */
const STANDING = 3;

/** Dishes to add to others, side by side. */
export function UpsellStrip({ cards }: { cards: readonly ReactNode[] }) {
  const strip = useRef<ScrollView>(null);
  // Without animation, so the row is at the given offset at once and doesn't trail behind the
  // slider.
  const { stripProps, sliderProps } = useStripSlider((offset) =>
    strip.current?.scrollTo({ x: offset, animated: false }),
  );
  // Three cards stand still without a slider; a fourth brings both scrolling and the slider.
  const isLong = cards.length > STANDING;
  return (
    <>
      <Text accessibilityRole="header" style={styles.title}>
        You can&apos;t miss these, pair them together!
      </Text>
      <ScrollView
        ref={strip}
        horizontal
        scrollEnabled={isLong}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.cards}
        {...stripProps}
      >
        {cards}
      </ScrollView>
      {isLong && (
        <View style={styles.slider}>
          <CustomSlider {...sliderProps} />
        </View>
      )}
    </>
  );
}

/**
 * Title, cards and slider share the 5 percent inset. It is padding on the row's content, not a
 * margin on the row, so cards scroll right up to the edge.
 */
const styles = StyleSheet.create({
  title: {
    ...textStyles.label,
    marginBottom: percentOfHeight(1.2),
    marginHorizontal: percentOfWidth(5),
  },
  cards: { gap: percentOfWidth(5), paddingHorizontal: percentOfWidth(5) },
  // The slider comes once the strip is measured. What lies below keeps its place.
  slider: {
    minHeight: percentOfHeight(3),
    marginTop: percentOfHeight(0.5),
    marginLeft: percentOfWidth(5),
  },
});
