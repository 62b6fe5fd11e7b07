import { useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, Text } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { EVENT_KEYS } from '@/core/tables/enums';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { percentOfWidth } from '@/core/tables/windowShare';
import { eventBus, type GameCompletionEvent } from '@/core/util/eventBus';
import { hasNativeDriver } from '@/platform/hasNativeDriver';

import { Cards } from './Cards';
import type { RatedRestaurant } from './useComparativeGame';

interface Props {
  merchant: RatedRestaurant;
  /** Of the room for the cards. */
  containerWidth: number;
  containerHeight: number;
  /** The person was about to leave it: it shakes, once. */
  doItLaterNudge?: boolean;
  onGameCompletion?: (event: GameCompletionEvent) => void;
}

/** Asks which restaurant somebody prefers, again and again, until `merchant` has a score of their own. */
export function ComparativeGame({
  merchant,
  containerWidth,
  containerHeight,
  doItLaterNudge = false,
  onGameCompletion,
}: Props) {
  const shakeAnim = useShake(doItLaterNudge);

  const complete = (score?: number) => {
    const event = { ...merchant, score };
    eventBus.emit(EVENT_KEYS.GAME_COMPLETION, event);
    onGameCompletion?.(event);
  };

  return (
    <Animated.View style={[styles.card, { transform: [{ translateX: shakeAnim }] }]}>
      <Text accessibilityRole="header" style={styles.title}>
        Which spot do you prefer?
      </Text>
      <Cards
        // Another restaurant is another game.
        key={merchant.id}
        merchant={merchant}
        containerWidth={containerWidth}
        containerHeight={containerHeight}
        onGameCompletion={complete}
      />
    </Animated.View>
  );
}

function useShake(isWanted: boolean): Animated.Value {
  const [shakeAnim] = useState(() => new Animated.Value(0));
  const hasShaken = useRef(false);
  useEffect(() => {
    if (!isWanted || hasShaken.current) return;
    hasShaken.current = true;
    const leg = (toValue: number) =>
      Animated.timing(shakeAnim, {
        toValue,
        duration: 50,
        useNativeDriver: hasNativeDriver,
      });
    Animated.sequence([10, 0, 10, 0, 10, 0].map(leg)).start();
  }, [isWanted, shakeAnim]);
  return shakeAnim;
}

const styles = StyleSheet.create({
  card: {
    // Cards come and go at the edges of what it lies on.
    alignSelf: 'stretch',
    alignItems: 'center',
    gap: percentOfWidth(2.5),
    overflow: 'hidden',
    // For the shadows of the cards.
    paddingHorizontal: percentOfWidth(2),
    backgroundColor: colorPalette.pureWhite,
  },
  title: {
    fontFamily: fontFamilies.secondarySemiBold,
    fontSize: fontRatio(12),
    color: colorPalette.black,
  },
});
