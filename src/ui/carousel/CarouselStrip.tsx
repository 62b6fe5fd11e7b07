import { type ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { memo } from '@/platform/memo';

interface Props {
  data: readonly ReactNode[];
  /** How many of the first items stand once more after the last. */
  copies: number;
  cellWidth: number;
  cellHeight: number;
  horizontal: boolean;
  /** In items: item k shows at -k. */
  offset: Animated.WithAnimatedValue<number>;
}

/** All items end to end. They are drawn once; only the strip as a whole moves. */
export const CarouselStrip = memo(function CarouselStrip({
  data,
  copies,
  cellWidth,
  cellHeight,
  horizontal,
  offset,
}: Props) {
  const cell = { width: cellWidth, height: cellHeight };
  const distance = Animated.multiply(offset as Animated.Value, horizontal ? cellWidth : cellHeight);
  return (
    <Animated.View
      style={[
        horizontal && styles.row,
        { transform: [horizontal ? { translateX: distance } : { translateY: distance }] },
      ]}
    >
      {data.map((item, index) => (
        <View key={index} style={cell}>
          {item}
        </View>
      ))}
      {Array.from({ length: copies }, (_, index) => (
        <View
          key={`copy ${index}`}
          aria-hidden
          importantForAccessibility="no-hide-descendants"
          style={cell}
        >
          {data[index % data.length]}
        </View>
      ))}
    </Animated.View>
  );
});

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });
