/*
 * Draws one friend as a row to press: the picture, the name with username and count beneath it,
 * and the score at the right end. What a friend lacks is left out, without a placeholder. Where a
 * press leads is up to the parent.
 */
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { isStringNonEmpty } from '@/core/util/values';
import { Press } from '@/ui/buttons/Press';
import { UserProfileImage } from '@/ui/images/UserProfileImage';
import { RatingBadge } from '@/ui/rating/RatingBadge';
import { DotSeparatedChildren } from '@/ui/widgets/DotSeparatedChildren';

import type { FriendRating } from '../types';

interface Props {
  friend: FriendRating;
  onPress: () => void;
}

/** A friend with their own score for a restaurant. */
export const FriendRow = ({ friend, onPress }: Props) => {
  // The name serves twice: as the text of the row and as an input of the profile picture.
  const {
    display_name: name,
    username,
    image_url,
    total_been_to_count: count,
    personalised_score,
  } = friend;
  // The guards differ on purpose. The count goes through `isStringNonEmpty`, so that 0 still reads
  // "0 Restaurants", where a plain truth test would drop it. A score of 0, by contrast, gets no
  // badge. The `!!` turns 0 or an empty text into false, which React draws as nothing; a bare 0
  // would be rendered as text outside a `Text`.
  return (
    <Press style={styles.row} onPress={onPress}>
      <UserProfileImage name={name} url={image_url} size={fontRatio(36)} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        <DotSeparatedChildren containerStyle={styles.details} fontStyle={styles.dot}>
          {!!username && (
            <Text numberOfLines={1} style={[styles.detail, styles.username]}>
              {username}
            </Text>
          )}
          {isStringNonEmpty(count) && (
            <Text style={[styles.detail, styles.count]}>{count} Restaurants</Text>
          )}
        </DotSeparatedChildren>
      </View>
      {!!personalised_score && personalised_score > 0 && (
        <RatingBadge rating={personalised_score} />
      )}
    </Press>
  );
};

/**
 * `texts` takes the width that picture and badge leave. Within the details the username may shrink
 * and the count may not, so a long username is cut and the count stays readable.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: percentOfWidth(3), minHeight: 44 },
  texts: { flex: 1 },
  name: {
    fontFamily: fontFamilies.secondarySemiBold,
    fontSize: fontRatio(12),
    lineHeight: fontRatio(18),
    color: colorPalette.black,
  },
  details: { flexWrap: 'nowrap' },
  username: { flexShrink: 1 },
  count: { flexShrink: 0 },
  detail: { ...textStyles.detail, fontSize: fontRatio(10) },
  dot: { color: colorPalette.silver, lineHeight: fontRatio(16) },
});
