import { useAppSelector } from '@/core/store/hooks';

import type { Comment } from '../types';

/** Who wrote a comment. One's own carry the name and picture that one has now. */
export function useWriter(comment: Comment, isReply: boolean) {
  const { user_data, user_name = '', commented_by_user: isOwn } = comment;
  const me = useAppSelector(({ cartReducer }) => (isOwn ? cartReducer.userProfile : null));
  const { display_name: name, username } = me?.profile ?? {};
  return {
    name: name || (isReply && user_name) || user_data?.name || user_name,
    username: username || user_data?.username,
    image: me?.image_url ?? user_data?.image_url,
  };
}
