/*
 * Draws a post with bare elements and passes each press to the matching action, taking the same
 * props as the other cards.
 */
import { Pressable, Text, View } from 'react-native';

import { getPostTitle } from '@/core/text/runs';

import type { PostCardProps } from '../types';

/** Until the cards are here. */
export function PlainCard({ post, index, actions }: PostCardProps) {
  // The author and the likers may be missing: their texts are then empty but still rendered. Only
  // the number 1 reads as "Liked".
  return (
    <View style={{ padding: 20, gap: 8, minHeight: 320 }}>
      <Text onPress={() => actions.openAuthor(post)}>{post.user_data?.name}</Text>
      <Text>{getPostTitle(post)}</Text>
      <Text onPress={() => actions.openLikers(post, index)}>
        {post.user_likes_to_show_on_feed_post_image?.content}
      </Text>
      <Pressable accessibilityRole="button" onPress={() => actions.like(post)}>
        <Text>{post.liked_by_user === 1 ? 'Liked' : 'Like'}</Text>
      </Pressable>
      <Pressable accessibilityRole="button" onPress={() => actions.openComments(post)}>
        <Text>Comment</Text>
      </Pressable>
    </View>
  );
}
