import { Random } from '../random';
import type { PostSeed } from './postSeed';
import type { Restaurant } from './restaurants';
import { readSections } from './textFiles';

const notes = readSections('notes');

/** Each author leaves some of the restaurants without a word, and says nothing twice. */
const SHARE = 0.6;

/** What somebody might note down about a place. */
export const noteAbout = ({ kitchen }: Restaurant, random: Random): string =>
  random.pick(notes.get(kitchen.key)!);

/** What the author of a list says about it and its restaurants, the same in every run. */
export function detailsOf(
  name: string,
  description: string,
  places: readonly Restaurant[],
): NonNullable<PostSeed['list']> {
  const random = new Random(`notes of ${name} ${places[0]?.id}`);
  const said = new Set<string>();
  const noted = new Map<number, string>();
  for (const place of places) {
    const note = noteAbout(place, random);
    if (!random.chance(SHARE) || said.has(note)) continue;
    said.add(note);
    noted.set(place.eateryId, note);
  }
  return { description, notes: noted };
}
