/*
 * Collects what one person has commented or liked, and shapes it for a profile. commentsBy
 * flattens comments and replies into one list; toProfileComment adds what each was written under,
 * and the post if the viewer can still open it.
 */
import type { ProfileComment } from '@/profile/types';

import type { Person } from '../../records/people';
import type { Comment } from '../../records/posts';
import type { Sent } from '../../sent';
import type { World } from '../../world';
import { commentsOn, toComment } from './comments';
import { toFeedPost } from './feedPosts';
import { newestFirst } from './newestFirst';
import { maySee } from './postAccess';

/** All that somebody has said or, instead, liked, under posts and in reply to others; the latest first. */
export function commentsBy(world: World, { id }: Person, isLiked = false): Comment[] {
  // Called for its effect on world.comments: without it, comments under posts that nobody has
  // opened would be missed.
  for (const post of world.posts.values()) commentsOn(world, post);
  return [...world.comments.values()]
    .flat()
    .flatMap((comment) => [comment, ...comment.replies])
    .filter(({ author, likedBy }) => (isLiked ? likedBy.includes(id) : author === id))
    .sort(newestFirst);
}

export function toProfileComment(
  world: World,
  comment: Comment,
  viewer: Person | null,
): Sent<ProfileComment> {
  const { post } = comment;
  // Compared by identity, so a post that was removed, or replaced under the same slug, isn't
  // shown.
  const isThere = world.posts.get(post.slug) === post && maySee(post, viewer);
  return {
    ...toComment(world, comment, viewer),
    commentable_type: comment.parent ? 'Feed::Comment' : 'Feed::Post',
    commentable_id: (comment.parent ?? post).id,
    post_info: isThere ? toFeedPost(world, post, viewer) : null,
  };
}
