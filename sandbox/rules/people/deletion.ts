import type { Person } from '../../records/people';
import type { World } from '../../world';
import { toggled } from '../social/toggled';
import { person as nobody } from './person';

/**
 * Takes a person away, with what they have posted. What they said and liked stays, without their
 * name, and their number belongs to nobody then.
 */
export function deleteAccount(world: World, person: Person): void {
  const { id } = person;
  for (const post of [...world.posts.values()].filter(({ author }) => author === id)) {
    world.posts.delete(post.slug);
    world.comments.delete(post);
  }
  for (const cart of [...world.carts.values()].filter(({ personId }) => personId === id)) {
    world.carts.delete(cart.id);
  }
  for (const other of world.people) other.following = toggled(other.following, id, false);
  const rest = world.news.filter(({ personId, by }) => personId !== id && by !== id);
  world.news.splice(0, Infinity, ...rest);
  Object.assign(
    person,
    nobody({ id, mobile: '', displayName: 'Deleted account', isRemoved: true }),
  );
}
