/*
 * Builds the two cards that explain tokens, and the look that the cards of the screen share.
 * EarnCard and RedeemCard differ only in words, picture and side, and MessageCard lays them out.
 * The style sheets stand below the components that use them, which works because they are read
 * when a card renders, after the module has loaded.
 */
import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { percentOfWidth } from '@/core/tables/windowShare';

interface Props {
  title: string;
  subtitle: string;
  picture: ReactNode;
  isPictureLeft?: boolean;
}

/**
 * The picture comes last in the tree on either card; isPictureLeft only reverses the row, which
 * puts it on the left.
 */
function MessageCard({ title, subtitle, picture, isPictureLeft = false }: Props) {
  return (
    <View style={[cardStyles.card, styles.message, isPictureLeft && styles.pictureLeft]}>
      <View style={styles.words}>
        <Text style={cardStyles.title}>{title}</Text>
        <Text style={styles.subtitle}>{subtitle}</Text>
      </View>
      {picture}
    </View>
  );
}

/**
 * The three pictures are placed at percentages of the pile, and a later one is painted on top
 * where they overlap.
 */
export const EarnCard = () => (
  <MessageCard
    isPictureLeft
    title="Earn tokens"
    subtitle="by helping fellow foodies find their new favorites"
    picture={
      <View style={styles.pile}>
        <Image source={imageRegistry.imgRecco} style={[styles.piece, styles.recommendation]} />
        <Image source={imageRegistry.imgList} style={[styles.piece, styles.list]} />
        <Image source={imageRegistry.imgPost} style={[styles.piece, styles.post]} />
      </View>
    }
  />
);

export const RedeemCard = () => (
  <MessageCard
    title="Redeem tokens"
    subtitle="for a flat discount on your delivery and pick-up orders"
    picture={
      <Image source={imageRegistry.offersWithRs} contentFit="contain" style={styles.discount} />
    }
  />
);

/** What all cards of the screen have in common. */
export const cardStyles = StyleSheet.create({
  card: { borderRadius: percentOfWidth(2), backgroundColor: '#FFFFFF4D' },
  title: {
    fontFamily: fontFamilies.secondarySemiBold,
    fontSize: fontRatio(16),
    color: colorPalette.pureWhite,
  },
});

/**
 * Sizes follow the card's width: at 363 wide the ratio makes a message card 100 high, and the
 * pile, as high as the card, 110 wide. The words take the room the picture leaves.
 */
const styles = StyleSheet.create({
  message: { flexDirection: 'row', alignItems: 'center', aspectRatio: 3.63 },
  pictureLeft: { flexDirection: 'row-reverse' },
  words: { flex: 1, marginHorizontal: percentOfWidth(4) },
  subtitle: {
    marginTop: 2,
    fontFamily: fontFamilies.secondaryPoppinsRegular,
    fontSize: fontRatio(12),
    color: colorPalette.pureWhite,
  },
  pile: { height: '100%', aspectRatio: 1.1 },
  piece: { position: 'absolute', width: fontRatio(32), height: fontRatio(32) },
  recommendation: { left: '16%', top: '12%', transform: [{ rotate: '-15deg' }] },
  list: { right: '8%', top: '28%', transform: [{ rotate: '10deg' }] },
  post: { left: '24%', bottom: '6%', transform: [{ rotate: '-7deg' }] },
  discount: { width: percentOfWidth(16), aspectRatio: 0.76, marginRight: percentOfWidth(4) },
});
