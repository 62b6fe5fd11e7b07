import { hash } from '../random';
import type { Dish, Kitchen } from './kitchen';
import { masters, type Master, type PictureKind } from './masters';
import type { Restaurant } from './restaurants';

/*
 * Addresses of pictures, without the host: it is put in front of them when a reply goes out.
 */

export const pictureNamed = (kind: PictureKind | 'orders', name: string): string =>
  `/pictures/${kind}/${name.toLowerCase().replace(/[^a-z0-9]+/g, '-')}.webp`;

/** "Kebabs" and "kebab" are the same word. */
export const wordsOf = (text: string): string[] =>
  (text.toLowerCase().match(/[a-z]+/g) ?? []).map((word) => word.replace(/s$/, ''));

/** How well a picture suits a text: by the longest phrase that stands in it, and of those the foremost. */
function fit({ name, words }: Master, text: readonly string[]): number {
  const points = [name, ...words].map((phrase, place) => {
    const parts = wordsOf(phrase);
    const suits = !/veg$/.test(phrase) && parts.every((word) => text.includes(word));
    return suits ? parts.length * 100 - place : 0;
  });
  return Math.max(...points);
}

/** The pictures that suit a text, best first. Meat never stands for a dish without. */
function suiting(kind: PictureKind, text: string, veg = false): Master[] {
  const wanted = wordsOf(text);
  return masters
    .filter((master) => master.kind === kind && !(veg && master.words.includes('non-veg')))
    .map((master) => ({ master, points: fit(master, wanted) }))
    .filter(({ points }) => points > 0)
    .sort((a, b) => b.points - a.points)
    .map(({ master }) => master);
}

const remembered = new Map<string, string>();

/** Searched for once: the same few hundred are asked for all the time. */
function remember(key: string, find: () => string): string {
  let found = remembered.get(key);
  if (found === undefined) remembered.set(key, (found = find()));
  return found;
}

const best = (kind: PictureKind, text: string, veg = false): string =>
  pictureNamed(kind, suiting(kind, text, veg)[0]?.name ?? text);

export const dishPicture = ([name, , attribute]: Dish): string =>
  remember(`dish/${name}`, () => best('dishes', name, attribute === 'veg'));

/** The same on a card with room for a title. */
export const cardPicture = (dish: Dish): string => dishPicture(dish).replace('/dishes/', '/cards/');

const oneOf = (pictures: readonly string[], restaurant: Restaurant): string =>
  pictures[hash(restaurant.name) % pictures.length]!;

/** How many of a kitchen's dishes it is known for. The others are bread, sweets and drinks. */
const KNOWN_FOR = 3;

/** What the restaurant is named after, else a table full of its food or a dish that it is known for. */
export const coverPicture = (restaurant: Restaurant): string =>
  remember(`cover/${restaurant.name}`, () => {
    const { cuisines, veg, dishes } = restaurant.kitchen;
    const words = wordsOf(restaurant.name.replace(restaurant.locality.name, ''));
    const covers = suiting('covers', cuisines[0], veg);
    const namedAfter = dishes.filter(([dish]) =>
      wordsOf(dish).some((word) => words.includes(word)),
    );
    const suits = namedAfter.length > 0 ? covers.filter((cover) => fit(cover, words) > 0) : covers;
    const shown = namedAfter.length > 0 ? namedAfter : dishes.slice(0, KNOWN_FOR);
    return oneOf(
      [...suits.map(({ name }) => pictureNamed('covers', name)), ...shown.map(dishPicture)],
      restaurant,
    );
  });

/** Tables full of what a kitchen cooks. */
export const coversOf = ({ cuisines, veg }: Kitchen): string[] =>
  suiting('covers', cuisines[0], veg).map(({ name }) => pictureNamed('covers', name));

export const logoPicture = (restaurant: Restaurant): string =>
  remember(`logo/${restaurant.name}`, () => {
    const { cuisines, veg } = restaurant.kitchen;
    const logos = cuisines
      .map((cuisine) => suiting('logos', cuisine, veg))
      .find(({ length }) => length);
    if (!logos) return coverPicture(restaurant);
    return oneOf(
      logos.map(({ name }) => pictureNamed('logos', name)),
      restaurant,
    );
  });

/** Undefined for a cuisine that has none of its own. */
export const cuisinePicture = (name: string): string | undefined => {
  const [found] = suiting('cuisines', name);
  return found && pictureNamed('cuisines', found.name);
};

export const bannerPicture = (words: string): string => best('banners', words);

/** Empty where nobody of that name is drawn: the app then shows initials. */
export const facePicture = (name: string): string => {
  const [found] = suiting('people', name);
  return found ? pictureNamed('people', found.name) : '';
};

/** A stage of an order, or "rider". */
export const orderPicture = (name: string): string => pictureNamed('orders', name);
