/*
 * Stacks a picture, one piece of text and a button, all centred. The text is either the plain
 * heading or, when there is a banner message, a gradient bar with a coin; the two never show
 * together. It keeps no state: what shows follows from the props, and a press goes to the caller's
 * `onPress`.
 */
import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { isStringNonEmpty } from '@/core/util/values';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';

interface Props {
  /**
   * What `require` gives for a bundled image, so a picture from the network can't be passed here.
   */
  image: number;
  /**
   * Not drawn when there is a banner message, so whoever passes one can leave it out.
   */
  heading?: string;
  /** What it earns; takes the place of the heading. */
  tokenBannerMessage?: string;
  btnText: string;
  onPress: () => void;
}

/** An invitation to write something, where there is nothing yet. */
export const ProfileZeroState = ({
  image,
  heading,
  tokenBannerMessage,
  btnText,
  onPress,
}: Props) => (
  <View style={styles.block}>
    <Image source={image} style={styles.picture} contentFit="contain" />
    {isStringNonEmpty(tokenBannerMessage) ? (
      <TokensBannerZeroState message={tokenBannerMessage} />
    ) : (
      <Text style={styles.heading}>{heading}</Text>
    )}
    <PrimaryButton next label={btnText} height={percentOfHeight(6)} onPress={onPress} />
  </View>
);

/** A gold bar that tells what earns tokens, with a coin on its corner. */
const TokensBannerZeroState = ({ message }: { message: string }) => (
  <View>
    <LinearGradient
      colors={['#FFDC83', '#EEB31B']}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      style={styles.banner}
    >
      <Text style={styles.message}>{message}</Text>
    </LinearGradient>
    <Image source={imageRegistry.coinIcon} style={styles.coin} contentFit="contain" />
  </View>
);

/**
 * Before scaling, the coin is 16 high and starts 8 above the bar, so half of it sticks out. Across
 * it reaches from 4 to 20, and the message begins at 22, clear of it. Both sides of the picture
 * are shares of the width, 75 to 45, so its shape doesn't depend on the height of the window.
 */
const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: percentOfHeight(2), backgroundColor: colorPalette.white },
  picture: { width: percentOfWidth(75), height: percentOfWidth(45) },
  heading: { ...textStyles.body, width: percentOfWidth(90), textAlign: 'center' },
  banner: {
    width: percentOfWidth(90),
    paddingVertical: fontRatio(6),
    paddingHorizontal: fontRatio(22),
    borderRadius: fontRatio(4),
  },
  message: {
    textAlign: 'center',
    textTransform: 'uppercase',
    fontFamily: fontFamilies.secondarySemiBold,
    fontSize: fontRatio(9),
    lineHeight: fontRatio(13),
    color: colorPalette.black,
  },
  coin: {
    position: 'absolute',
    left: fontRatio(4),
    top: -fontRatio(8),
    width: fontRatio(16),
    height: fontRatio(16),
  },
});
