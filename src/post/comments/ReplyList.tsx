/*
 * Draws the replies that a comment's thread has loaded so far, and a button for the next page. The
 * thread comes from `actions.repliesTo`, and `useWatched` draws the list again as it changes.
 */
import { StyleSheet, Text, View } from 'react-native';

import { fontRatio } from '@/core/tables/fontRatio';
import { textStyles } from '@/core/tables/textStyles';
import { useWatched } from '@/platform/watched';
import { Press } from '@/ui/buttons/Press';

import type { Comment } from '../types';
import { Entry } from './Entry';
import type { CommentActions } from './useCommentsFromFeed';

interface Props {
  comment: Comment;
  /**
   * Of the comment, not of a reply.
   */
  index: number;
  actions: CommentActions;
}

/** The replies to a comment. More of them come when somebody asks. */
export function ReplyList({ comment, index, actions }: Props) {
  const thread = actions.repliesTo(comment);
  const { items, loading, failed, hasNextPage } = useWatched(thread);
  // Loading is asked first, so that a second try after a failure reads as loading. The same button
  // serves both cases, and after a failure it stays even if no further page is known.
  const label = loading ? 'Loading replies...' : failed ? 'Try again' : 'Load more replies...';
  return (
    <View style={styles.list}>
      {items.map((reply) => (
        <Entry key={reply.id} comment={reply} parent={comment} index={index} actions={actions} />
      ))}
      {(hasNextPage || failed) && (
        <Press
          aria-busy={loading !== null}
          disabled={loading !== null}
          onPress={() => void thread.loadNext()}
          style={styles.more}
        >
          <Text style={textStyles.link}>{label}</Text>
        </Press>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: fontRatio(8), marginTop: fontRatio(4) },
  more: { alignSelf: 'flex-start', paddingVertical: fontRatio(8) },
});
