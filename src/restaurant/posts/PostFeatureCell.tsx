/*
 * Draws one post as a pressable card: the author's row, two lines of text and a strip with the
 * people who like it. Author and likes are optional, and each part disappears with its data, while
 * the text is rendered in either case.
 */
import { StyleSheet, Text, View } from 'react-native';

import type { FeedPost } from '@/core/store/socialTypes';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { getSmartBold } from '@/core/text/smartBold';
import { LikedUser } from '@/feed/cards/LikedUser';
import { Press } from '@/ui/buttons/Press';
import { UserProfileImage } from '@/ui/images/UserProfileImage';

interface Props {
  post: FeedPost;
  /**
   * Covers the whole card, since the outer `Press` wraps the author, the text and the likes alike.
   */
  onPress: () => void;
}

/** A post in short: who wrote it, how it begins, and who likes it. */
export function PostFeatureCell({ post, onPress }: Props) {
  // Either may be missing. The strip also needs at least one user, so an empty list leaves no
  // coloured band. Its check compares with `> 0` because a bare length of 0 would be rendered as a
  // number outside a `Text`, which React Native rejects.
  const { user_data: author, user_likes_to_show_on_feed_post_image: likes } = post;
  return (
    <Press style={styles.card} onPress={onPress}>
      <View style={styles.content}>
        {author && (
          <View style={styles.author}>
            <UserProfileImage name={author.name} url={author.image_url} size={fontRatio(16)} />
            <Text numberOfLines={1} style={styles.name}>
              {author.name}
            </Text>
          </View>
        )}
        <Text numberOfLines={2} style={styles.body}>
          {getSmartBold(post, { font: fontFamilies.secondaryRegular })}
        </Text>
      </View>
      {likes?.users && likes.users.length > 0 && (
        <View style={styles.likes}>
          <LikedUser users={likes.users} content={likes.content} />
        </View>
      )}
    </Press>
  );
}

/**
 * `overflow: 'hidden'` clips the coloured background of `likes` to the rounded corners of the
 * card. `flexShrink` on `name` lets a long name shorten beside the picture.
 */
const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: colorPalette.newLightGrey,
    borderRadius: fontRatio(8),
  },
  content: { gap: percentOfWidth(2), padding: percentOfWidth(4) },
  author: { flexDirection: 'row', alignItems: 'center', gap: percentOfWidth(1.5) },
  name: { ...textStyles.detail, flexShrink: 1 },
  body: { lineHeight: fontRatio(20) },
  likes: {
    paddingVertical: percentOfWidth(2),
    paddingHorizontal: percentOfWidth(4),
    backgroundColor: colorPalette.accent,
  },
});
