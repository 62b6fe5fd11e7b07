/*
 * Fits the shared comment card to the list on a profile. It shows the body of the post, connects
 * likes and pressed names to the actions handed in, and opens the comment's own page on a press.
 */
import { useNavigation } from '@react-navigation/native';

import type { AppNavigation } from '@/core/navigation/screens';
import { fontRatio } from '@/core/tables/fontRatio';
import { memo } from '@/platform/memo';

import type { ProfileCommentActions } from '../page/useEntryActions';
import type { ProfileComment } from '../types';
import { CommentCard } from './CommentCard';

interface Props {
  comment: ProfileComment;
  actions: ProfileCommentActions;
}

/** A comment in the list of a profile. */
export const ProfileCommentCard = memo(function ProfileCommentCard({ comment, actions }: Props) {
  const navigation = useNavigation<AppNavigation>();
  // Without a post nothing opens: `onOpen` is then undefined, and a name pressed in the post's
  // text is ignored.
  const { post_info: post } = comment;
  // Here the notice of removal depends on the status of the post, not on that of the comment; the
  // card itself looks at the comment's status for dimming.
  return (
    <CommentCard
      comment={comment}
      title={({ body }) => body}
      titleSize={fontRatio(14)}
      type={comment.commentable_type === 'Feed::Comment' ? 'Reply' : 'Comment'}
      isRemoved={post?.status === 'rejected'}
      onPostName={(name) => post && actions.pressName(post, name)}
      onCommentName={(name) => actions.pressName(comment, name)}
      onLike={() => actions.like(comment)}
      onOpen={post && (() => navigation.navigate('SingleComment', { commentData: comment }))}
    />
  );
});
