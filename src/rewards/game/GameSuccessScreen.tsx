/*
 * Fills the place of the cards when there is nothing to play: after a game, on a day already
 * played, or when no game could be had. The outcome picks the headline and the extras, which are
 * coins and a sum for earned tokens and a retry button for a failed fetch. The panel grows into
 * place, and until a timer has run out the whole screen takes no touches. A stream of coins joins
 * the panel to the pill in the header, so it needs the pill's layout from the parent and the
 * panel's own position.
 */
import { Image } from 'expo-image';
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, Text, View, type LayoutRectangle } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { useRoom } from '@/core/tables/room';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { useReducedMotion } from '@/platform/reducedMotion';
import { IconButton } from '@/ui/buttons/IconButton';
import { Press } from '@/ui/buttons/Press';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { useMoveTo } from '@/ui/frame/useMoveTo';
import { SmallPicture } from '@/ui/images/SmallPicture';
import { CoinAnimation } from '@/ui/widgets/CoinAnimation';

/**
 * The keys are also the type of `outcome`, so a new outcome needs its headline here. Other than
 * `earned`, each one gets the plain picture instead of the coins.
 */
const HEADLINES = {
  earned: 'You’re a true\nRestaurant Guru!',
  played: 'Hey there! Come back tomorrow to play the Munchy Game again and earn more tokens.',
  nothing: 'No tokens earned.\nPlay to help your\ncommunity and earn\ntokens! ',
  unavailable: 'There is no game right now.\nPlease come back later.',
  failed: 'The game could not be fetched.',
};

interface Props {
  outcome: keyof typeof HEADLINES;
  /**
   * Shown only when the outcome is `earned`.
   */
  tokensAwarded: number;
  /** Where the tokens go. */
  pill: LayoutRectangle;
  onBack: () => void;
  /** For a game that has failed. */
  onRetry: () => void;
}

/** The end of a game, or what stands in place of one. */
export function GameSuccessScreen({ outcome, tokensAwarded, pill, onBack, onRetry }: Props) {
  // With reduced motion the coin stream is still drawn, but doesn't start playing by itself.
  const isStill = useReducedMotion();
  const { isTurned } = useRoom();
  // 0 means not measured yet. The stream waits for a value above 0, because its height depends on
  // it.
  const [panelTop, setPanelTop] = useState(0);
  const { isThere, entrance } = useEntrance();
  const hasEarned = outcome === 'earned';
  // The touch lock sits on the outermost view, so it covers the close button, the retry and GO
  // BACK together. The stream lies over everything and lets touches through, or it would block the
  // panel below it. Its left edge is 1.3 pill widths to the left of the pill: a pill at 250 that
  // is 100 wide gives 250 - 130 = 120.
  return (
    <View pointerEvents={isThere ? 'auto' : 'none'} style={styles.screen}>
      <Animated.View style={[styles.middle, entrance]}>
        <View
          onLayout={({ nativeEvent }) => setPanelTop(nativeEvent.layout.y)}
          style={styles.panel}
        >
          <IconButton
            label="Close"
            icon={imageRegistry.popupClose}
            size={fontRatio(24)}
            onPress={onBack}
            style={styles.close}
          />
          {hasEarned ? (
            <CoinAnimation style={styles.coins} />
          ) : (
            <Image source={imageRegistry.imgNoData} contentFit="contain" style={styles.picture} />
          )}
          <Text accessibilityRole="header" style={styles.headline}>
            {HEADLINES[outcome]}
          </Text>
          {outcome === 'failed' && (
            <PrimaryButton label="TRY AGAIN" width={percentOfWidth(60)} onPress={onRetry} />
          )}
          {hasEarned && (
            <>
              <View
                accessible
                accessibilityLabel={`You’ve earned ${tokensAwarded} tokens.`}
                style={styles.line}
              >
                <Text style={textStyles.strongBody}>You’ve earned</Text>
                <Image source={imageRegistry.coinIcon} style={styles.coin} />
                <Text style={textStyles.strongBody}>{`${tokensAwarded} tokens.`}</Text>
              </View>
              <Text style={styles.invitation}>Play again tomorrow to collect more tokens!</Text>
            </>
          )}
        </View>
      </Animated.View>
      {/* A turned phone has room for the panel alone, and for the arrow at the top. */}
      {!isTurned && (
        <Press onPress={onBack} style={styles.back}>
          <SmallPicture isWhite source={imageRegistry.next} style={styles.arrow} />
          <Text style={styles.backText}>GO BACK</Text>
        </Press>
      )}
      {hasEarned && panelTop > 0 && (
        <View pointerEvents="none" style={StyleSheet.absoluteFill}>
          <Image
            source={imageRegistry.coinsAdding}
            autoplay={!isStill}
            contentFit="fill"
            style={[
              styles.stream,
              { left: pill.x - 1.3 * pill.width, height: panelTop + COINS - STREAM_TOP },
            ]}
          />
        </View>
      )}
    </View>
  );
}

