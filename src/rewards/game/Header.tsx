/*
 * Shows the back arrow and, once the balance is known, a pill with the player's tokens. The header
 * reports where the pill lies, so that other parts of the screen can aim at it, and shares a ref
 * to it for the tour. The pill compares each new balance with the one before and bounces when it
 * has grown.
 */
import { Image } from 'expo-image';
import { useEffect, useRef, useState, type RefObject } from 'react';
import { Animated, StyleSheet, Text, View, type LayoutRectangle } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { percentOfWidth } from '@/core/tables/windowShare';
import { hasNativeDriver } from '@/platform/hasNativeDriver';
import { BackArrow } from '@/ui/buttons/BackArrow';
import { useAnnounced } from '@/ui/frame/useAnnounced';
import { TokensBanner } from '@/ui/widgets/TokensBanner';

interface Props {
  /** -1 until they are known. */
  tokens: number;
  pill: RefObject<View | null>;
  /**
   * Called on each layout of the pill, with a position relative to the header row. It isn't called
   * while the tokens are negative, as there is no pill then.
   */
  onPillLayout: (layout: LayoutRectangle) => void;
  onBack: () => void;
}

/** The way out, and what the player has. */
export function Header({ tokens, pill, onPillLayout, onBack }: Props) {
  return (
    <View style={styles.header}>
      <BackArrow isWhite size={fontRatio(32)} onPress={onBack} />
      {tokens >= 0 && (
        <View
          ref={pill}
          collapsable={false}
          onLayout={({ nativeEvent }) => onPillLayout(nativeEvent.layout)}
        >
          <Pill tokens={tokens} />
        </View>
      )}
    </View>
  );
}

/** Jumps when there are more. */
function Pill({ tokens }: { tokens: number }) {
  const [scale] = useState(() => new Animated.Value(1));
  // Starts at the first balance, and the pill is mounted only when that is known. So going from -1
  // to 100 causes no jump, but 100 to 102 does.
  const shown = useRef(tokens);
  // A balance of 0 is shown as an invitation to play instead of a number.
  const text = tokens === 0 ? 'PLAY GAME TO EARN TOKENS' : `${tokens} TOKENS`;
  useAnnounced(text);
  useEffect(() => {
    const hasGrown = tokens > shown.current;
    // Noted before the early return, so a drop counts as well: after 100 and 90, a balance of 95
    // is growth.
    shown.current = tokens;
    if (!hasGrown) return;
    // Set at once to a quarter larger, from where the spring swings back to normal size.
    scale.setValue(1.25);
    Animated.spring(scale, {
      toValue: 1,
      friction: 4,
      useNativeDriver: hasNativeDriver,
    }).start();
  }, [scale, tokens]);

  return (
    <Animated.View style={{ transform: [{ scale }] }}>
      <TokensBanner>
        <Image source={imageRegistry.coinIcon} style={styles.coin} contentFit="contain" />
        <Text style={styles.tokens}>{text}</Text>
      </TokensBanner>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: fontRatio(44),
    paddingHorizontal: percentOfWidth(5),
  },
  coin: { width: fontRatio(16), height: fontRatio(16) },
  tokens: {
    fontFamily: fontFamilies.secondarySemiBold,
    fontSize: fontRatio(11),
    lineHeight: fontRatio(18),
    color: colorPalette.black,
  },
});
