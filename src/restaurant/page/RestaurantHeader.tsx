import { useEffect, useState, type ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { percentOfWidth } from '@/core/tables/windowShare';
import { BackButton } from '@/ui/buttons/BackButton';

import { followScroll } from './collapse';

interface Props {
  /** Shows once the page's own large name has gone. */
  name: string;
  onPressBack: () => void;
  offsetThreshold: number;
  /** How far the page has scrolled. */
  yValue: Animated.Value;
  /** Slide away as the page scrolls. */
  children?: ReactNode;
}

/** Lies over the page. As that scrolls up, it turns white and takes over the name. */
export function RestaurantHeader({ name, onPressBack, offsetThreshold, yValue, children }: Props) {
  const { top } = useSafeAreaInsets();
  const [isCollapsed, setIsCollapsed] = useState(false);
  const [isFaded, setIsFaded] = useState(false);
  useEffect(() => {
    const id = yValue.addListener(({ value }) => {
      setIsCollapsed(value >= offsetThreshold);
      setIsFaded(value >= offsetThreshold / 2);
    });
    return () => yValue.removeListener(id);
  }, [yValue, offsetThreshold]);

  /** From the top of the page over nearly collapsed to collapsed. */
  const follow = (outputRange: [number, number, number]) =>
    followScroll(yValue, [0, 0.99 * offsetThreshold, offsetThreshold], outputRange);
  return (
    <View
      style={[styles.header, isCollapsed && styles.solid, { paddingTop: top || percentOfWidth(2) }]}
    >
      <Animated.View style={[styles.ground, { opacity: follow([0, 0.07, 1]) }]} />
      <View>
        <Animated.View style={[styles.shadow, { opacity: follow([1, 0.1, 0]) }]} />
        <BackButton onPress={onPressBack} color={colorPalette.pureWhite} />
      </View>
      <Animated.Text
        accessibilityRole="header"
        aria-hidden={!isCollapsed}
        numberOfLines={1}
        style={[
          styles.name,
          {
            opacity: follow([0, 0, 1]),
            transform: [{ translateY: follow([offsetThreshold, offsetThreshold, 0]) }],
          },
        ]}
      >
        {name}
      </Animated.Text>
      <Animated.View
        style={[
          styles.actions,
          isFaded && styles.gone,
          {
            // Gone before they would lie over what comes up from below.
            opacity: followScroll(yValue, [0, offsetThreshold / 2], [1, 0]),
            transform: [{ translateX: follow([0, 1.98 * offsetThreshold, 2 * offsetThreshold]) }],
          },
        ]}
      >
        {children}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: fontRatio(14),
    overflow: 'hidden',
    paddingBottom: percentOfWidth(2),
    paddingHorizontal: percentOfWidth(5),
    pointerEvents: 'box-none',
  },
  /** White as it is, nobody presses what has passed below it. */
  solid: { pointerEvents: 'auto' },
  ground: {
    ...StyleSheet.absoluteFill,
    backgroundColor: colorPalette.pureWhite,
    pointerEvents: 'none',
  },
  shadow: {
    ...StyleSheet.absoluteFill,
    borderRadius: fontRatio(8),
    boxShadow: '0 2px 5px rgba(0, 0, 0, 0.15)',
  },
  name: {
    flex: 1,
    fontFamily: fontFamilies.sofiaExtraBold,
    fontSize: fontRatio(20),
    lineHeight: fontRatio(26),
    color: colorPalette.black,
    pointerEvents: 'none',
  },
  actions: { flexDirection: 'row', alignItems: 'center', gap: fontRatio(6) },
  gone: { display: 'none' },
});
