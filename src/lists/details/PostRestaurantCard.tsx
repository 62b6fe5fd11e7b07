/*
 * Draws one restaurant of a list: picture, name, a few details and the note of the list's owner.
 * Whether `onEditNote` is given decides between two forms of the card, one with a button for the
 * note and one with the wishlist button. The card and the link inside it both call
 * `onMerchantClick`, the outer one for touches beside the link and the inner one also for screen
 * readers.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import type { MentionedRestaurant } from '@/core/text/mentions';
import { SaveRestaurant } from '@/listings/SaveRestaurant';
import { Press } from '@/ui/buttons/Press';
import { GumletScaledImage } from '@/ui/images/GumletScaledImage';

import { RestaurantNote } from './RestaurantNote';

/**
 * The two callbacks for owners are optional and independent: `onEditNote` swaps the buttons,
 * `onRemove` adds the accessibility action.
 */
interface Props {
  aData: MentionedRestaurant;
  /** Of the list. */
  postId: number;
  /**
   * Bound to two nested pressables. React Native gives a touch to the innermost one, so a press on
   * the link runs it once.
   */
  onMerchantClick: () => void;
  /** For the owner of the list: others get the wishlist button. */
  onEditNote?: () => void;
  /** What a swipe does, for those who can't see the row. */
  onRemove?: () => void;
}

/** A restaurant of a list, with what the owner says about it. All of it opens the restaurant. */
export function PostRestaurantCard({
  aData,
  postId,
  onMerchantClick,
  onEditNote,
  onRemove,
}: Props) {
  // Any detail may be missing, and its line then goes too. The conditions below yield false and
  // not `0` or an empty string, because React Native doesn't take bare text or numbers outside
  // `Text`. The cost is compared with undefined, so a cost of 0 still gives '₹0 for two'.
  const { name, image_url: uri, cuisines, cost_for_two: cost, locality } = aData;
  return (
    // Its parts are reached one by one.
    <Pressable accessible={false} tabIndex={-1} onPress={onMerchantClick} style={styles.card}>
      <View style={styles.top}>
        <Press
          accessibilityRole="link"
          accessibilityActions={onRemove && REMOVAL}
          onAccessibilityAction={onRemove}
          onPress={onMerchantClick}
          style={styles.restaurant}
        >
          <GumletScaledImage
            source={{ uri }}
            defaultSource={imageRegistry.imgPlaceHolder}
            contentFit="cover"
            style={styles.picture}
          />
          <View style={styles.texts}>
            <Text numberOfLines={1} style={textStyles.cardTitle}>
              {name}
            </Text>
            {cuisines && cuisines.length > 0 && (
              <Text numberOfLines={1} style={textStyles.detail}>
                {cuisines.join(', ')}
              </Text>
            )}
            {cost !== undefined && <Text style={textStyles.detail}>{`₹${cost} for two`}</Text>}
            {!!locality && (
              <Text numberOfLines={1} style={textStyles.detail}>
                {locality}
              </Text>
            )}
          </View>
        </Press>
        {!onEditNote && <SaveRestaurant merchantData={{ ...aData, type: 'list', postId }} />}
      </View>
      <RestaurantNote note={aData.restaurant_notes?.body} onEdit={onEditNote} />
    </Pressable>
  );
}

/**
 * With a single action the handler needn't look at which one was chosen. Outside the component,
 * the array stays the same from one render to the next.
 */
const REMOVAL = [{ name: 'delete', label: 'Remove from the list' }];

/**
 * One number for width and height keeps the picture square.
 */
const PICTURE = fontRatio(80);

/**
 * `flex: 1` on both `restaurant` and `texts` makes a long name end in an ellipsis instead of
 * pushing the wishlist button out of the row.
 */
const styles = StyleSheet.create({
  card: {
    paddingVertical: fontRatio(12),
    paddingHorizontal: percentOfWidth(5),
    backgroundColor: colorPalette.pureWhite,
  },
  top: { flexDirection: 'row', alignItems: 'center', gap: fontRatio(10) },
  restaurant: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: fontRatio(12) },
  picture: { width: PICTURE, height: PICTURE, borderRadius: fontRatio(10) },
  texts: { flex: 1, gap: fontRatio(2) },
});
