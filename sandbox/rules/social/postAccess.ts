import { notFound, Refusal } from '../../http/refusal';
import type { Person, Post } from '../../records';
import type { World } from '../../world';

export const maySee = (post: Post, person: Person | null): boolean =>
  post.author === person?.id || (post.isPublic && !post.isRejected);

/** The post that a request is about. One that somebody may not see isn't there for them. */
export function findPost(world: World, slug: string, person: Person | null): Post {
  const post = world.posts.get(slug);
  if (!post || !maySee(post, person)) throw notFound('This post');
  return post;
}

/** The same for what only its author may do. */
export function findOwnPost(world: World, slug: string, person: Person): Post {
  const post = findPost(world, slug, person);
  if (post.author !== person.id) throw new Refusal(403, 'Only its author may do that.');
  return post;
}
