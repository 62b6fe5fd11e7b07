import { neighbours } from '../../data/neighbours';
import { hash } from '../../random';
import type { Person } from '../../records/people';
import type { Post } from '../../records/posts';
import type { World } from '../../world';

/** Coprime to the number of neighbours, so that nobody comes twice. */
const STEP = neighbours.length % 101 === 0 ? 103 : 101;

export const likesOf = ({ likes, likedBy }: Pick<Post, 'likes' | 'likedBy'>): number =>
  likes + likedBy.length;

/** Up to `count` people who like a post: the latest first, and last those whose account is gone. */
export function likersOf(world: World, post: Post, count: number): Person[] {
  const start = hash(post.slug) % neighbours.length;
  const ids = [
    ...post.likedBy.toReversed(),
    ...Array.from(
      { length: post.likes },
      (_, turn) => neighbours[(start + turn * STEP) % neighbours.length]!.id,
    ),
  ];
  return ids
    .flatMap((id) => world.personWithId(id) ?? [])
    .sort((a, b) => Number(a.isRemoved) - Number(b.isRemoved))
    .slice(0, count);
}

/** "Liked by Asha and 3 foodies" */
export function likeLine(first: string | undefined, total: number): string {
  if (!first) return '';
  const others = total - 1;
  return `Liked by ${first}${others > 0 ? ` and ${others} ${others === 1 ? 'foodie' : 'foodies'}` : ''}`;
}
