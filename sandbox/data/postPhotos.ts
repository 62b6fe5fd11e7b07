import { hash } from '../random';
import type { Dish, Kitchen } from './kitchen';
import { kitchens } from './kitchens';
import { dishPicture, platePicture, tablePicture } from './pictures';
import { platesNamed, wordsOf } from './plates';

const remembered = new Map<string, string[]>();

/** What a kitchen could have on the table, in another order for each post, but first what the text comes close to. */
function served(kitchen: Kitchen, post: string, text: string): string[] {
  const first = hash(post) % 10_000;
  const said = wordsOf(text);
  const isClose = ([name]: Dish) => wordsOf(name).some((word) => said.includes(word));
  const dishes = kitchen.dishes
    .map((dish, index) => ({
      picture: dishPicture(dish, first + index),
      rank: hash(post + dish[0]) / 2 ** 32 - Number(isClose(dish)),
    }))
    .filter(({ picture }) => picture)
    .sort((a, b) => a.rank - b.rank);
  return [...dishes.map(({ picture }) => picture), tablePicture(kitchen, first)];
}

/** The words alone, without the restaurants and tags that they name. */
export const withoutMarks = (text: string): string => text.replace(/<[^>]*>/g, '');

const plateIn = (picture: string): string => picture.split('~')[0]!;

/** Photos that suit a post's text. What it names comes first: "The podi dosa …" */
export function photosFor(
  slug: string,
  text: string,
  kitchenKeys: readonly string[],
  count: number,
): string[] {
  let found = remembered.get(slug);
  if (!found) {
    const cooks = kitchens.filter(({ key }) => kitchenKeys.includes(key));
    const mark = cooks.every(({ veg }) => veg) ? 'veg' : 'non-veg';
    const plain = withoutMarks(text);
    const named = platesNamed(plain, mark).map((plate, index) =>
      platePicture(plate, (hash(slug) % 10_000) + index),
    );
    const pictures = [...named, ...cooks.flatMap((kitchen) => served(kitchen, slug, plain))];
    const shown = new Set<string>();
    found = pictures.filter((one) => !shown.has(plateIn(one)) && shown.add(plateIn(one)));
    remembered.set(slug, found);
  }
  return found.slice(0, count);
}
