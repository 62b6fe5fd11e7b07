/*
 * Makes the neighbours once at load: names from the people text are paired, stripped of repeats
 * and sorted by hash, and a person's place in that order then decides the id, the bio, the first
 * username to try and whom they follow. No random numbers are drawn here, but one more name in the
 * text can shift the places, and so the ids, of many others.
 */
import { hash } from '../random';
import { facesOf, lettersOf } from './faces';
import { masters } from './masters';
import { readLines, readSections } from './textFiles';

/** Somebody who writes and follows, and never signs in. */
interface Neighbour {
  id: number;
  name: string;
  username: string;
  bio: string;
  imageUrl: string;
  /**
   * Holds ids from 11 to 20 as well as those of other neighbours.
   */
  following: readonly number[];
}

const FIRST_ID = 5001;
/** How many surnames each first name comes with. */
const NAMESAKES = 3;

const USERNAMES: readonly ((first: string, last: string, number: number) => string)[] = [
  (first, last) => `${first}.${last}`,
  (first) => `${first}_eats`,
  (first, last, number) => `${first}${last[0]}${number}`,
  (first) => `hungry.${first}`,
  (first, last) => `${last}_${first}`,
  (first) => `${first}.on.a.plate`,
  (first, _last, number) => `${first}_${number}`,
  (first) => `the.${first}.table`,
  (first, last) => `${first}${last}`,
  (first) => `${first}bites`,
];

/**
 * A line reads "firsts: lasts", with spaces between names. Each turn moves the surnames on by one:
 * with five of them, the fifth first name gets the fifth, then the first, then the second.
 */
const names = readLines('people').flatMap((line) => {
  const [firsts, lasts] = line.split(': ').map((part) => part.split(' '));
  return Array.from({ length: NAMESAKES }, (_, turn) =>
    firsts!.map((first, row) => ({ first, last: lasts![(row + turn) % lasts!.length]! })),
  ).flat();
});

/** Each first name has a few, one for each person. Namesakes beyond those show what they like to eat, or nothing. */
const met = new Map<string, number>();
const plates = masters.filter(({ kind }) => kind === 'dishes').map(({ name }) => name);

/**
 * Call it once for each person, as every call uses up one of the name's faces.
 */
function pictureOf(first: string, number: number): string {
  const namesakes = met.get(first) ?? 0;
  met.set(first, namesakes + 1);
  const face = facesOf(first)[namesakes];
  if (face) return face;
  // Without a face, places 0 and 1 of every five have no picture, and the other three show a dish.
  if (number % 5 < 2) return '';
  return `/pictures/dishes/${plates[(number * 7) % plates.length]}.webp`;
}

function meet(): Neighbour[] {
  const about = readSections('people').get('about')!;
  const taken = new Set<string>();
  const seen = new Set<string>();
  return names
    .filter(({ first, last }) => !seen.has(`${first} ${last}`) && seen.add(`${first} ${last}`))
    .sort((a, b) => hash(a.first + a.last) - hash(b.first + b.last))
    .map(({ first, last }, index, all) => {
      const name = `${first} ${last}`;
      // From 70 to 99.
      const number = 70 + (hash(name) % 30);
      // Tries all patterns, beginning with a different one for each neighbour, until a name is
      // free and has at most 20 characters. `taken.add` returns the set, which is truthy, so the
      // test also reserves the name.
      const username = USERNAMES.map((_, turn) =>
        USERNAMES[(index + turn) % USERNAMES.length]!(lettersOf(first), lettersOf(last), number),
      ).find((one) => one.length <= 20 && !taken.has(one) && taken.add(one))!;
      // Between 3 and 43 tries; repeats among them are dropped, so the list can be shorter.
      const follows = 3 + ((index * 17) % 41);
      return {
        id: FIRST_ID + index,
        name,
        username,
        // Most people never write one.
        bio: index % 3 === 0 ? about[(index / 3) % about.length]! : '',
        imageUrl: pictureOf(first, index),
        following: [
          // Everybody knows one of those who write most.
          11 + (index % 10),
          ...new Set(
            Array.from(
              { length: follows },
              (_, turn) => FIRST_ID + ((index + 1 + turn * turn * 3) % all.length),
            ),
          ),
        ],
      };
    });
}

export const neighbours: readonly Neighbour[] = meet();
