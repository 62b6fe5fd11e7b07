/*
 * Draws a card to press with the pictures of friends, a sentence about them and their score, all
 * prepared beforehand in `socialData`. The score tints the whole card and, if it is above 0, also
 * appears in a `RatingCard`. A press opens the route `FriendRatingsForRestaurant`, which loads its
 * own list from the ids and flags handed over here.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text } from 'react-native';

import type { AppNavigation } from '@/core/navigation/screens';
import type { PageId } from '@/core/store/types';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { percentOfWidth } from '@/core/tables/windowShare';
import { Press } from '@/ui/buttons/Press';
import { OverlappedImages } from '@/ui/images/OverlappedImages';
import { SmallPicture } from '@/ui/images/SmallPicture';
import { getRatingColor } from '@/ui/rating/RatingUtils';

import type { SocialValidation } from '../rating/prepareSocialValidationData';
import { RatingCard } from './RatingCard';

interface Props {
  merchantId: PageId;
  /**
   * Not drawn on the card: it goes along to the list, which has it in its title.
   */
  merchantName: string;
  /**
   * The parts of the title are keyed by their type, so a type may occur once in a title.
   */
  socialData: SocialValidation;
  withRightArrow?: boolean;
  /** A press lists the friends who saved the restaurant, not those who have been there. */
  wishlistedOnly?: boolean;
}

/** A line about friends who know a restaurant. It leads to what each of them thinks. */
export function SocialValidationCard({
  merchantId,
  merchantName,
  socialData: { titleParts, userImages, ratingInfo },
  withRightArrow = true,
  wishlistedOnly = false,
}: Props) {
  const navigation = useNavigation<AppNavigation>();
  // One lookup colours both border and background. It runs without a score as well, since the card
  // is drawn either way.
  const { color, accentColor } = getRatingColor(ratingInfo.value);
  // With `wishlistedOnly` false the list starts with visitors and turns to savers if there are
  // none. With true it asks for savers from the start.
  const openFriendRatingsForRestaurant = () =>
    navigation.navigate('FriendRatingsForRestaurant', { merchantId, merchantName, wishlistedOnly });

  // The parts of the title are nested in one `Text`, so they flow as one sentence and share the
  // limit of two lines. Side by side as separate texts, each would wrap on its own.
  return (
    <Press
      style={[styles.card, { borderColor: color, backgroundColor: accentColor }]}
      onPress={openFriendRatingsForRestaurant}
    >
      <OverlappedImages images={userImages} totalCount={userImages.length} />
      <Text numberOfLines={2} style={styles.title}>
        {titleParts.map(({ text, type }) => (
          <Text key={type} style={type === 'bold' && styles.bold}>
            {text}
          </Text>
        ))}
      </Text>
      {!!ratingInfo.value && ratingInfo.value > 0 && (
        <RatingCard rating={ratingInfo.value} subtile={ratingInfo.label} />
      )}
      {withRightArrow && (
        <SmallPicture source={imageRegistry.rightArrowBlack} style={styles.arrow} />
      )}
    </Press>
  );
}

/**
 * The title takes the width that pictures, score and arrow leave, which keeps those at the ends of
 * the row.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: percentOfWidth(1.5),
    minHeight: fontRatio(44),
    paddingHorizontal: percentOfWidth(2),
    paddingVertical: percentOfWidth(1.5),
    borderWidth: 1,
    borderRadius: percentOfWidth(1.5),
  },
  title: {
    flex: 1,
    fontFamily: fontFamilies.secondaryRegular,
    fontSize: fontRatio(10),
    lineHeight: fontRatio(15),
    color: colorPalette.black,
  },
  bold: { fontFamily: fontFamilies.secondarySemiBold },
  arrow: { width: 6, height: 10 },
});
