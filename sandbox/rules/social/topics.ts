import { findEatery, quarters } from '../../data/eateries';
import { kitchens } from '../../data/kitchens';
import { nearestLocality, type Locality, type Point } from '../../data/places';
import { wordsOf } from '../../data/plates';

const isIn = (words: readonly string[], phrase: string): boolean =>
  wordsOf(phrase).every((word) => words.includes(word));

/** Kitchens that a text is about: those of its restaurants, else those whose cuisine or dish it names. */
export function kitchensIn(text: string, restaurants: readonly number[]): string[] {
  const named = restaurants.flatMap((id) => findEatery(id)?.kitchen ?? []);
  if (named.length > 0) return [...new Set(named)];
  const words = wordsOf(text);
  const byCuisine = kitchens.filter(
    ({ key, cuisines }) => isIn(words, key) || isIn(words, cuisines[0]),
  );
  const byDish = kitchens.filter(({ dishes }) =>
    dishes.some(([dish]) => words.includes(wordsOf(dish).at(-1)!)),
  );
  return (byCuisine.length > 0 ? byCuisine : byDish).map(({ key }) => key);
}

/** The quarter that a text names, or that its restaurant lies in, or else the one where it was written. */
export function quarterOf(text: string, restaurants: readonly number[], at: Point): Locality {
  const words = wordsOf(text);
  return (
    quarters.find(({ name }) => isIn(words, name)) ??
    restaurants.flatMap((id) => findEatery(id)?.locality ?? [])[0] ??
    nearestLocality(at).locality
  );
}
