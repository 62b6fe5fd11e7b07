/*
 * Shows a restaurant's offers as a ticker: one column of equal cells slides behind a window one
 * cell high. A timer advances the index of the shown offer, and that index drives the column, the
 * dots and what screen readers can reach. The timer rests while the screen is out of focus. A
 * change in the number of offers mounts the ticker anew, so the index can't point past the end.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { useMoveTo } from '@/ui/frame/useMoveTo';
import { SmallPicture } from '@/ui/images/SmallPicture';
import { DashedDivider } from '@/ui/widgets/DashedDivider';

import type { RestaurantSocialDetails } from '../types';
import { Indicator, INDICATOR_STEP } from './Indicator';

type Offers = RestaurantSocialDetails['offers'];

/**
 * Counted from one turn to the next, so the movement is part of it: an offer stands still for
 * about 1700 ms.
 */
const TURN_MS = 2000;
const MOVE_MS = 300;

/** The offers of a restaurant, one at a time. */
export function RestaurantOffers({ offers }: { offers: Offers }) {
  // Another number of offers begins with the first.
  return offers.length > 0 && <Ticker key={offers.length} offers={offers} />;
}

function Ticker({ offers }: { offers: Offers }) {
  const count = offers.length;
  const isInView = useIsFocused();
  const [shown, setShown] = useState(0);
  // Animations count as interactions by default, and one that keeps coming back would hold up work
  // that waits for them to end.
  const position = useMoveTo(shown, { duration: MOVE_MS, isInteraction: false });

  useEffect(() => {
    // A single offer needs no timer. Out of focus none is set either, and shown keeps its value,
    // so the ticker goes on from the same offer.
    if (!isInView || count < 2) return;
    // The updater receives the current index, so the effect needn't depend on shown. With three
    // offers it runs 0, 1, 2 and then 0 again.
    const timer = setInterval(() => setShown((now) => (now + 1) % count), TURN_MS);
    return () => clearInterval(timer);
  }, [isInView, count]);

  // For the offer at index 2 the column ends up two cells higher. It follows the animated position
  // and glides, while the dots follow shown itself and jump.
  return (
    <View style={styles.card}>
      <SmallPicture source={imageRegistry.percentageOff} style={styles.icon} />
      <DashedDivider color={colorPalette.silverWithOpacity} style={styles.divider} />
      <View style={styles.window}>
        <Animated.View
          style={{ transform: [{ translateY: Animated.multiply(position, -CELL_HEIGHT) }] }}
        >
          {offers.map(({ id, title }, index) => (
            <View key={id} aria-hidden={index !== shown} style={styles.cell}>
              <Text numberOfLines={2} style={styles.title}>
                {title}
              </Text>
            </View>
          ))}
        </Animated.View>
      </View>
      <View style={styles.dots}>
        <View style={{ transform: [{ translateY: -shown * INDICATOR_STEP }] }}>
          {offers.map(({ id }, index) => (
            <Indicator key={id} isSelected={index === shown} />
          ))}
        </View>
      </View>
    </View>
  );
}

/**
 * The window, the cells and the shift must share this height, or the offers would drift out of the
 * window a bit more with each index.
 */
const CELL_HEIGHT = percentOfHeight(5);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: percentOfWidth(2.5),
    marginHorizontal: percentOfWidth(5),
    paddingHorizontal: percentOfWidth(2.5),
    paddingVertical: percentOfWidth(1.5),
    borderWidth: 1,
    borderColor: colorPalette.silverWithOpacity,
    borderRadius: percentOfWidth(2),
    backgroundColor: colorPalette.accent,
  },
  icon: { width: percentOfWidth(6), height: percentOfWidth(5) },
  divider: { alignSelf: 'center', height: CELL_HEIGHT * 0.8 },
  window: { flex: 1, height: CELL_HEIGHT, overflow: 'hidden' },
  cell: { height: CELL_HEIGHT, justifyContent: 'center' },
  title: { ...textStyles.strongBody, lineHeight: fontRatio(16) },
  dots: { width: fontRatio(10), height: fontRatio(28), overflow: 'hidden' },
});
