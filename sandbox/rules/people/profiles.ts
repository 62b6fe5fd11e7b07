/*
 * Finds people and shapes them for others to see, as a full profile or as a row in a list. Who
 * follows whom is kept only in the follower's `following`, so followers are found by going through
 * everybody, while the followed are looked up by id. Both lists leave out removed people, and the
 * totals in a profile are counted from the same lists.
 */
import type { FollowUser, Profile } from '@/profile/types';

import { notFound } from '../../http/refusal';
import type { Person } from '../../records/people';
import type { Sent } from '../../sent';
import type { World } from '../../world';
import { pageOfPerson } from '../pages/webPages';
import { maySee } from '../social/postAccess';

/** Whose profile a request is about. Who was removed is still known by their comments and likes. */
export function findProfile(world: World, id: string | number): Person {
  const found = world.personWithId(Number(id));
  // A removed person is refused just like an unknown number.
  if (!found || found.isRemoved) throw notFound('This profile');
  return found;
}

export const followersOf = (world: World, { id }: Person): Person[] =>
  world.people.filter(({ following, isRemoved }) => !isRemoved && following.includes(id));

/**
 * Ids that lead to nobody are skipped, and the id added at the end of `following` is listed first.
 */
export const followedBy = (world: World, { following }: Person): Person[] =>
  following
    .flatMap((id) => world.personWithId(id) ?? [])
    .filter(({ isRemoved }) => !isRemoved)
    .toReversed();

/**
 * Takes the viewer first, so that the result can be passed to `map`. For a guest nobody counts as
 * followed.
 */
export const toListed =
  (viewer: Person | null) =>
  ({ id, displayName, username, imageUrl }: Person): Sent<FollowUser> => ({
    id,
    display_name: displayName,
    username,
    image_url: imageUrl,
    followed_by_user: viewer?.following.includes(id) ? 1 : 0,
  });

/** Numbers of places to eat. */
const placeCount = (places: readonly number[], viewers: readonly number[] = []) => ({
  count: places.length,
  common: places.filter((id) => viewers.includes(id)).length,
});
/**
 * Gives an empty list for null. With [4, 7, 9] against a viewer's [7, 9, 12], `placeCount` tells 3
 * places, 2 in common.
 */
const visited = (person: Person | null) => person?.beenTo.map(({ eateryId }) => eateryId) ?? [];

/** What everybody may know of somebody: all that is counted is there to be seen. */
export function toProfile(world: World, person: Person, viewer: Person | null): Sent<Profile> {
  // On one's own profile there is nobody to compare with: `is_following` is false and the common
  // counts are 0.
  const other = viewer === person ? null : viewer;
  // Asks with `viewer`, not `other`, so that access to one's own posts is judged as the owner's.
  const posts = [...world.posts.values()].filter(
    (post) => post.author === person.id && maySee(post, viewer),
  );
  const countOf = (type: string) => posts.filter((post) => post.type === type).length;
  return {
    id: person.id,
    name: person.displayName,
    is_following: other?.following.includes(person.id) ?? false,
    image_url: person.imageUrl,
    profile_completed: Boolean(person.username && person.displayName),
    profile: {
      username: person.username,
      display_name: person.displayName,
      bio: person.bio,
      status: 'active',
      verification_type: null,
      total_follows: followersOf(world, person).length,
      total_following: followedBy(world, person).length,
      total_questions_asked: countOf('question'),
      total_lists: countOf('list'),
      been_to: placeCount(visited(person), visited(other)),
      wishlist: placeCount(person.wishlist, other?.wishlist),
      seo_title: person.displayName,
      share_message: `${pageOfPerson(person)} tells what ${person.displayName} eats.`,
    },
  };
}
