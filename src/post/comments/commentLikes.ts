import { sendLastWish } from '@/core/marks/lastWish';
import { isLiked, markLiked, useIsLiked } from '@/core/marks/marks';
import { apiEndpoints, pathTo } from '@/core/net/endpoints';
import { requestCall } from '@/core/net/requests';
import type { PostType } from '@/core/store/socialTypes';
import { checkPost } from '@/feed/fetchPost';

import type { Comment } from '../types';
import { entityOf } from './api';
import { showRefusal } from './showRefusal';

/** Whether the person likes a comment, and how many do: as of now, whatever its record said. */
export function useCommentLikes({ id, liked_by_user: wasLiked, total_likes: total }: Comment) {
  const isOn = useIsLiked(id);
  return { isLiked: isOn, likes: Math.max(0, total + (isOn ? 1 : 0) - wasLiked) };
}

interface Target {
  /** Of the post. */
  slug: string;
  type: PostType;
  isReply: boolean;
}

/**
 * Likes a comment, or takes the like back. It shows at once, wherever the comment does, and a refusal
 * undoes it. Tells what this press has done in the end.
 */
export async function toggleCommentLike(
  { id }: Comment,
  { slug, type, isReply }: Target,
): Promise<'like' | 'unlike' | null> {
  const isOn = !isLiked(id);
  const settle = markLiked(id, isOn);
  const action = isOn ? 'like' : 'unlike';
  const target = isReply
    ? { entity: 'Comment', entity_id: id }
    : { entity: entityOf(type), entity_id: slug };
  const send = () => requestCall(pathTo(apiEndpoints.COMMENTS, id, action), { slug, ...target });
  const { isDone, failure } = await sendLastWish({ thing: `comment ${id}`, isOn, send, settle });
  if (failure) {
    showRefusal(failure.data?.message);
    void checkPost(slug, failure);
  }
  return isDone ? action : null;
}
