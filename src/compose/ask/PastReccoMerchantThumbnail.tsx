/*
 * Draws one restaurant as a square picture with a single line of text below, which is its name or,
 * for a positive extraNum, a count such as '+4 more'.
 */
import { StyleSheet, Text } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { Press } from '@/ui/buttons/Press';
import { GumletScaledImage } from '@/ui/images/GumletScaledImage';

import type { SimilarRecco } from './api';

interface Props {
  details: SimilarRecco;
  /** So many restaurants, this one among them, are behind the last picture of the row. */
  extraNum: number;
  onPress: () => void;
}

export const PastReccoMerchantThumbnail = ({ details, extraNum, onPress }: Props) => (
  <Press style={styles.tile} onPress={() => onPress()}>
    <GumletScaledImage
      source={{ uri: details.image_url }}
      contentFit="cover"
      style={styles.picture}
    />
    <Text numberOfLines={1} style={[textStyles.detail, styles.name]}>
      {extraNum > 0 ? `+${extraNum} more` : details.name}
    </Text>
  </Press>
);

/** Four of them fill the card. */
const SIZE = (percentOfWidth(90) - 2 * fontRatio(14) - 3 * fontRatio(10) - 2) / 4;

/**
 * SIZE takes two paddings, three gaps and both borders off the card's width: if that is 360 and
 * fontRatio changes nothing, 360 - 28 - 30 - 2 leaves 300, or 75 for each picture.
 */
const styles = StyleSheet.create({
  tile: { gap: fontRatio(4), width: SIZE },
  picture: {
    width: SIZE,
    height: SIZE,
    borderRadius: fontRatio(6),
    backgroundColor: colorPalette.ligthGrey,
  },
  name: { color: colorPalette.black, textAlign: 'center' },
});
