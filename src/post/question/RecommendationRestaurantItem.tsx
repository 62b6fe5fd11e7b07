/*
 * Draws one restaurant row: picture and texts that open it, a control to save it and, unless it is
 * a suggestion, a button with its votes. The row holds no state. Whether it is voted and how many
 * votes it has come from `item`, and presses go back to the page with the item and its index, so a
 * new vote shows once the page passes a changed item.
 */
import { StyleSheet, Text, View } from 'react-native';

import type { RecommendedRestaurant } from '@/core/store/socialTypes';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { SaveRestaurant } from '@/listings/SaveRestaurant';
import { VectorAnimation } from '@/platform/animation/VectorAnimation';
import { memo } from '@/platform/memo';
import { Press } from '@/ui/buttons/Press';
import { GumletScaledImage } from '@/ui/images/GumletScaledImage';
import { SmallPicture } from '@/ui/images/SmallPicture';

interface Props {
  item: RecommendedRestaurant;
  /** Position among the restaurants, from 0. */
  index: number;
  /** Opens the restaurant. */
  showInfo: (item: RecommendedRestaurant, index: number) => void;
  /** Suggestions of the platform have no votes. */
  isVisibleVoteView: boolean;
  /**
   * Gets the item as drawn, before the press takes effect. Since item and index are passed along,
   * the page can give all rows the same function, without a new one for each row.
   */
  onVotePress: (item: RecommendedRestaurant, index: number) => void;
}

/** A restaurant that was recommended for a question, with its votes. */
export const RecommendationRestaurantItem = memo(function RecommendationRestaurantItem({
  item,
  index,
  showInfo,
  isVisibleVoteView,
  onVotePress,
}: Props) {
  const { name, image_url: uri, cuisines, locality, total_upvotes: votes } = item;
  // Only 1 counts as a vote; 0 or a missing value shows the still arrow.
  const isVoted = item.user_has_upvoted === 1;
  // Saving and voting sit beside the pressable part and not inside it, so that they don't open the
  // restaurant as well. The checks on `cuisines` and `locality` yield false and never 0 or an
  // empty string, which React Native can't draw outside a `Text`. The animation is another element
  // than the still arrow, so it is mounted anew when a vote is given, and it doesn't loop.
  return (
    <View style={styles.row}>
      <Press
        accessibilityRole="link"
        onPress={() => showInfo(item, index)}
        style={styles.restaurant}
      >
        <GumletScaledImage
          source={{ uri }}
          defaultSource={imageRegistry.imgPlaceHolder}
          contentFit="cover"
          style={styles.picture}
        />
        <View style={styles.texts}>
          <Text numberOfLines={2} style={textStyles.label}>
            {name}
          </Text>
          {cuisines && cuisines.length > 0 && (
            <Text numberOfLines={1} style={textStyles.detail}>
              {cuisines.join(', ')}
            </Text>
          )}
          {!!locality && (
            <Text numberOfLines={2} style={textStyles.detail}>
              {locality}
            </Text>
          )}
        </View>
      </Press>
      <SaveRestaurant merchantData={item} />
      {isVisibleVoteView && (
        <Press
          accessibilityLabel={`Upvote ${name}, ${votes}`}
          aria-pressed={isVoted}
          onPress={() => onVotePress(item, index)}
          style={[styles.votes, isVoted && styles.voted]}
        >
          <View style={styles.arrow}>
            {isVoted ? (
              <VectorAnimation
                source={imageRegistry.upvoteAnimation}
                loop={false}
                style={styles.moving}
              />
            ) : (
              <SmallPicture source={imageRegistry.upvoteProfile} style={styles.still} />
            )}
          </View>
          <Text style={textStyles.strongBody}>{votes}</Text>
        </Press>
      )}
    </View>
  );
});

/**
 * The skeleton in `Foot` uses the same shares of the width, 25 for the side, 3 for the corner and
 * 4 for the gap. Change them together, or rows will shift when they replace their skeletons.
 */
const PICTURE = percentOfWidth(25);
const ARROW = fontRatio(20);

/**
 * The vote button grows with `fontRatio` but never gets smaller than 44 by 48: if `fontRatio(52)`
 * came to 46, the height would still be 48. A vote changes only the colour of the border, not its
 * width, so the row doesn't move.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: percentOfWidth(3),
    paddingVertical: fontRatio(8),
    paddingHorizontal: percentOfWidth(5),
  },
  restaurant: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: percentOfWidth(4) },
  picture: { width: PICTURE, height: PICTURE, borderRadius: percentOfWidth(3) },
  texts: { flex: 1, gap: fontRatio(3) },
  votes: {
    minWidth: Math.max(44, fontRatio(44)),
    minHeight: Math.max(48, fontRatio(52)),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colorPalette.newLightGrey,
    borderRadius: fontRatio(8),
  },
  voted: { borderColor: colorPalette.eggPlant },
  /** Both arrows take the same room. */
  arrow: { height: ARROW, justifyContent: 'center' },
  moving: { width: ARROW, height: ARROW },
  still: { width: fontRatio(15.5), height: fontRatio(15.5) },
});
