/*
 * Draws a score as a small white card, with a caption beneath it if there is one that isn't blank.
 * The colour comes from the exact rating, the figure from the rounded one: 7.96 reads 8 but is
 * coloured as 7.96.
 */
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { percentOfWidth } from '@/core/tables/windowShare';
import { getRatingColor } from '@/ui/rating/RatingUtils';

interface Props {
  /**
   * Shown with one decimal at most: 8.25 becomes 82.5, rounds to 83 and reads 8.3. A whole score
   * such as 8 has no ".0".
   */
  rating: number;
  /** Under the figure. */
  subtile?: string | null;
}

/** An average score, in the colour of its band. */
export const RatingCard = ({ rating, subtile = null }: Props) => (
  <View style={styles.card}>
    <Text style={[styles.figure, { color: getRatingColor(rating).color }]}>
      {Math.round(rating * 10) / 10}
    </Text>
    {!!subtile?.trim() && <Text style={styles.caption}>{subtile}</Text>}
  </View>
);

/**
 * The negative margin pulls the caption up towards the figure, whose line is higher than its
 * letters.
 */
const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    padding: percentOfWidth(1.5),
    borderRadius: percentOfWidth(1),
    backgroundColor: colorPalette.pureWhite,
  },
  figure: {
    fontFamily: fontFamilies.secondaryBold,
    fontSize: fontRatio(12),
    lineHeight: fontRatio(18),
  },
  caption: {
    marginTop: -percentOfWidth(1),
    textAlign: 'center',
    fontFamily: fontFamilies.secondaryPoppinsRegular,
    fontSize: fontRatio(8),
    color: colorPalette.black,
  },
});
