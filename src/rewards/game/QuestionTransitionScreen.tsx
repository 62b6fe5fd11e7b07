/*
 * Lays a short thank-you over the game: coins play near the token pill while a banner with the
 * asker's face and name drops in from above. It takes no touches and has no end of its own, so
 * whoever renders it decides how long it stays. One text serves both the banner and the
 * announcement.
 */
import { Image } from 'expo-image';
import { Animated, Easing, StyleSheet, Text, View } from 'react-native';
import type { LayoutRectangle } from 'react-native';

import type { Author } from '@/core/store/socialTypes';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { useReducedMotion } from '@/platform/reducedMotion';
import { useAnnounced } from '@/ui/frame/useAnnounced';
import { useMoveTo } from '@/ui/frame/useMoveTo';
import { UserProfileImage } from '@/ui/images/UserProfileImage';

interface Props {
  /** Who asked the question that was answered. */
  asker?: Author;
  /** Where the tokens go. */
  pill: LayoutRectangle;
}

/**
 * Both are shifts from the top of the overlay, because the banner itself is placed at 0: it starts
 * 40 above the edge, out of view, and comes to rest 110 below it.
 */
const ABOVE = -40;
const REST = 110;

/** Thanks for tokens, between two questions. */
export function QuestionTransitionScreen({ asker, pill }: Props) {
  // Stops the coins from playing by themselves; the move of the banner isn't given this value.
  const isStill = useReducedMotion();
  const top = useMoveTo(REST, { from: ABOVE, duration: 500, easing: Easing.bounce });
  const thanks = `${asker?.name ?? ''} . @${asker?.username ?? ''} says thanks! 😊`;
  useAnnounced(thanks);

  // The coins hang on the measured pill: with x 200, y 50 and width 60 in a window 800 high, they
  // start at 200 - 90 = 110 and are 400 - 50 = 350 high. `fill` stretches the picture to that box.
  return (
    <View pointerEvents="none" style={StyleSheet.absoluteFill}>
      <Image
        source={imageRegistry.coinsAdding}
        autoplay={!isStill}
        contentFit="fill"
        style={[
          styles.coins,
          { left: pill.x - 1.5 * pill.width, height: percentOfHeight(50) - pill.y },
        ]}
      />
      <Animated.View style={[styles.banner, { transform: [{ translateY: top }] }]}>
        <UserProfileImage name={asker?.name ?? ''} url={asker?.image_url} />
        <Text style={styles.thanks}>{thanks}</Text>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  coins: {
    position: 'absolute',
    top: -fontRatio(7),
    width: fontRatio(109),
    transform: [{ rotate: '20deg' }],
  },
  banner: {
    position: 'absolute',
    top: 0,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: fontRatio(10),
    width: percentOfWidth(90),
    padding: fontRatio(12),
    borderRadius: fontRatio(10),
    backgroundColor: colorPalette.pureWhite,
  },
  thanks: { ...textStyles.strongBody, flex: 1 },
});
