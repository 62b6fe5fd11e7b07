/*
 * Draws one sentence in red on a pale ground, with a date taken from the post.
 */
import { StyleSheet, Text } from 'react-native';

import type { FeedPost } from '@/core/store/socialTypes';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';

/** Tells the author that the moderators took a post down. */
export const RemovedNotice = ({
  post,
}: {
  /**
   * The formatted date wins, and `created_date` steps in when it is null or undefined. An empty
   * string would count as a date.
   */
  post: Pick<FeedPost, 'format_created_at' | 'created_date'>;
}) => (
  <Text style={styles.notice}>
    {`Removed by moderators on ${post.format_created_at ?? post.created_date}.`}
  </Text>
);

/**
 * On iOS a text's background keeps square corners unless its overflow is hidden.
 */
const styles = StyleSheet.create({
  notice: {
    overflow: 'hidden',
    marginBottom: fontRatio(10),
    paddingHorizontal: fontRatio(10),
    paddingVertical: fontRatio(8),
    borderRadius: 5,
    fontFamily: fontFamilies.secondaryRegular,
    fontSize: fontRatio(11),
    lineHeight: fontRatio(16),
    color: colorPalette.meatRed,
    backgroundColor: '#FFEDED',
  },
});
