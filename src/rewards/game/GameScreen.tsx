/*
 * Puts the daily game together and decides which part of it is on show. `useGameData` holds the
 * game; its phase picks between a spinner, the question with its controls, the thanks of the asker
 * and the end screen. The moves it returns go to the question, the controls and the arrow keys
 * alike, so all of them drive the same state. The screen itself keeps only refs for the tour and
 * the place of the token pill, which the header reports and the animated screens use.
 */
import { Image } from 'expo-image';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View, type LayoutRectangle } from 'react-native';

import type { ScreenProps } from '@/core/navigation/screens';
import { colorPalette } from '@/core/tables/colors';
import { imageRegistry } from '@/core/tables/images';
import { useRoom } from '@/core/tables/room';
import { onKey } from '@/platform/keyboard/keys';
import { Page } from '@/ui/frame/Page';

import { CoachMarkSection } from './CoachMarkSection';
import { GameControls } from './GameControls';
import { GameQuestionSection } from './GameQuestionSection';
import { GameSuccessScreen } from './GameSuccessScreen';
import { Header } from './Header';
import { QuestionTransitionScreen } from './QuestionTransitionScreen';
import { useGameData } from './useGameData';

/**
 * Stands in until the header has laid out its pill.
 */
const UNKNOWN: LayoutRectangle = { x: 0, y: 0, width: 0, height: 0 };

/** The daily game: which restaurants would one recommend for what neighbours ask? */
export default function GameScreen({ navigation, route }: ScreenProps<'GameScreen'>) {
  const isPlayed = route.params?.hasUserPlayedAlready ?? false;
  // The rest, `moves`, carries `take`, `decide` and `mention` and is spread into the children.
  const { game, player, hasTour, endTour, retry, ...moves } = useGameData(isPlayed);
  const { phase, questions, visibleQuestion } = game;
  const [pillLayout, setPillLayout] = useState(UNKNOWN);
  const { isTurned } = useRoom();
  const pill = useRef<View>(null);
  const text = useRef<View>(null);
  const cards = useRef<View>(null);
  const whole = useRef<View>(null);

  const goBack = () => {
    // A second press while the screen is already leaving would otherwise go back one screen too
    // many.
    if (navigation.isFocused()) navigation.goBack();
  };

  // Returns whether the key was used. During the tour, and while the player is typing, arrows are
  // left alone so that they can move the cursor and not cast votes.
  const press = useEffectEvent((key: string): boolean => {
    if (hasTour || phase === 'mentioning' || !navigation.isFocused()) return false;
    if (key === 'ArrowLeft') void moves.decide('skip');
    else if (key === 'ArrowRight') void moves.decide('upvote');
    else if (key === 'ArrowDown') moves.take({ type: 'left' });
    else return false;
    return true;
  });
  // Subscribes once. As an effect event, `press` still reads the current phase and tour, so it
  // isn't a dependency.
  useEffect(() => onKey((key) => press(key)), []);

  const isOver = isPlayed || ['over', 'empty', 'failed'].includes(phase);
  // What this game has brought: from 100 to 110 tokens makes 10.
  const awarded = game.userTokens - game.initialTokens;
  // Having played comes first, as it holds whatever the phase is. Only a game that ran to its end
  // gets as far as the comparison of tokens.
  const outcome = () => {
    if (isPlayed) return 'played';
    if (phase === 'failed') return 'failed';
    if (phase === 'empty') return 'unavailable';
    return awarded > 0 ? 'earned' : 'nothing';
  };

  // The key on the question section mounts it afresh for each question, which starts its entrance
  // again and resets its pull. During the thanks the section is hidden rather than removed, so it
  // keeps its state.
  return (
    <Page color={colorPalette.darkBlack}>
      <Image
        source={imageRegistry.gameScreenBg}
        contentFit="cover"
        style={StyleSheet.absoluteFill}
      />
      <View style={styles.game}>
        <Header tokens={game.userTokens} pill={pill} onPillLayout={setPillLayout} onBack={goBack} />
        {isOver && (
          <GameSuccessScreen
            outcome={outcome()}
            tokensAwarded={awarded}
            pill={pillLayout}
            onBack={goBack}
            onRetry={retry}
          />
        )}
        {!isOver && phase === 'loading' && (
          <ActivityIndicator
            accessibilityLabel="Loading"
            size="large"
            color={colorPalette.pureWhite}
            style={styles.game}
          />
        )}
        {!isOver && phase !== 'loading' && (
          <View
            style={[styles.game, isTurned && styles.row, phase === 'thanking' && styles.unseen]}
          >
            <View style={styles.stage}>
              <GameQuestionSection
                key={visibleQuestion}
                game={game}
                player={player}
                text={text}
                cards={cards}
                whole={whole}
                {...moves}
              />
            </View>
            <GameControls game={game} {...moves} />
          </View>
        )}
        {phase === 'thanking' && (
          <QuestionTransitionScreen
            asker={questions[visibleQuestion]?.user_data}
            pill={pillLayout}
          />
        )}
      </View>
      {hasTour && (
        <CoachMarkSection
          text={text}
          cards={cards}
          whole={whole}
          pill={pill}
          onEnd={endTour}
          onLeave={goBack}
        />
      )}
    </Page>
  );
}

/**
 * `unseen` also stops touches, as a view with no opacity could still be pressed.
 */
const styles = StyleSheet.create({
  game: { flex: 1 },
  /** On a turned phone the buttons stand beside the cards. */
  row: { flexDirection: 'row' },
  // Questions come and go at its edges.
  stage: { flex: 1, overflow: 'hidden' },
  unseen: { opacity: 0, pointerEvents: 'none' },
});
