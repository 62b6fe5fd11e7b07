import { sendLastWish } from '@/core/marks/lastWish';
import { isLiked, markLiked, useIsLiked } from '@/core/marks/marks';

import type { Comment } from '../types';

/** Whether the person likes a comment, and how many do: as of now, whatever its record said. */
export function useCommentLikes({ id, liked_by_user: wasLiked, total_likes: total }: Comment) {
  const isOn = useIsLiked(id);
  return { isLiked: isOn, likes: Math.max(0, total + (isOn ? 1 : 0) - wasLiked) };
}

/**
 * Likes a comment, or takes the like back. It shows at once, wherever the comment does, and a refusal
 * undoes it. `send` answers whether the backend has it.
 */
export async function toggleCommentLike(
  { id }: Comment,
  send: (action: 'like' | 'unlike') => Promise<boolean>,
): Promise<void> {
  const isOn = !isLiked(id);
  const settle = markLiked(id, isOn);
  settle(await sendLastWish(`comment ${id}`, isOn, () => send(isOn ? 'like' : 'unlike')));
}
