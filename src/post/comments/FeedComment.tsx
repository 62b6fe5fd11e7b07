/*
 * Draws one row of the comments: an `Entry`, with the toggle for the replies and the open
 * `ReplyList` inside it. A press on the toggle changes nothing here; it asks
 * `actions.toggleReplies`, and the row follows once it gets a record with another `showsReplies`.
 */
import { StyleSheet, Text, View } from 'react-native';

import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { memo } from '@/platform/memo';
import { Press } from '@/ui/buttons/Press';

import { Entry } from './Entry';
import { ReplyList } from './ReplyList';
import type { CommentActions, ListedComment } from './useCommentsFromFeed';

interface Props {
  comment: ListedComment;
  /** Position among the comments, from 0. */
  index: number;
  actions: CommentActions;
}

/** A comment with its replies. All that it remembers stands in its record, so that rows can be reused. */
export const FeedComment = memo(function FeedComment({ comment, index, actions }: Props) {
  // A record that doesn't say counts as closed. With no replies left, neither toggle nor list is
  // drawn, even if `showsReplies` is still true.
  const { showsReplies = false, total_replies: replies } = comment;
  // The key makes a reused row mount a new `Entry` for another comment. Without it the page of the
  // media or a beating heart would carry over.
  return (
    <View style={[styles.row, index === 0 && styles.first]}>
      <Entry key={comment.id} comment={comment} index={index} actions={actions}>
        {replies > 0 && (
          <Press
            aria-expanded={showsReplies}
            onPress={() => actions.toggleReplies(comment)}
            style={styles.toggle}
          >
            <Text style={textStyles.link}>
              {showsReplies ? strings.lblHideRepiles : strings.lblShowRepiles}
            </Text>
          </Press>
        )}
        {showsReplies && replies > 0 && (
          <ReplyList comment={comment} index={index} actions={actions} />
        )}
      </Entry>
    </View>
  );
});

/**
 * The toggle is 44 high to be easy to hit, but its negative margin lets it take up only 32.
 */
const styles = StyleSheet.create({
  row: { paddingHorizontal: percentOfWidth(5), paddingBottom: percentOfWidth(2) },
  first: { paddingTop: percentOfWidth(5) },
  /** Reaches into the room below it. */
  toggle: { alignSelf: 'flex-start', height: 44, marginBottom: -12, paddingTop: fontRatio(6) },
});
