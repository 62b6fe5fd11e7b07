import { hash } from '../random';
import { kitchens } from './kitchens';
import { masters } from './masters';
import { coversOf, dishPicture, pictureNamed, wordsOf } from './pictures';

const remembered = new Map<string, string[]>();

/** Dishes that a text names: "The podi dosa …" */
function named(text: string, veg: boolean): string[] {
  const said = new Set(wordsOf(text));
  return masters
    .filter(({ kind, words }) => kind === 'dishes' && !(veg && words.includes('non-veg')))
    .filter(({ name }) => wordsOf(name).every((word) => said.has(word)))
    .map(({ name }) => pictureNamed('dishes', name));
}

/** What a kitchen could have on the table, in another order for each post. */
function served(key: string, post: string): string[] {
  const kitchen = kitchens.find((one) => one.key === key);
  if (!kitchen) return [];
  const pictures = [...kitchen.dishes.map(dishPicture), ...coversOf(kitchen)];
  return pictures
    .map((picture) => [hash(post + picture), picture] as const)
    .sort(([a], [b]) => a - b)
    .map(([, picture]) => picture);
}

/** Photos that suit a post's text. What it names comes first. */
export function photosFor(
  slug: string,
  text: string,
  kitchenKeys: readonly string[],
  count: number,
): string[] {
  let found = remembered.get(slug);
  if (!found) {
    const veg = kitchenKeys.every((key) => kitchens.find((one) => one.key === key)?.veg);
    const plain = text.replace(/<[^>]*>/g, '');
    const pictures = [...named(plain, veg), ...kitchenKeys.flatMap((key) => served(key, slug))];
    found = [...new Set(pictures)];
    remembered.set(slug, found);
  }
  return found.slice(0, count);
}
