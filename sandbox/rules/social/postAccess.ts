import { notFound, Refusal } from '../../http/refusal';
import type { Person } from '../../records/people';
import type { Post } from '../../records/posts';
import type { World } from '../../world';

/** Where posts are listed or found. */
export const maySee = (post: Post, person: Person | null): boolean =>
  post.author === person?.id || (post.isPublic && !post.isRejected);

/**
 * The post that a request names. Private ones are there for anyone with the link; what moderators took
 * down is there for its author alone.
 */
export function findPost(world: World, slug: string, person: Person | null): Post {
  const post = world.posts.get(slug);
  if (!post || (post.isRejected && post.author !== person?.id)) throw notFound('This post');
  return post;
}

/** The post that a request names, for what only its author may do. */
export function findOwnPost(world: World, slug: string, person: Person): Post {
  const post = findPost(world, slug, person);
  if (post.author !== person.id) throw new Refusal(403, 'Only its author may do that.');
  return post;
}
