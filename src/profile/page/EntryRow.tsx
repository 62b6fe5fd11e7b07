/*
 * Draws one row of a profile's list. The entry's own type decides what it becomes: a string is the
 * slug of a post, looked up in the shared records, and anything else is a comment that carries its
 * own data.
 */
import { StyleSheet, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { percentOfHeight } from '@/core/tables/windowShare';
import { postCards } from '@/feed/cards/postCards';
import { usePost } from '@/feed/postRecords';
import type { PostActions, PostCardProps, PostHost } from '@/feed/types';
import { memo } from '@/platform/memo';

import type { ProfileEntry } from '../api';
import { ProfileCommentCard } from '../comments/ProfileCommentCard';
import type { ProfileCommentActions } from './useEntryActions';

interface Props {
  entry: ProfileEntry;
  index: number;
  host: PostHost;
  posts: PostActions;
  comments: ProfileCommentActions;
}

/** A post or comment on a profile. */
export const EntryRow = memo(function EntryRow({ entry, index, host, posts, comments }: Props) {
  // The separating bar is a top border left off at index 0, so none appears above the first entry.
  return (
    <View style={[styles.row, index > 0 && styles.bar]}>
      {typeof entry === 'string' ? (
        <PostEntry slug={entry} index={index} host={host} actions={posts} />
      ) : (
        <ProfileCommentCard comment={entry} actions={comments} />
      )}
    </View>
  );
});

/**
 * A component of its own because `usePost` is a hook: it may not be called conditionally, and rows
 * with comments have no slug to give it.
 */
function PostEntry({ slug, ...card }: Omit<PostCardProps, 'post'> & { slug: string }) {
  const post = usePost(slug);
  // Deleted just now.
  if (!post) return null;
  // Each post type has its own card. A new type needs an entry in `postCards`, or there is nothing
  // to render here.
  const Card = postCards[post.post_type];
  return <Card post={post} {...card} />;
}

const styles = StyleSheet.create({
  row: { paddingVertical: percentOfHeight(2), backgroundColor: colorPalette.pureWhite },
  bar: { borderTopWidth: percentOfHeight(1.5), borderTopColor: colorPalette.ligthGrey },
});
