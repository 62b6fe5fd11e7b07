import type { Comment } from '../types';

type Liked = Comment['liked_by_user'];

interface Toggle {
  /** Draws the comment as liked, or not. */
  show: (liked: Liked) => void;
  /** Answers whether the backend has it. */
  send: (liked: Liked) => Promise<boolean>;
}

/** What is wanted in the end, for comments with a like or unlike on its way. */
const wanted = new Map<number, Liked>();

/** With one like more or less, unless it is so already. */
export const withLike = <Item extends Comment>(comment: Item, liked: Liked): Item =>
  comment.liked_by_user === liked
    ? comment
    : {
        ...comment,
        liked_by_user: liked,
        total_likes: Math.max(0, comment.total_likes + (liked ? 1 : -1)),
      };

/**
 * Likes a comment, or takes the like back. It shows at once; one request runs at a time, and what is
 * refused is undone.
 */
export async function toggleCommentLike(
  { id, liked_by_user: before }: Comment,
  { show, send }: Toggle,
): Promise<void> {
  const isRunning = wanted.has(id);
  const liked = before === 1 ? 0 : 1;
  wanted.set(id, liked);
  show(liked);
  if (isRunning) return;

  let known = before;
  for (let next = wanted.get(id); next !== undefined && next !== known; next = wanted.get(id)) {
    if (!(await send(next))) {
      show(known);
      break;
    }
    known = next;
  }
  wanted.delete(id);
}
