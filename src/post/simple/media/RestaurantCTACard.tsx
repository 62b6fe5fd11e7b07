/*
 * Draws one restaurant as two neighbours in a row: a pressable part with picture, name and
 * cuisines, and a control for saving. A press on the first reports the click and then opens the
 * restaurant's page with the data already at hand. The card keeps no state; its place and width
 * come from the parent.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';

import type { AppNavigation } from '@/core/navigation/screens';
import type { FeedPost } from '@/core/store/socialTypes';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { textStyles } from '@/core/tables/textStyles';
import type { MentionedRestaurant } from '@/core/text/mentions';
import { postMerchantPerformanceEvents } from '@/feed/events/restaurantEvents';
import { navigateToRestaurantDetails } from '@/listings/navigateToRestaurantDetails';
import { SaveRestaurant } from '@/listings/SaveRestaurant';
import { Press } from '@/ui/buttons/Press';
import { GumletScaledImage } from '@/ui/images/GumletScaledImage';

interface Props {
  post: FeedPost;
  restaurantInfo: MentionedRestaurant;
  /**
   * Handed over apart from `restaurantInfo`, and merged into it as `restaurant_id` for the save
   * control.
   */
  restaurantId: string;
  /** Among the restaurants of the post, from 1. */
  position: number;
  /**
   * Set from outside, since it depends on how many cards share the row.
   */
  width: number;
}

/** A restaurant that a post names. Leads to its page. */
export function RestaurantCTACard({ post, restaurantInfo, restaurantId, position, width }: Props) {
  const navigation = useNavigation<AppNavigation>();
  // A missing list of cuisines becomes an empty one, and the second line of text is then left out.
  const { name, cuisines = [], image_url: uri } = restaurantInfo;

  // The event carries the whole post and the position counted from 1, so the first card reports 1
  // and not 0.
  const navigateToMerchant = () => {
    postMerchantPerformanceEvents('post_restaurant_clicked', {
      post,
      merchant: restaurantInfo,
      position,
      source: 'PostMediaScreen',
    });
    // The record goes along with the id, so the details page receives what this card already
    // knows.
    navigateToRestaurantDetails(navigation, { restaurantId, merchantData: restaurantInfo });
  };

  // The save control stands beside the pressable part and not inside it, so that saving does not
  // also open the page.
  return (
    <View style={[styles.card, { width }]}>
      <Press
        accessibilityRole="link"
        onPress={navigateToMerchant}
        style={({ pressed }) => [styles.restaurant, pressed && styles.pressed]}
      >
        <GumletScaledImage source={{ uri }} contentFit="cover" style={styles.picture} />
        <View style={styles.facts}>
          <Text numberOfLines={1} style={textStyles.label}>
            {name}
          </Text>
          {cuisines.length > 0 && (
            <Text numberOfLines={1} style={textStyles.detail}>
              {cuisines.join(', ')}
            </Text>
          )}
        </View>
      </Press>
      <SaveRestaurant
        fromPostDetails
        merchantData={{ ...restaurantInfo, restaurant_id: restaurantId, postId: post.id }}
        saveImageStyles={styles.saveIcon}
      />
    </View>
  );
}

/**
 * `restaurant` takes the width that the save control leaves, and `facts` what the picture leaves.
 * That bounds the texts, so a long name is cut off on its one line.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: fontRatio(4),
    borderRadius: fontRatio(8),
    backgroundColor: colorPalette.pureWhite,
  },
  restaurant: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: fontRatio(10),
    padding: fontRatio(6),
    borderRadius: fontRatio(8),
  },
  pressed: { backgroundColor: colorPalette.newLightYellow },
  saveIcon: { width: fontRatio(24), height: fontRatio(24) },
  picture: { width: fontRatio(48), height: fontRatio(48), borderRadius: fontRatio(8) },
  facts: { flex: 1 },
});
