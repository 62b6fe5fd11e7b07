import { hash } from '../random';
import type { Dish, Kitchen } from './kitchen';
import { mastersOf, type Master, type PictureKind } from './masters';
import { cardOf, SIDES } from './menuCards';
import { writtenCategories } from './menuTexts';
import { kilometres } from './places';
import { plateOf, wordsOf } from './plates';
import { restaurants, type Restaurant } from './restaurants';

/*
 * Addresses of pictures, without the host: it is put in front of them when a reply goes out.
 */

const pictureNamed = (kind: PictureKind | 'orders', name: string): string =>
  `/pictures/${kind}/${name.toLowerCase().replace(/[^a-z0-9]+/g, '-')}.webp`;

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
  return mastersOf(kind)
    .filter((master) => !(veg && master.words.includes('non-veg')))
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

/**
 * The photo of a dish. Each number shows it on another table, so that a dish that two restaurants cook has two photos;
 * those of neighbours follow each other. Empty for a dish that nobody has drawn.
 */
export function dishPicture([name, , attribute]: Dish, number = hash(name) % 1000): string {
  const plate = plateOf(name, attribute);
  return plate ? platePicture(plate, number) : '';
}

export const platePicture = (plate: string, number: number): string =>
  `/pictures/dishes/${plate}~${number}.webp`;

/** A dish on a card with room for a title. */
export const cardPicture = (dish: Dish): string => dishPicture(dish).replace('/dishes/', '/cards/');

/** How many dishes of a kitchen, and of each category that it always cooks, may stand in the middle of a table. */
const KNOWN_FOR = 3;

/** What a kitchen always cooks, and what it is known for of that. */
function cookedBy({ key, dishes, veg }: Kitchen): { all: Dish[]; known: Dish[] } {
  const categories = cardOf(key)
    .always.filter((name) => !SIDES.some((side) => side === name))
    .map((name) =>
      writtenCategories
        .get(name)!
        .parts.flatMap((part) => part.dishes)
        .filter(({ attribute }) => !veg || attribute === 'veg')
        .map(({ name: dish, price, attribute }): Dish => [dish, price, attribute]),
    );
  return {
    all: [...dishes, ...categories.flat()],
    known: [dishes, ...categories].flatMap((some) => some.slice(0, KNOWN_FOR)),
  };
}

const platesOf = (dishes: readonly Dish[]): string[] => [
  ...new Set(dishes.flatMap(([name, , attribute]) => plateOf(name, attribute) ?? [])),
];

/** What a name speaks of. */
const namedIn = (name: string, dishes: readonly Dish[]): Dish[] => {
  const words = wordsOf(name);
  return dishes.filter(([dish]) => wordsOf(dish).some((word) => words.includes(word)));
};

function setTable(kitchen: Kitchen, number: number, first: string): string {
  const others = platesOf(kitchen.dishes).filter((plate) => plate !== first);
  const sides = [0, 2].map((step) => others[(number + step) % others.length]!);
  return `/pictures/covers/${[first, ...sides, number].join('~')}.webp`;
}

/** A table full of what a kitchen cooks. In the middle stands what it is known for, or what a name speaks of. */
export function tablePicture(kitchen: Kitchen, number: number, name = ''): string {
  const { all, known } = cookedBy(kitchen);
  const inName = platesOf(namedIn(name, all));
  const middle = inName.length > 0 ? inName : platesOf(known);
  // Numbers that follow each other are far apart here.
  return setTable(kitchen, number, middle[(number * 7) % middle.length]!);
}

/** Restaurants within so many kilometres of each other stand in the same lists. */
const IN_SIGHT = 12;

/** For each restaurant the best dish that no other cover in sight shows, or else the one that is furthest away. */
function chooseDishes(): Map<Restaurant, string> {
  const chosen = new Map<Restaurant, string>();
  const shownAt = new Map<string, Restaurant[]>();
  for (const restaurant of restaurants) {
    const { kitchen, name, locality } = restaurant;
    const { all, known } = cookedBy(kitchen);
    const inName = namedIn(name.replace(locality.name, ''), all);
    const away = (plate: string) =>
      Math.min(
        IN_SIGHT,
        ...(shownAt.get(plate) ?? []).map((other) => kilometres(other, restaurant)),
      );
    const [plate = ''] = platesOf([...inName, ...known, ...kitchen.dishes]).sort(
      (a, b) => away(b) - away(a),
    );
    chosen.set(restaurant, plate);
    shownAt.set(plate, [...(shownAt.get(plate) ?? []), restaurant]);
  }
  return chosen;
}

let dishOnCover: Map<Restaurant, string> | undefined;

/** Every outlet has its own. */
export const coverPicture = (restaurant: Restaurant, number = restaurant.id): string =>
  remember(`cover/${number}`, () => {
    dishOnCover ??= chooseDishes();
    return setTable(restaurant.kitchen, number, dishOnCover.get(restaurant)!);
  });

const oneOf = (pictures: readonly string[], restaurant: Restaurant): string =>
  pictures[hash(restaurant.name) % pictures.length]!;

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

export const bannerPicture = (words: string): string =>
  pictureNamed('banners', suiting('banners', words)[0]?.name ?? words);

/** Empty where nobody of that name is drawn: the app then shows initials. */
export const facePicture = (name: string): string => {
  const [found] = suiting('people', name);
  return found ? pictureNamed('people', found.name) : '';
};

/** A stage of an order, or "rider". */
export const orderPicture = (name: string): string => pictureNamed('orders', name);
