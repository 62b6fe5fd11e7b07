import { fontRatio } from '@/core/tables/fontRatio';
import type { PressedName } from '@/core/text/mentions';

import type { ProfileComment } from '../types';
import { CommentCard } from './CommentCard';

interface Props {
  comment: ProfileComment;
  /** A restaurant was pressed in what is shown of the post, or in the comment. */
  onPressMerchant: (name: PressedName, line: 'title' | 'subtitle') => void;
}

/** A comment on its own page. */
export const ProfileCommentListItem = ({ comment, onPressMerchant }: Props) => (
  <CommentCard
    comment={comment}
    // Simple posts have no title.
    title={({ title, body }) => title || body}
    titleSize={fontRatio(16)}
    isRemoved={comment.status === 'rejected'}
    onPostName={(name) => onPressMerchant(name, 'title')}
    onCommentName={(name) => onPressMerchant(name, 'subtitle')}
  />
);
