/*
 * Draws the controls that go with the cards: two vote buttons, a button that leaves the question,
 * and a row of bars for progress. Nothing is kept here. What is shown and what is locked follow
 * from the game passed in, and presses go out through `decide` for a card and `take` for the whole
 * question. The vote buttons go away while the player writes an own answer, but the skip button
 * stays.
 */
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { useRoom } from '@/core/tables/room';
import { percentOfWidth } from '@/core/tables/windowShare';
import { IconButton } from '@/ui/buttons/IconButton';
import { Press } from '@/ui/buttons/Press';
import { SmallPicture } from '@/ui/images/SmallPicture';

import { cardsOf, type Game } from './playGame';
import type { GameData } from './useGameData';

/**
 * Picks just the two moves that the buttons make; `mention` is left to the text box.
 */
interface Props extends Pick<GameData, 'take' | 'decide'> {
  game: Game;
}

/** For those who would rather press than swipe, and how far the game is. */
export function GameControls({ game, take, decide }: Props) {
  const { isTurned } = useRoom();
  // `visibleQuestion` counts from 0. At 1 of 3 questions the label reads "Question 2 of 3" and the
  // bars 0 and 1 are yellow.
  const { phase, questions, visibleQuestion, visibleIndex } = game;
  // The card on top of the pile, so the buttons act on the same one as a swipe. An index with no
  // card gives undefined, which the labels below allow for.
  const card = cardsOf(questions[visibleQuestion])[visibleIndex];
  // Shared by both buttons, so they lock and unlock together. Outside the choosing phase a press
  // must not count as a vote.
  const vote = { size: fontRatio(48), disabled: phase !== 'choosing' || !card };
  return (
    <View style={[styles.controls, isTurned && styles.beside]}>
      {phase !== 'mentioning' && (
        <View style={styles.votes}>
          <IconButton
            {...vote}
            label={`Skip ${card?.name ?? ''}`}
            icon={imageRegistry.swipeUnselect}
            onPress={() => void decide('skip')}
          />
          <IconButton
            {...vote}
            label={`Upvote ${card?.name ?? ''}`}
            icon={imageRegistry.swipeSelect}
            onPress={() => void decide('upvote')}
          />
        </View>
      )}
      <Press
        accessibilityLabel="Skip this question"
        hitSlop={4}
        onPress={() => take({ type: 'left' })}
        style={styles.skip}
      >
        <Text style={styles.skipText}>SKIP</Text>
        <SmallPicture isWhite source={imageRegistry.customBack} style={styles.arrow} />
      </Press>
      <View
        accessible
        accessibilityRole="progressbar"
        accessibilityLabel={`Question ${visibleQuestion + 1} of ${questions.length}`}
        style={styles.bars}
      >
        {questions.map((_, index) => (
          <View key={index} style={[styles.bar, index <= visibleQuestion && styles.reached]} />
        ))}
      </View>
    </View>
  );
}

/**
 * A bar is a fifth of `percentOfWidth(84)` however many questions there are: two questions fill
 * two fifths of that width plus one gap.
 */
const styles = StyleSheet.create({
  controls: { alignItems: 'center', paddingBottom: fontRatio(10) },
  beside: { justifyContent: 'center', width: percentOfWidth(60) },
  votes: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    marginBottom: fontRatio(4),
  },
  skip: { alignItems: 'center', paddingHorizontal: fontRatio(20), paddingVertical: fontRatio(4) },
  skipText: {
    fontFamily: fontFamilies.sofiaBold,
    fontSize: fontRatio(14),
    lineHeight: fontRatio(18),
    color: colorPalette.pureWhite,
  },
  arrow: { width: fontRatio(16), height: fontRatio(16), transform: [{ rotate: '-90deg' }] },
  bars: { flexDirection: 'row', gap: fontRatio(6), marginTop: fontRatio(6) },
  bar: {
    width: percentOfWidth(84) / 5,
    height: fontRatio(7),
    borderRadius: fontRatio(4),
    backgroundColor: colorPalette.pureWhite,
  },
  reached: { backgroundColor: colorPalette.newYellow },
});
