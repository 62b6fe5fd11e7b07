/*
 * Turns post seeds into full posts and stores them by slug. Ages in hours become times counted
 * back from the world's clock, and questions get their recommendations with votes.
 */
import type { PostSeed } from '../data/postSeed';
import type { Post } from '../records/posts';
import type { World } from '../world';

const HOUR = 3_600_000;

/** The favourite has most votes. Those who answered once or twice are many. */
const votesFor = (post: PostSeed, place: number): number =>
  Math.max(1, Math.round((post.likes + 12) / (place * 2 + 3) - place));

/**
 * With 48 likes the first three restaurants get 20, 11 and 7 votes, and none gets fewer than 1.
 * Ids of recommendations and notes start at a hundred times the seed's id, so they stay apart for
 * up to a hundred in one post.
 */
const published = (seed: PostSeed, now: number): Post => ({
  ...seed,
  at: now - seed.hoursOld * HOUR,
  likedBy: [],
  recommendations:
    seed.type === 'question'
      ? seed.restaurants.map((restaurantId, place) => ({
          id: seed.id * 100 + place,
          restaurantId,
          votes: votesFor(seed, place),
          votedBy: [],
        }))
      : [],
  isPublic: true,
  isPinned: false,
  isRejected: false,
  list: seed.list
    ? {
        description: seed.list.description,
        notes: new Map(
          [...seed.list.notes].map(([place, body], index) => [
            place,
            { id: seed.id * 100 + index, body },
          ]),
        ),
        dishes: new Map(),
        tags: null,
      }
    : null,
});

/** Puts into the world what was posted before it began. */
export function publish(world: World, seeds: readonly PostSeed[]): void {
  const { epoch } = world.clock.now;
  for (const seed of seeds) {
    const post = published(seed, epoch);
    // A later seed with the same slug would replace the earlier one.
    world.posts.set(post.slug, post);
  }
}