/** The second tap of an impatient finger was meant for the question that has just gone. */
const ARRIVES_MS = 500;

function useEntrance() {
  // Turns true once and stays so for as long as the screen is mounted. A new end screen starts
  // locked again.
  const [isThere, setIsThere] = useState(false);
  // This easing shoots a little past the target before it settles, which gives the panel its
  // bounce.
  const easing = Easing.out(Easing.back(1.6));
  const share = useMoveTo(1, { from: 0, duration: ARRIVES_MS, easing });
  // Touches depend on this timer alone, not on the animation having finished. The cleanup stops it
  // if the player leaves earlier.
  useEffect(() => {
    const timer = setTimeout(() => setIsThere(true), ARRIVES_MS);
    return () => clearTimeout(timer);
  }, []);
  // Half way in, the scale is 0.85. Where the easing goes beyond 1 the scale does too, as
  // `interpolate` extends its range by default: 1.1 gives 1.03.
  const scale = share.interpolate({ inputRange: [0, 1], outputRange: [0.7, 1] });
  return { isThere, entrance: { opacity: share, transform: [{ scale }] } };
}

/**
 * The size of the coin picture and also the width of the stream, so the two match.
 */
const COINS = fontRatio(110);
/**
 * Negative, so the stream begins above this screen, up in the header. Subtracting it in the height
 * adds that part again: with a panel at 200, `COINS` at 110 and this at -38, the height is 348 and
 * the lower end lies at 310, which is 110 below the panel's top. This is before the tilt of 15
 * degrees.
 */
const STREAM_TOP = -fontRatio(38);

/**
 * `arrow` turns the picture for "next" by half a circle, so that it points back.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  panel: {
    alignItems: 'center',
    gap: fontRatio(10),
    width: percentOfWidth(90),
    paddingVertical: fontRatio(28),
    paddingHorizontal: percentOfWidth(6),
    borderRadius: fontRatio(16),
    backgroundColor: colorPalette.pureWhite,
  },
  close: { position: 'absolute', top: fontRatio(12), right: fontRatio(12) },
  coins: { width: COINS, height: COINS },
  picture: { width: fontRatio(110), height: fontRatio(160) },
  headline: {
    fontFamily: fontFamilies.sofiaExtraBold,
    fontSize: fontRatio(20),
    lineHeight: fontRatio(26),
    textAlign: 'center',
    color: colorPalette.black,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: fontRatio(4) },
  coin: { width: fontRatio(16), height: fontRatio(16) },
  invitation: { ...textStyles.body, textAlign: 'center' },
  back: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: fontRatio(8),
    paddingVertical: fontRatio(16),
  },
  arrow: { width: fontRatio(16), height: fontRatio(16), transform: [{ rotate: '180deg' }] },
  backText: {
    fontFamily: fontFamilies.sofiaBold,
    fontSize: fontRatio(16),
    lineHeight: fontRatio(20),
    color: colorPalette.pureWhite,
  },
  stream: {
    position: 'absolute',
    top: STREAM_TOP,
    width: COINS,
    transform: [{ rotate: '15deg' }],
  },
});
