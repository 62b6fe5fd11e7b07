/*
 * Draws a rounded pill with an optional sign, a coin picture and a number of tokens. The outer
 * view is a single accessible element whose label joins sign and number, so '-' and 400 are
 * announced as "-400 tokens". The caller picks the background colour, and isGrey goes on to the
 * wrapper around the coin, leaving the texts as they are.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { GrayScaleImage } from '@/ui/images/GrayScaleImage';

interface Props {
  tokens: number;
  /**
   * Left out, it becomes the empty text: no sign element is drawn and the label starts with the
   * number.
   */
  sign?: string;
  color?: string;
  /** They are gone for nothing. */
  isGrey?: boolean;
}

/** So many tokens, beside what they are for. */
export const TokenPill = ({ tokens, sign = '', color, isGrey }: Props) => (
  <View
    accessible
    accessibilityLabel={`${sign}${tokens} tokens`}
    style={[styles.pill, { backgroundColor: color }]}
  >
    {sign !== '' && <Text style={styles.text}>{sign}</Text>}
    <GrayScaleImage disabled={isGrey}>
      <Image source={imageRegistry.coinIcon} style={styles.coin} contentFit="contain" />
    </GrayScaleImage>
    <Text style={styles.text}>{tokens}</Text>
  </View>
);

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: fontRatio(4),
    paddingHorizontal: fontRatio(8),
    paddingVertical: fontRatio(4),
    borderRadius: fontRatio(6),
  },
  coin: { width: fontRatio(14), height: fontRatio(14) },
  text: {
    fontFamily: fontFamilies.secondarySemiBold,
    fontSize: fontRatio(12),
    lineHeight: fontRatio(16),
    color: colorPalette.black,
  },
});
