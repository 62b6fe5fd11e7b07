/*
 * Shows the restaurant's name beside the rating sign, with its cuisines and location below. The
 * two details share a line, parted by a dot, when they are short enough, and are stacked
 * otherwise.
 */
import { StyleSheet, Text, View } from 'react-native';

import { fontRatio } from '@/core/tables/fontRatio';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { joinWithAnd } from '@/core/util/nameLists';
import type { Verdict } from '@/ui/rating/ratings';
import { DotSeparatedChildren } from '@/ui/widgets/DotSeparatedChildren';

import type { TrackableRestaurant } from '../types';
import { AnimatedChecked } from './AnimatedChecked';

interface Props {
  merchant: Pick<TrackableRestaurant, 'name' | 'cuisines' | 'location'>;
  ratingId?: Verdict;
}

/** So many letters have room beside each other. */
const LONGEST_LINE = 30;

/** Which restaurant the form is about. */
export function Header({ merchant: { name, cuisines = '', location = '' }, ratingId }: Props) {
  // Cuisines come as finished text or as a list, which is joined into one text here. From then on
  // only the text is measured and shown.
  const dishes = typeof cuisines === 'string' ? cuisines : joinWithAnd(cuisines);
  const details = [dishes, location]
    .filter((text) => text.trim() !== '')
    .map((text) => (
      <Text key={text} numberOfLines={1} style={styles.detail}>
        {text}
      </Text>
    ));
  // The letters of both texts are added up: 14 and 16 make 30 and still share a line, while 15 and
  // 16 are stacked. Blank texts were dropped from the details before, so that no dot stands beside
  // nothing.
  return (
    <View style={styles.row}>
      <AnimatedChecked ratingId={ratingId} />
      <View style={styles.texts}>
        <Text accessibilityRole="header" numberOfLines={2} style={styles.name}>
          {name}
        </Text>
        {dishes.length + location.length > LONGEST_LINE ? (
          details
        ) : (
          <DotSeparatedChildren>{details}</DotSeparatedChildren>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: percentOfWidth(3),
    paddingHorizontal: percentOfWidth(5),
  },
  texts: { flex: 1, gap: fontRatio(2) },
  name: textStyles.heading,
  detail: textStyles.detail,
});
