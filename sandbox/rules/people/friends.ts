import type { ExploreFriend } from '@/explore/types';

import type { Person, SharedContact } from '../../records/people';
import type { Sent } from '../../sent';
import type { World } from '../../world';
import { followersOf } from './profiles';

const FOODIES = 34;
/** Numbers of search hits and of contacts, which nobody should take for those of people. */
const [FIRST_HIT, FIRST_CONTACT] = [900_000, 700_000];

/** A row of a list. Contacts go by the name in the address book. */
export function toFriend(
  world: World,
  viewer: Person,
  person: Person,
  name = person.displayName,
): Sent<ExploreFriend> {
  const told = {
    username: person.username,
    total_follows: followersOf(world, person).length,
    total_been_to_count: person.beenTo.length,
  };
  return {
    id: person.id,
    user_id: person.id,
    contact_user_id: null,
    name,
    display_name: person.displayName,
    mobile: person.mobile,
    image_url: person.imageUrl,
    is_following: viewer.following.includes(person.id) ? 1 : 0,
    followed_by_user: null,
    is_pin: viewer.pinned.includes(person.id) ? 1 : 0,
    profile_configured: true,
    ...told,
    profile: told,
  };
}

/** Somebody who could be invited. */
function toStranger({ name, phone_number: mobile }: SharedContact, index: number) {
  const id = FIRST_CONTACT + index;
  return {
    id,
    user_id: id,
    contact_user_id: null,
    name,
    display_name: null,
    mobile: mobile.slice(-10),
    image_url: null,
    is_following: 0,
    followed_by_user: null,
    is_pin: 0,
    profile_configured: false,
    username: null,
    total_follows: 0,
    total_been_to_count: 0,
    profile: null,
  } satisfies Sent<ExploreFriend>;
}

/** Members whom somebody may find; those who fill in their profile can't be found yet. */
const membersFor = (world: World, viewer: Person): Person[] =>
  world.people.filter((person) => person.username && person !== viewer);

/** Those whom most people follow. */
export function foodiesFor(world: World, viewer: Person): Person[] {
  const count = new Map<number, number>();
  for (const { following } of world.people) {
    for (const id of following) count.set(id, (count.get(id) ?? 0) + 1);
  }
  return membersFor(world, viewer)
    .filter(({ mobile }) => !mobile)
    .sort((a, b) => (count.get(b.id) ?? 0) - (count.get(a.id) ?? 0))
    .slice(0, FOODIES);
}

/**
 * The contacts that somebody has shared. A contact is a member who signs in with that number or goes
 * by that name. Real address books hold neither: there a number that ends in 0 belongs to a neighbour.
 */
export function contactsOf(world: World, viewer: Person) {
  const everybody = membersFor(world, viewer);
  const neighbours = everybody.filter(({ mobile }) => !mobile);
  const members = new Map<Person, string>();
  const strangers: Sent<ExploreFriend>[] = [];
  (viewer.contacts ?? []).forEach((contact, index) => {
    const number = contact.phone_number.slice(-10);
    if (number === viewer.mobile) return;
    const member =
      everybody.find(({ mobile }) => mobile && mobile === number) ??
      neighbours.find(({ displayName }) => displayName === contact.name) ??
      (number.endsWith('0') ? neighbours[Number(number) % neighbours.length] : undefined);
    if (member) members.set(member, contact.name);
    else strangers.push(toStranger(contact, index));
  });
  return { members: [...members], strangers };
}

/** Friends are contacts and whom the person follows; foodies may be anybody. */
export function searchFriends(
  world: World,
  viewer: Person,
  wanted: string,
  type: string,
): (() => Sent<ExploreFriend>)[] {
  const isMeant = (...names: string[]) =>
    names.some((name) => name.toLowerCase().includes(wanted.trim().toLowerCase()));
  const { members, strangers } = contactsOf(world, viewer);
  const contacts = new Map(members);
  const people = membersFor(world, viewer).filter(
    (person) => type !== 'friend' || contacts.has(person) || viewer.following.includes(person.id),
  );
  return [
    ...people
      .filter((person) =>
        isMeant(person.displayName, person.username, contacts.get(person) ?? person.displayName),
      )
      .map((person) => () => asHit(toFriend(world, viewer, person, contacts.get(person)))),
    ...strangers
      .filter(({ name }) => type === 'friend' && isMeant(name))
      .map((stranger) => () => asHit(stranger)),
  ];
}

const asHit = (friend: Sent<ExploreFriend>): Sent<ExploreFriend> => ({
  ...friend,
  id: FIRST_HIT + Number(friend.id),
  contact_user_id: friend.id,
  is_following: null,
  followed_by_user: friend.is_following,
  profile: null,
});
