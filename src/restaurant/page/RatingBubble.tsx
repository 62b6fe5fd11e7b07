/*
 * Renders the bubble that belongs to a restaurant's rating. A nudge prepared elsewhere decides
 * what is in it: a message, which can be pressed if more visits are to be tracked, a comparative
 * game, or both. The game is held back until this screen has been in focus while the nudge asks
 * for it, and its space is reserved meanwhile.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import type { ComponentProps } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import type { AppNavigation } from '@/core/navigation/screens';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { ComparativeGame } from '@/lists/game/ComparativeGame';
import { Press } from '@/ui/buttons/Press';
import { useEver } from '@/ui/frame/useEver';
import { SmallPicture } from '@/ui/images/SmallPicture';
import { DialogueWithShadow } from '@/ui/widgets/DialogueWithShadow';

import type { RatingNudge } from '../rating/prepareNudgeData';

interface Props {
  nudge: RatingNudge;
  /**
   * Taken from the props of ComparativeGame, so that a change of what the game needs shows up here
   * as a type error.
   */
  merchant: ComponentProps<typeof ComparativeGame>['merchant'];
}

/** Points at a restaurant's rating: explains it, or unlocks it. */
export function RatingBubble({ nudge, merchant }: Props) {
  const navigation = useNavigation<AppNavigation>();
  const { message, isToTrackMore, isForGame, shouldShowGameCompletion } = nudge;
  // Who has just told of their visit plays on the card that asked about it. The backend knows one game
  // at a time, so the one here begins when they are back.
  const isInView = useIsFocused();
  // Both must hold at the same moment. While another card lies over this screen isInView is false,
  // and mounting the game then would start it behind that card.
  const hasBegun = useEver(isForGame && isInView);

  return (
    <DialogueWithShadow
      withoutShadow={isForGame}
      shadowProps={isForGame ? { shadowColor: colorPalette.newLightSilver } : undefined}
    >
      {!!message && (
        <Press
          disabled={!isToTrackMore}
          accessibilityRole={isToTrackMore ? 'button' : 'text'}
          style={styles.row}
          onPress={() => navigation.navigate('TrackRestaurant')}
        >
          {isToTrackMore && (
            <View style={styles.plus}>
              <SmallPicture source={imageRegistry.plusBlack} style={styles.sign} />
            </View>
          )}
          {shouldShowGameCompletion && (
            <SmallPicture source={imageRegistry.orderCheckCircleGreen} style={styles.check} />
          )}
          <Text style={styles.message}>{message}</Text>
        </Press>
      )}
      {isForGame && (
        <View style={styles.game}>
          {hasBegun && (
            <ComparativeGame
              merchant={merchant}
              containerWidth={percentOfWidth(80)}
              containerHeight={GAME}
            />
          )}
        </View>
      )}
    </DialogueWithShadow>
  );
}

/**
 * Must stand above the styles, which read it as the module loads. Half of it as the radius makes
 * the plus a circle, and the check mark has the same size, so the message starts at the same place
 * beside either.
 */
const PLUS = fontRatio(20);
/** As high as the cards of the game. */
const GAME = percentOfWidth(20);

/**
 * The game's minHeight keeps room for the cards before they are mounted, so the page below doesn't
 * jump when the game begins.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: percentOfWidth(2) },
  plus: {
    width: PLUS,
    height: PLUS,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: PLUS / 2,
    backgroundColor: colorPalette.newLightYellow,
  },
  sign: { width: fontRatio(10), height: fontRatio(10) },
  check: { width: PLUS, height: PLUS },
  game: { minHeight: GAME + fontRatio(24) },
  message: {
    ...textStyles.strongBody,
    flex: 1,
    fontSize: fontRatio(11),
    lineHeight: fontRatio(16),
  },
});
