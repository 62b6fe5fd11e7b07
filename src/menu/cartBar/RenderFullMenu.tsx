/*
 * Draws the bar with the button to the cart and, above it, at most one line of news about offers.
 * The offer hook supplies the cart, the progress and whether to celebrate; from these come the
 * text, the background and the confetti. What is still missing goes before what was gained, and
 * the text on show is also passed on to be announced.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { makeTextBoldDynamically } from '@/core/text/makeTextBoldDynamically';
import { VectorAnimation } from '@/platform/animation/VectorAnimation';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { useAnnounced } from '@/ui/frame/useAnnounced';

import type { RestaurantMenu } from '../menuTypes';
import { gainText, missingText } from './offerTexts';
import { useOfferProgress } from './useOfferProgress';

interface Props {
  menuDetails: RestaurantMenu;
  onCartClick: () => void;
}

/** The way to the cart, with what is missing for the next offer or what the last one has brought. */
export function RenderFullMenu({ menuDetails, onCartClick }: Props) {
  const { cart, progress, isCelebrating } = useOfferProgress(menuDetails);
  // Added to the bar's own padding, so its background reaches the screen's edge while the button
  // stays clear of the system's area.
  const { bottom } = useSafeAreaInsets();
  const { missing, isTold } = progress;
  // Gain and missing exclude each other, so one line and one tint are enough. A reward already
  // applied goes unmentioned while something is missing for the next offer.
  const hasGain = !missing && isTold && cart.reward_applied !== undefined;
  const news = missing ? missingText(missing) : hasGain ? gainText(cart) : null;
  // With an empty cart nothing is announced, even if there is news. The stars are marks for bold
  // text and are taken out: "Add *two* more" becomes "Add two more".
  useAnnounced(cart.item_count ? news?.replaceAll('*', '') : null);
  return (
    <View
      style={[
        styles.bar,
        missing && styles.withMissing,
        hasGain && styles.withGain,
        { paddingBottom: bottom + percentOfHeight(1.5) },
      ]}
    >
      {isCelebrating && (
        <View pointerEvents="none" style={styles.clip}>
          <VectorAnimation source={imageRegistry.confetti2} loop={false} style={styles.confetti} />
        </View>
      )}
      {news !== null && (
        <View style={styles.line}>
          <Image source={imageRegistry.autoApplyStar} contentFit="contain" style={styles.star} />
          <Text numberOfLines={2} style={styles.text}>
            {missing ? makeTextBoldDynamically(news) : news}
          </Text>
        </View>
      )}
      <PrimaryButton
        label={strings.lblViewCart.toUpperCase()}
        next
        item_count
        onPress={onCartClick}
      />
    </View>
  );
}

/**
 * Shared by the bar and the clip, so the confetti is cut along the same round corners.
 */
const CORNER = percentOfWidth(4);

/**
 * The clipping sits on a layer of its own because `overflow: 'hidden'` on the bar could cut off
 * its shadow. The confetti is 40 percent of the window high and starts 20 percent below the bar's
 * bottom: in a window 800 high that is 320 and 160, which puts its middle on the bar's lower edge.
 */
const styles = StyleSheet.create({
  bar: {
    alignItems: 'center',
    paddingTop: percentOfHeight(1.2),
    borderTopLeftRadius: CORNER,
    borderTopRightRadius: CORNER,
    backgroundColor: colorPalette.pureWhite,
    boxShadow: '0 -2px 10px rgba(0, 0, 0, 0.15)',
  },
  withMissing: { backgroundColor: colorPalette.accent },
  withGain: { backgroundColor: colorPalette.accentGreen },
  clip: {
    ...StyleSheet.absoluteFill,
    overflow: 'hidden',
    borderTopLeftRadius: CORNER,
    borderTopRightRadius: CORNER,
  },
  confetti: {
    position: 'absolute',
    bottom: percentOfHeight(-20),
    width: percentOfWidth(100),
    height: percentOfHeight(40),
  },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: percentOfWidth(1.5),
    marginBottom: percentOfHeight(1),
    paddingHorizontal: percentOfWidth(5),
  },
  star: { width: fontRatio(14), height: fontRatio(14) },
  text: {
    flexShrink: 1,
    fontFamily: fontFamilies.secondarySemiBold,
    fontSize: percentOfHeight(1.4),
    lineHeight: percentOfHeight(1.9),
    color: colorPalette.green,
  },
});
