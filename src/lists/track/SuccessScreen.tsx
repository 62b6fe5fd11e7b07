/*
 * Shows the place just visited on a map and offers at most one next step below it: the comparison
 * game, or else questions about restaurants ordered from earlier. Each answer to those questions
 * replaces the restaurant on show, so map, progress and game follow the last one rated. The result
 * of the last answer is merged in as well and can open the game. The screen sends nothing about
 * closing itself but calls back to the popup.
 */
import { Image } from 'expo-image';
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import type { GameCompletionEvent } from '@/core/util/eventBus';
import type { Verdict } from '@/ui/rating/ratings';

import { ComparativeGame } from '../game/ComparativeGame';
import { MAX_BEEN_CARDS, missingRestaurants, showsProgress } from './beenToProgress';
import { BeenToProgressBadge } from './BeenToProgressBadge';
import { DoItLaterButton } from './DoItLaterButton';
import { MapViewComponent } from './MapViewComponent';
import { ReviewRecentlyTried } from './ReviewRecentlyTried';
import { tellScore } from './tellScore';
import type { VisitedRestaurant } from './useAddRestaurantPopup';

interface Props {
  /**
   * The rating of the first restaurant. It stays the same while others are rated, unlike the one
   * kept in the state.
   */
  ratingId: Verdict;
  merchant: VisitedRestaurant;
  /** The person was about to close while the game was offered. */
  doItLaterNudge: boolean;
  /**
   * Leaves without asking again, since the popup hands over the step that lies behind its nudge.
   */
  doItLater: () => void;
  onGameOver: () => void;
}

/** After a visit was told: where it was, and what can be told next. */
export function SuccessScreen({
  ratingId,
  merchant,
  doItLaterNudge,
  doItLater,
  onGameOver,
}: Props) {
  /** The restaurant that was rated last: here, it may be another one. */
  const [shown, setShown] = useState({ details: merchant, ratingId });
  const { eligible_for_restaurant_review: hasGame, liked_been_to_count: liked } = shown.details;
  const isEncouraged = showsProgress(liked, shown.ratingId);
  // A game on offer comes before any questions. If it is expressly ruled out, the first rating has
  // to be 'liked'; if nothing is said about it, the questions come whatever that rating was. For
  // example, false with 'liked' asks, and false with another rating doesn't.
  const asksForOthers =
    !hasGame &&
    shown.details.past_ordered_restaurants.length > 0 &&
    // Whoever didn't like the first place isn't in the mood. What they say of the others doesn't count.
    (hasGame === undefined || ratingId === 'liked');

  // Closes the popup first and then tells the score, which counts as 0 if the game ended without
  // one. Name, count and rating are those of the restaurant on show, which may not be the first.
  const endGame = ({ score }: GameCompletionEvent) => {
    onGameOver();
    tellScore({ name: shown.details.name, score: score ?? 0, liked, ratingId: shown.ratingId });
  };

  // In onRated the later spreads win: the first restaurant is the base, the one just rated lays
  // its own fields over it, and the result comes on top for the last one only. Until then just the
  // liked count is taken from a result, and after a refusal the former count stays. The questions
  // keep running over the first restaurant's own list, so their position in it remains valid while
  // the details change.
  return (
    <ScrollView bounces={false} contentContainerStyle={styles.content}>
      <MapViewComponent merchant={shown.details} />
      {hasGame && (
        <View style={styles.game}>
          <ComparativeGame
            merchant={shown.details}
            doItLaterNudge={doItLaterNudge}
            containerWidth={percentOfWidth(80)}
            containerHeight={percentOfWidth(38)}
            onGameCompletion={endGame}
          />
        </View>
      )}
      {isEncouraged && (
        <View style={[styles.panel, styles.progress]}>
          <BeenToProgressBadge value={liked} maxValue={MAX_BEEN_CARDS} />
          <Text style={styles.panelText}>
            You&apos;re one step closer to unlock personalised ratings.{' '}
            <Text style={styles.strong}>Add {missingRestaurants(liked)} you like!</Text>
          </Text>
        </View>
      )}
      {hasGame && doItLaterNudge && (
        <View style={[styles.panel, styles.nudge]}>
          <Image source={imageRegistry.exclaim} style={styles.sign} contentFit="contain" />
          <Text style={styles.panelText}>{strings.playGameNudge}</Text>
          <DoItLaterButton onPress={doItLater} />
        </View>
      )}
      {asksForOthers && (
        <ReviewRecentlyTried
          triedMerchants={merchant.past_ordered_restaurants}
          onRated={(tried, triedRating, result, isLast) =>
            setShown({
              ratingId: triedRating,
              details: {
                ...merchant,
                liked_been_to_count: result?.liked_been_to_count ?? liked,
                ...tried,
                // What follows is decided once all have been asked about.
                ...(isLast && result),
              },
            })
          }
        />
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { gap: fontRatio(16), paddingBottom: fontRatio(4) },
  game: { alignItems: 'center' },
  panel: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: percentOfWidth(3),
    marginHorizontal: percentOfWidth(5),
    padding: percentOfWidth(3),
    borderRadius: fontRatio(10),
  },
  progress: { backgroundColor: colorPalette.accentGreen },
  nudge: { backgroundColor: colorPalette.accent },
  panelText: { ...textStyles.body, flex: 1 },
  strong: { fontFamily: fontFamilies.secondarySemiBold },
  sign: { width: fontRatio(20), height: fontRatio(20) },
});
