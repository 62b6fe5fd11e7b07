/*
 * Draws the way into the game or, when there is none to play, what suits the place. Whenever the
 * screen gains focus or the edition changes, the hook below asks GameManager whether the person
 * may play and then the backend whether there is a game. True draws the card, false the question
 * banner and undefined a placeholder; below an order the last two draw nothing. A press checks
 * with GameManager again and tells the game screen the result.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { Image } from 'expo-image';
import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { isSignedIn } from '@/auth/socialGate';
import type { AppNavigation } from '@/core/navigation/screens';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { useReducedMotion } from '@/platform/reducedMotion';
import { Press } from '@/ui/buttons/Press';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { useTurns } from '@/ui/frame/useTurns';
import { skeletonStyles } from '@/ui/skeletons/skeletonStyles';

import { CANT_DECIDE_HEIGHT, CantDecide } from '../CantDecide';
import { checkGame } from './api';
import { GameManager } from './GameManager';
import { ShimmeringText } from './ShimmeringText';

interface Props {
  /** Below an order, which has nothing to show in place of a game. */
  fromOrderStatus?: boolean;
  /** With another one it looks again whether there is a game. */
  edition?: number;
}

/** The way into today's game, as long as there is one to play. */
export function GameCard({ fromOrderStatus = false, edition }: Props) {
  const navigation = useNavigation<AppNavigation>();
  const isFocused = useIsFocused();
  const isStill = useReducedMotion();
  const isAvailable = useAvailableGame(isFocused, edition);
  const turns = useTurns();

  async function open(): Promise<void> {
    // Taken before the wait, so that afterwards it can tell whether this press still counts.
    const turn = turns.next();
    // Asked again: the game may have been finished since the card was drawn.
    const canPlay = await GameManager.canPlay();
    // The turn is checked first because isSignedIn can itself send a guest to sign in, which a
    // press that was called off must not do. A game already played doesn't stop the navigation; it
    // only sets the flag.
    if (!turn.aborted && isSignedIn(navigation))
      navigation.navigate('GameScreen', { hasUserPlayedAlready: !canPlay });
  }

  // The place is tested before the placeholder, so nothing flashes up below an order while the
  // first answer is awaited.
  if (!isAvailable) {
    if (fromOrderStatus) return null;
    if (isAvailable === undefined) return <View style={[skeletonStyles.block, styles.awaited]} />;
    return <CantDecide />;
  }
  // The press area fills the card behind the title and the button. The title lets touches through
  // to it, the button takes its own, and both ways end in open.
  return (
    <View style={styles.place}>
      {fromOrderStatus && <Text style={styles.heading}>{strings.GAME_CARD_HEADER}</Text>}
      <View style={styles.card}>
        <Image
          source={imageRegistry.gameCardBg}
          contentFit="cover"
          style={StyleSheet.absoluteFill}
        />
        <Image
          source={imageRegistry.coinsFalling}
          autoplay={!isStill}
          contentFit="cover"
          style={styles.coins}
        />
        {/* The button says the same to keys and screen readers. */}
        <Press aria-hidden tabIndex={-1} onPress={open} style={StyleSheet.absoluteFill} />
        <View pointerEvents="none">
          <ShimmeringText isActive={isFocused} style={styles.title}>
            {strings.GAME_CARD_TITLE}
          </ShimmeringText>
        </View>
        <PrimaryButton
          next
          label={strings.PLAY_WIN}
          width={fontRatio(95)}
          height={fontRatio(24)}
          fontSize={fontRatio(12)}
          onPress={open}
        />
      </View>
    </View>
  );
}

/** Looks whenever the screen comes into view. Without an answer all stays as it was; undefined at first. */
function useAvailableGame(isFocused: boolean, edition?: number): boolean | undefined {
  // Undefined until a first look has come to an end, which is what the placeholder goes by.
  const [isAvailable, setIsAvailable] = useState<boolean>();
  useEffect(() => {
    if (!isFocused) return;
    let isWanted = true;
    async function look() {
      // Somebody who can't play today gets a plain false, and the backend isn't asked.
      const answer = (await GameManager.canPlay()) ? await checkGame() : false;
      // A null or undefined answer keeps the value before. The default turns the initial undefined
      // into false, so a first look without an answer still ends the placeholder, while a true
      // from an earlier look stays true.
      if (isWanted) setIsAvailable((before = false) => answer ?? before);
    }
    void look();
    // Runs when the focus goes, the edition changes or the card unmounts. The request itself goes
    // on, but its late answer is dropped and can't overwrite that of a newer look.
    return () => {
      isWanted = false;
    };
  }, [isFocused, edition]);
  return isAvailable;
}

/**
 * Card, placeholder and question banner share this height and the same top margin, so what lies
 * beneath doesn't jump when one replaces another.
 */
const HEIGHT = CANT_DECIDE_HEIGHT;

const styles = StyleSheet.create({
  place: { alignSelf: 'center', width: percentOfWidth(90), marginTop: fontRatio(16) },
  heading: { ...textStyles.label, marginBottom: fontRatio(4) },
  card: {
    overflow: 'hidden',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: HEIGHT,
    paddingHorizontal: fontRatio(20),
    borderRadius: fontRatio(8),
    // Until the picture is there.
    backgroundColor: colorPalette.eggPlant,
  },
  awaited: {
    alignSelf: 'center',
    width: percentOfWidth(90),
    height: HEIGHT,
    marginTop: fontRatio(16),
    borderRadius: fontRatio(8),
  },
  coins: { position: 'absolute', right: 0, width: fontRatio(99), height: HEIGHT },
  title: {
    fontFamily: fontFamilies.sofiaExtraBold,
    fontSize: fontRatio(24),
    lineHeight: fontRatio(28),
    color: colorPalette.newYellow,
    textShadowColor: colorPalette.darkBlack,
    textShadowOffset: { width: 4, height: 2 },
    textShadowRadius: 1,
  },
});
