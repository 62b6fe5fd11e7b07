/*
 * Shows one restaurant of a post at the bottom of its card in the media strip and opens that
 * restaurant's page when pressed. The restaurant comes from the post's mentions; a post that
 * mentions none gets no chip. A press reports twice, once for the card and once for the
 * restaurant, before it navigates, and the strip's size decides the height and the text sizes.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';

import type { AppNavigation } from '@/core/navigation/screens';
import type { FeedPost } from '@/core/store/socialTypes';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { navigateToRestaurantDetails } from '@/listings/navigateToRestaurantDetails';
import { Press } from '@/ui/buttons/Press';
import { SmallPicture } from '@/ui/images/SmallPicture';

import { postMerchantPerformanceEvents } from '../events/restaurantEvents';
import { reportCardPressed } from './mediaPostEvents';
import { LARGE_STRIP, SMALL_STRIP } from './stripSizes';

interface Props {
  post: FeedPost;
  /** In the strip, from 0. */
  position: number;
  small: boolean;
}

/** The restaurant that a post names first, on the lower edge of its card. */
export function RestaurantChip({ post, position, small }: Props) {
  const navigation = useNavigation<AppNavigation>();
  // Each entry pairs the restaurant's key in the record, as a string, with its data; without
  // mentions the fallback {} yields no entry and named is undefined.
  const [named] = Object.entries(post.mentions_data?.Restaurant ?? {});
  // Has to stay below useNavigation, as hooks must run in the same order on each render.
  if (!named) return null;
  const [restaurantId, merchant] = named;

  const navigateToMerchant = () => {
    // Takes the position from 0, since reportCardPressed adds the 1 itself; the event below adds
    // it here, so position 2 is reported as 3 by both.
    reportCardPressed(post, position);
    postMerchantPerformanceEvents('post_restaurant_clicked', {
      post,
      merchant,
      position: position + 1,
      source: 'Landing',
    });
    navigateToRestaurantDetails(navigation, { restaurantId, merchantData: merchant });
  };

  // This is fontRatio(28) in the small strip and fontRatio(35) in the large one.
  const { chip: height } = small ? SMALL_STRIP : LARGE_STRIP;
  return (
    <Press
      accessibilityRole="link"
      hitSlop={{ bottom: 8 }}
      onPress={navigateToMerchant}
      style={({ pressed }) => [styles.chip, { height }, pressed && styles.pressed]}
    >
      <View style={styles.facts}>
        <Text numberOfLines={1} style={[styles.name, small && styles.smallName]}>
          {merchant.name}
        </Text>
        <Text numberOfLines={1} style={[styles.likes, small && styles.smallLikes]}>
          {`${merchant.restaurant_likes_count ?? 0} likes`}
        </Text>
      </View>
      <SmallPicture source={imageRegistry.imgRightArrow} style={styles.arrow} />
    </Press>
  );
}

const styles = StyleSheet.create({
  chip: {
    position: 'absolute',
    right: fontRatio(6),
    bottom: 0,
    left: fontRatio(6),
    flexDirection: 'row',
    alignItems: 'center',
    gap: fontRatio(4),
    paddingHorizontal: fontRatio(8),
    borderWidth: 1,
    borderColor: colorPalette.black,
    borderRadius: fontRatio(8),
    backgroundColor: colorPalette.pureWhite,
  },
  pressed: { backgroundColor: colorPalette.newLightYellow },
  facts: { flex: 1 },
  name: {
    fontFamily: fontFamilies.sofiaBold,
    fontSize: fontRatio(12),
    lineHeight: fontRatio(15),
    color: colorPalette.black,
  },
  smallName: { fontSize: fontRatio(10), lineHeight: fontRatio(12) },
  likes: {
    fontFamily: fontFamilies.secondaryPoppinsRegular,
    fontSize: fontRatio(9),
    lineHeight: fontRatio(13),
    color: colorPalette.slate,
  },
  smallLikes: { fontSize: fontRatio(8), lineHeight: fontRatio(11) },
  arrow: { width: fontRatio(9), height: fontRatio(9) },
});
