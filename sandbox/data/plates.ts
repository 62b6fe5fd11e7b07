import type { Dish } from './kitchen';
import { mastersOf, type Master } from './masters';

/*
 * Which drawn plate stands for which dish: the one of its names that says most of the dish's own. "Chicken Schezwan
 * Fried Rice" is rather "schezwan fried rice" than "fried rice".
 */

/** "Kebabs" and "kebab" are the same word. */
export const wordsOf = (text: string): string[] =>
  (text.toLowerCase().match(/[a-z0-9]+/g) ?? []).map((word) => word.replace(/s$/, ''));

interface Plate extends Master {
  names: readonly (readonly string[])[];
}

const plates: readonly Plate[] = mastersOf('dishes').map((master) => ({
  ...master,
  names: master.words.map(wordsOf),
}));

/** Where a phrase begins in a text, or -1. */
const placeOf = (phrase: readonly string[], text: readonly string[]): number =>
  text.findIndex((_, start) => phrase.every((word, i) => text[start + i] === word));

interface Found {
  plate: string;
  /** Where the text names it. */
  at: number;
  words: number;
}

/** From what everybody eats to what fewest do. */
const MARKS: readonly (Dish[2] | undefined)[] = ['veg', 'egg', 'non-veg'];

/** All plates that a text names, the most exact names first, with nothing that the mark rules out. */
function namedIn(text: string, mark: Dish[2]): Found[] {
  const said = wordsOf(text);
  return plates
    .filter(({ shows }) => MARKS.indexOf(shows) <= MARKS.indexOf(mark))
    .flatMap(({ name, names }) =>
      names.map((phrase, rank) => ({
        plate: name,
        at: placeOf(phrase, said),
        words: phrase.length,
        rank,
      })),
    )
    .filter(({ at }) => at >= 0)
    .sort((a, b) => b.words - a.words || a.rank - b.rank);
}

const remembered = new Map<string, string | undefined>();

/** Undefined for a dish that nobody has drawn. */
export function plateOf(name: string, attribute: Dish[2]): string | undefined {
  const key = `${attribute} ${name}`;
  if (!remembered.has(key)) remembered.set(key, namedIn(name, attribute)[0]?.plate);
  return remembered.get(key);
}

/** What a text talks about, in its order: "podi dosa" is no "dosa" as well. */
export function platesNamed(text: string, mark: Dish[2] = 'non-veg'): string[] {
  const taken: Found[] = [];
  for (const found of namedIn(text, mark)) {
    const isFree = ({ at, words }: Found) => found.at + found.words <= at || at + words <= found.at;
    if (taken.every(isFree)) taken.push(found);
  }
  return [...new Set(taken.sort((a, b) => a.at - b.at).map(({ plate }) => plate))];
}
