import type { Comment, Person } from '../records';
import { person as nobody } from '../seeds/person';
import type { World } from '../world';

/**
 * Takes a person away, with what they have posted, liked and followed. What they said under the posts
 * of others stays, without their name. Their number belongs to nobody then.
 */
export function deleteAccount(world: World, person: Person): void {
  const { id } = person;
  const without = (ids: readonly number[]) => ids.filter((one) => one !== id);
  const unlike = (comment: Comment) => {
    comment.likedBy = without(comment.likedBy);
    comment.replies.forEach(unlike);
  };
  for (const post of [...world.posts.values()]) {
    if (post.author === id) {
      world.posts.delete(post.slug);
      world.comments.delete(post);
    }
    post.likedBy = without(post.likedBy);
    for (const one of post.recommendations) one.votedBy = without(one.votedBy);
  }
  for (const comments of world.comments.values()) comments.forEach(unlike);
  for (const other of world.people) other.following = without(other.following);
  for (const cart of [...world.carts.values()]) {
    if (cart.personId === id) world.carts.delete(cart.id);
  }
  const rest = world.news.filter(({ personId, by }) => personId !== id && by !== id);
  world.news.splice(0, Infinity, ...rest);
  Object.assign(person, nobody({ id, mobile: '', displayName: 'Deleted account' }));
}
