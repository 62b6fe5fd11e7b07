/*
 * Draws the two cards of a round and turns the steps of `useComparativeGame` into motion. Once the
 * game is loaded, the left card slides aside from the middle while the right one and the OR come
 * in. A choice plays `onNextCard`, which calls `ask` only when its animation has finished;
 * `onResetCards` then puts the right card back at its place. A score brings the left card to the
 * middle before the parent hears of it.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';

import { percentOfWidth } from '@/core/tables/windowShare';
import { hasNativeDriver } from '@/platform/hasNativeDriver';

import { FadeAway } from './FadeAway';
import { OR } from './OR';
import { SingleCard } from './SingleCard';
import { useComparativeGame, type RatedRestaurant } from './useComparativeGame';

interface Props {
  merchant: RatedRestaurant;
  containerWidth: number;
  containerHeight: number;
  onGameCompletion: (score?: number) => void;
}

const GAP = percentOfWidth(2);
const OR_HEIGHT = percentOfWidth(10);

const to = (
  value: Animated.Value,
  toValue: number,
  duration: number,
  easing: (share: number) => number = Easing.linear,
) => Animated.timing(value, { toValue, duration, easing, useNativeDriver: hasNativeDriver });

/** The two cards, and how they come and go. */
export function Cards({ merchant, containerWidth, containerHeight, onGameCompletion }: Props) {
  // With a width of 300 and a gap of 8, a card is 142 wide and `middle` is 75. The card's centre
  // is then at 75 + 71 = 146, half of the 292 that the view takes.
  const cardWidth = (containerWidth - 2 * GAP) / 2;
  const cardHeight = containerHeight - GAP;
  /** From the left place to the middle of both. */
  const middle = (cardWidth + GAP) / 2;
  // More than the height of the view, so a card starts wholly beneath it.
  const below = 2 * containerHeight;

  // Kept in state so that each value outlives the renders; a new one would lose its motion. The
  // starting places are worked out once, at mount.
  const [leftCardAnim] = useState(() => new Animated.Value(middle));
  const [orCardAnim] = useState(() => new Animated.Value(percentOfWidth(110)));
  const [rightCardVerticalAnim] = useState(() => new Animated.Value(below));
  const [rightCardAnim] = useState(() => new Animated.Value(0));
  const [nextCardAnim] = useState(() => new Animated.Value(below));
  const [backgroundScale] = useState(() => new Animated.Value(0));

  const { roundInfo, isLoading, isGameLoaded, selectCard } = useComparativeGame({
    merchant,
    onNextCard: (ask) => {
      // An earlier round left this card at 0, so it has to go back down before it can rise again.
      nextCardAnim.setValue(below);
      // The chosen card's background scales up for 300 ms, holds for 300 and shrinks for 150; then
      // the right card leaves as the next one rises, for 500. So `ask` comes after 1250 ms, and
      // not at all when the sequence was cut short.
      Animated.sequence([
        to(backgroundScale, 1, 300, Easing.out(Easing.exp)),
        Animated.delay(300),
        to(backgroundScale, 0, 150, Easing.out(Easing.exp)),
        Animated.parallel([to(rightCardAnim, percentOfWidth(100), 500), to(nextCardAnim, 0, 500)]),
      ]).start(({ finished }) => finished && ask());
    },
    onResetCards: () => rightCardAnim.setValue(0),
    // The score is passed on after 500 ms: 250 of sliding and 250 of rest.
    onGameCompletion: (score) =>
      Animated.sequence([to(leftCardAnim, middle, 250), Animated.delay(250)]).start(
        ({ finished }) => finished && onGameCompletion(score),
      ),
  });

  // An effect event, so that the effect below depends on `isGameLoaded` alone and doesn't replay
  // the entrance on other renders.
  const bringPair = useEffectEvent(() =>
    Animated.parallel([
      to(leftCardAnim, 0, 500),
      to(orCardAnim, 0, 500),
      to(rightCardVerticalAnim, 0, 500),
    ]).start(),
  );
  useEffect(() => {
    if (isGameLoaded) bringPair();
  }, [isGameLoaded]);

  // Whoever leaves has played enough: nothing more is asked or told.
  useEffect(
    () => () => {
      for (const value of [leftCardAnim, backgroundScale, rightCardAnim, nextCardAnim]) {
        value.stopAnimation();
      }
    },
    [leftCardAnim, backgroundScale, rightCardAnim, nextCardAnim],
  );

  // `chosen` decides which card gets the shared `backgroundScale`; the other gets none and keeps
  // still.
  const { left, right, chosen } = roundInfo;
  const size = { cardWidth, cardHeight };
  // Shared by the right card and the loading card, so that the latter lands exactly where the
  // former was.
  const rightPlace = [styles.card, { left: cardWidth + GAP }];
  return (
    <View style={{ width: 2 * cardWidth + GAP, height: containerHeight }}>
      <Animated.View style={[styles.card, { transform: [{ translateX: leftCardAnim }] }]}>
        <SingleCard
          item={left}
          backgroundScale={chosen === 'left' ? backgroundScale : undefined}
          onClick={selectCard}
          {...size}
        />
      </Animated.View>
      {right && (
        <Animated.View
          style={[
            rightPlace,
            { transform: [{ translateY: rightCardVerticalAnim }, { translateX: rightCardAnim }] },
          ]}
        >
          <SingleCard
            item={right}
            left={false}
            backgroundScale={chosen === 'right' ? backgroundScale : undefined}
            onClick={selectCard}
            {...size}
          />
        </Animated.View>
      )}
      <Animated.View
        pointerEvents="none"
        style={[rightPlace, { transform: [{ translateY: nextCardAnim }] }]}
      >
        <FadeAway isShown={!!right && !!chosen}>
          <SingleCard left={false} isLoading={isLoading} {...size} />
        </FadeAway>
      </Animated.View>
      <Animated.View
        pointerEvents="none"
        style={[
          styles.or,
          { top: containerHeight / 2 - OR_HEIGHT / 2, transform: [{ translateX: orCardAnim }] },
        ]}
      >
        <FadeAway isShown={!!right}>
          <OR />
        </FadeAway>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { position: 'absolute' },
  or: { position: 'absolute', left: 0, right: 0, alignItems: 'center' },
});
