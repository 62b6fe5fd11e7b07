/*
 * Shows one question and turns gestures into moves of the game. The phase picks between two
 * layouts: the text box while the player mentions a place, otherwise the question with its pile of
 * cards. A swipe on a card goes to `decide`, while a long pull down on the whole section goes to
 * `take`, as does closing the box. The vertical position is the sum of two animated values, one
 * driven by the phase and one by the finger. The parent has to give each question its own key,
 * because the entrance and the measured size belong to a single question.
 */
import { useState, type RefObject } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';

import { fontRatio } from '@/core/tables/fontRatio';
import { useRoom } from '@/core/tables/room';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { hasNativeDriver } from '@/platform/hasNativeDriver';
import { panY } from '@/ui/carousel/panStyles';
import { useAxisDrag } from '@/ui/carousel/useAxisDrag';
import { useMoveTo } from '@/ui/frame/useMoveTo';
import { KeyboardAvoidingView } from '@/ui/inputs/KeyboardAvoidingView';

import { AskedQuestion } from './AskedQuestion';
import { MentionTextBoxSection } from './MentionTextBoxSection';
import { cardsOf, PHASE_MS, type Game } from './playGame';
import { RestaurantGameCard } from './RestaurantGameCard';
import type { Player } from './types';
import type { GameData } from './useGameData';

/** A question that is pulled down further than this is left. */
const PULL = 100;
const SLIDE_MS = 1000;
const SIDE = fontRatio(28);
/**
 * What is left of the window's width between the two side margins. The pile starts from this size
 * and may shrink.
 */
const LARGEST_CARD = percentOfWidth(100) - 2 * SIDE;
/** Suggestions open below the field. */
const ROOM_BELOW_FIELD = fontRatio(110);

/** What the tour points at. */
export interface QuestionParts {
  /**
   * The parent owns these refs and hands them to the tour as well. Their views are marked as not
   * collapsable, since a view that React Native flattens away could not be measured.
   */
  text: RefObject<View | null>;
  cards: RefObject<View | null>;
  whole: RefObject<View | null>;
}

interface Props extends QuestionParts, Pick<GameData, 'take' | 'decide' | 'mention'> {
  game: Game;
  player: Player;
}

/** The question on the table: who asks what, and the pile of restaurants or the box for an own one. */
export function GameQuestionSection({
  game,
  player,
  text,
  cards,
  whole,
  take,
  decide,
  mention,
}: Props) {
  const { isTurned } = useRoom();
  // The index must point at a question. The parent sees to that by not rendering this section
  // while the game is loading, empty, failed or over.
  const question = game.questions[game.visibleQuestion]!;
  const slide = useSlide(game);
  // Made once in a state initializer, so that a render in the middle of a drag keeps the same
  // value.
  const [pull] = useState(() => new Animated.Value(0));
  const pulling = useAxisDrag({
    horizontal: false,
    // Follows at half the finger's travel and only downwards: 120 down moves the section by 60,
    // and any way up leaves it at 0.
    onDrag: (travel) => pull.setValue(Math.max(0, travel) / 2),
    // The limit is held against the finger's full travel, not the halved offset: 100 springs back
    // and 101 leaves, with the section only 50.5 lower. The pull springs back to 0 in both cases,
    // as the fall itself comes from `slide`.
    onRelease(travel) {
      Animated.spring(pull, { toValue: 0, useNativeDriver: hasNativeDriver }).start();
      if (travel > PULL) take({ type: 'left' });
    },
  });
  // Added up, so a question that is let go while pulled down falls on from where it is.
  const moved = { transform: [{ translateY: Animated.add(slide, pull) }] };

  // This return has to stay below the hooks, which must run in the same order in each phase. The
  // drag handlers aren't attached in this layout, so a drag here doesn't leave the question.
  if (game.phase === 'mentioning') {
    return (
      <Animated.View style={[styles.section, moved]}>
        <KeyboardAvoidingView roomBelowField={ROOM_BELOW_FIELD}>
          <View style={styles.aboveBox}>
            <AskedQuestion question={question} />
          </View>
          <MentionTextBoxSection
            player={player}
            slug={question.slug}
            onPost={mention}
            onClose={() => take({ type: 'boxClosed' })}
          />
        </KeyboardAvoidingView>
      </Animated.View>
    );
  }
  return (
    <Animated.View {...pulling} style={[styles.section, styles.middle, panY, moved]}>
      <View ref={whole} collapsable={false} style={[styles.whole, isTurned && styles.row]}>
        <View ref={text} collapsable={false} style={isTurned && styles.section}>
          <AskedQuestion question={question} />
        </View>
        <Pile game={game} area={cards} decide={decide} />
      </View>
    </Animated.View>
  );
}

interface PileProps extends Pick<GameData, 'decide'> {
  game: Game;
  area: QuestionParts['cards'];
}

/** In low windows the cards are smaller. */
function Pile({ game, area, decide }: PileProps) {
  // Nothing is drawn until layout has reported a height, which then serves as both sides of a
  // square. Cards up to `visibleIndex` are drawn in order, so the last lies on top: at index 1
  // these are cards 0 and 1, at index 0 only card 0. Only the top one is told the action.
  const { questions, visibleQuestion, visibleIndex, actionType } = game;
  const [side, setSide] = useState(0);
  return (
    <View onLayout={({ nativeEvent }) => setSide(nativeEvent.layout.height)} style={styles.room}>
      {side > 0 && (
        <View ref={area} collapsable={false} style={{ width: side, height: side }}>
          {cardsOf(questions[visibleQuestion])
            .slice(0, visibleIndex + 1)
            .map((card, index) => (
              <RestaurantGameCard
                // The pile only ever loses its last one.
                key={index}
                item={card}
                side={side}
                isOnTop={index === visibleIndex}
                actionType={index === visibleIndex ? actionType : undefined}
                onSwipe={(action) => void decide(action)}
              />
            ))}
        </View>
      )}
    </View>
  );
}

/** Each question but the first comes down from above, and falls when it is left. */
function useSlide({ phase, visibleQuestion }: Game): Animated.Value {
  // The fall speeds up and takes the time set for the pausing phase, while the entrance takes
  // `SLIDE_MS`. The first question starts at 0 and has 0 as its target, so it simply stands there.
  const isLeaving = phase === 'pausing';
  return useMoveTo(isLeaving ? percentOfHeight(80) : 0, {
    from: visibleQuestion === 0 ? 0 : -percentOfHeight(80),
    duration: isLeaving ? PHASE_MS.pausing : SLIDE_MS,
    easing: isLeaving ? Easing.in(Easing.quad) : Easing.inOut(Easing.quad),
  });
}

const styles = StyleSheet.create({
  section: { flex: 1 },
  middle: { justifyContent: 'center', paddingHorizontal: SIDE, paddingVertical: fontRatio(4) },
  whole: { flexShrink: 1, gap: fontRatio(14) },
  row: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  aboveBox: { marginHorizontal: SIDE },
  // Across the row that it stands in on a turned phone.
  room: { flexBasis: LARGEST_CARD, flexShrink: 1, alignSelf: 'stretch', alignItems: 'center' },
});
