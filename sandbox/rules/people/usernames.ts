import type { Person } from '../../records/people';
import type { World } from '../../world';

export function isFree(world: World, username: string, forPerson: Person | null): boolean {
  const wanted = username.trim().toLowerCase();
  return !world.people.some(
    (person) => person !== forPerson && person.username.toLowerCase() === wanted,
  );
}

/** Why somebody can't have the name; empty when they can. */
export function usernameProblem(world: World, username: string, person: Person): string {
  if (!/^[\w.]{3,20}$/.test(username))
    return 'A username has 3 to 20 letters, digits, dots or underscores.';
  return isFree(world, username, person)
    ? ''
    : 'This username is already taken. Please try another.';
}

export function suggestUsernames(world: World, displayName: string): string[] {
  const words = displayName.toLowerCase().match(/[a-z0-9]+/g);
  if (!words) return [];
  const [first, last = 'eats'] = [words[0]!, words[1]];
  return [
    `${first}_${last}`,
    `${first}_eats`,
    `${first}${last}`,
    `hungry_${first}`,
    `${first}_bites`,
    `${first}${words.length}24`,
  ]
    .map((name) => name.slice(0, 20))
    .filter(
      (name, index, all) =>
        name.length >= 3 && all.indexOf(name) === index && isFree(world, name, null),
    )
    .slice(0, 4);
}
