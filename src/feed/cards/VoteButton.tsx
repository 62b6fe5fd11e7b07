/*
 * Draws a pill with an upvote picture and the number of votes, laid over the top left corner of
 * its parent. It holds no state: the count and the vote come from the restaurant, and a press only
 * calls back. The look therefore changes once the caller passes a changed record.
 */
import { StyleSheet, Text, View } from 'react-native';

import type { RecommendedRestaurant } from '@/core/store/socialTypes';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { textStyles } from '@/core/tables/textStyles';
import { VectorAnimation } from '@/platform/animation/VectorAnimation';
import { Press } from '@/ui/buttons/Press';
import { SmallPicture } from '@/ui/images/SmallPicture';

interface Props {
  restaurant: RecommendedRestaurant;
  onPress: () => void;
}

/** How many recommend a restaurant too, and whether the person does. */
export const VoteButton = ({ restaurant, onPress }: Props) => {
  // The vote is a number, and 1 alone counts as voted.
  const { name, total_upvotes: count, user_has_upvoted: voted } = restaurant;
  return (
    <Press
      accessibilityLabel={`Upvote ${name}, ${count}`}
      aria-pressed={voted === 1}
      onPress={() => onPress()}
      style={styles.target}
    >
      <View style={styles.pill}>
        {voted === 1 ? (
          <VectorAnimation
            source={imageRegistry.upvoteAnimation}
            loop={false}
            style={styles.voted}
          />
        ) : (
          <SmallPicture source={imageRegistry.upvoteProfile} style={styles.still} />
        )}
        <Text style={styles.count}>{count}</Text>
      </View>
    </Press>
  );
};

/** Around the pill, up to the corner of the picture that it stands in. */
const REACH = 8;

/**
 * Before scaling, the voted picture is 18 wide with a margin of -2 on either side, so it takes up
 * 18 - 4 = 14, as much as the still one, and the count beside it stays in place.
 */
const styles = StyleSheet.create({
  target: { position: 'absolute', top: 0, left: 0, padding: REACH },
  pill: {
    height: fontRatio(28),
    flexDirection: 'row',
    alignItems: 'center',
    gap: fontRatio(3),
    paddingHorizontal: fontRatio(8),
    borderWidth: 1,
    borderColor: colorPalette.pureWhite,
    borderRadius: fontRatio(14),
    backgroundColor: colorPalette.newLightYellow,
  },
  voted: { width: fontRatio(18), height: fontRatio(18), marginHorizontal: -fontRatio(2) },
  still: { width: fontRatio(14), height: fontRatio(14) },
  count: { ...textStyles.strongBody },
});
