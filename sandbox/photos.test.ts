/*
 * Checks that dishes, covers and posts get pictures that suit them and don't repeat where they
 * would be seen together. Most tests work on picture names alone, which join a plate and a number
 * with a tilde; two of them draw the photos and compare their bytes. The restaurants come straight
 * from the data, without a sandbox server.
 */
import { IndiaTime } from './clock';
import { cuisineId } from './data/kitchens';
import { mastersOf } from './data/masters';
import { coverPicture, dishPicture } from './data/pictures';
import { CENTRE } from './data/places';
import { photosFor } from './data/postPhotos';
import { restaurants } from './data/restaurants';
import { categoriesOf } from './rules/cart/dishes';
import { photographDish, photographTable } from './rules/pages/foodPhotos';
import { findMerchants } from './rules/restaurants/listing';

const lunchtime = IndiaTime.of(2027, 3, 5, 12 * 60 + 30);

/**
 * Keeps the number: 'a/b/masala-dosa~7.webp' gives 'masala-dosa~7', from which plateIn makes
 * 'masala-dosa'.
 */
const nameIn = (picture: string): string => picture.split('/').at(-1)!.replace('.webp', '');
const plateIn = (picture: string): string => nameIn(picture).split('~')[0]!;

test.each([
  ['Chicken Schezwan Fried Rice', 'non-veg', 'schezwan-rice'],
  ['Egg Fried Rice', 'egg', 'egg-fried-rice'],
  ['Filter Coffee Gelato', 'veg', 'coffee-ice-cream'],
  ['Cola (330 ml)', 'veg', 'cola-can'],
  ['Gobi 65', 'veg', 'gobi-manchurian'],
  ['Vegetable Seekh Kebab', 'veg', ''],
  ['Shakshuka without Eggs', 'veg', ''],
  ['Something from Mars', 'veg', ''],
] as const)('%s (%s) shows what its name says', (name, attribute, plate) => {
  expect(plateIn(dishPicture([name, 100, attribute]))).toBe(plate);
});

test('a menu shows all of its dishes, and none of them twice', () => {
  const drawn = new Set(mastersOf('dishes').map(({ name }) => name));
  for (const restaurant of restaurants) {
    const dishes = categoriesOf(restaurant).flatMap(({ parts }) =>
      parts.flatMap((part) => part.dishes),
    );
    // Comparing names with an empty list makes a failure print the dishes that lack a picture.
    expect(dishes.filter(({ picture }) => !picture).map(({ name }) => name)).toEqual([]);
    const shown = dishes.map(({ picture }) => picture);
    // Whole names are compared, so two dishes may share a plate if their numbers differ.
    expect(new Set(shown).size).toBe(shown.length);
    expect(shown.filter((picture) => !drawn.has(plateIn(picture)))).toEqual([]);
  }
});

test('every restaurant has a cover of its own, with a dish on it', async () => {
  const covers = restaurants.map((restaurant) => coverPicture(restaurant));
  expect(new Set(covers).size).toBe(restaurants.length);
  for (const cover of covers) expect(nameIn(cover)).toMatch(/^[a-z].*~\d+$/);
  // Those of one cuisine look different where they stand together, here by their distance.
  const view = { point: CENTRE, orderType: 'delivery', now: lunchtime, person: null } as const;
  for (const cuisine of ['Biryani', 'South Indian', 'Street Food', 'Pizza']) {
    const query = { cuisines: String(cuisineId(cuisine)), sort_by: 'distance' };
    const plates = findMerchants(view, query).map(({ image }) => plateIn(image));
    // With only a few restaurants, the look at neighbours would prove little.
    expect(plates.length).toBeGreaterThan(5);
    // Only direct neighbours count: a, b, a passes, while a, a, b has one repeat. The first has
    // nothing before it and never counts.
    const repeats = plates.filter((plate, i) => plate === plates[i - 1]);
    // The cuisine stands on both sides so that a failure names it.
    expect([cuisine, repeats]).toEqual([cuisine, []]);
  }
  // Different names could still draw the same image, so two covers are compared byte by byte.
  const [first, next] = await Promise.all(
    covers.slice(0, 2).map((cover) => photographTable(nameIn(cover))),
  );
  expect(first!.equals(next!)).toBe(false);
});

test('two photos of one dish differ', async () => {
  const photos = await Promise.all([7, 8].map((number) => photographDish(`masala-dosa~${number}`)));
  expect(photos[0]!.equals(photos[1]!)).toBe(false);
  // An unknown plate gives undefined instead of an error.
  expect(await photographDish('nothing~7')).toBeUndefined();
});

test('a post shows first what it talks about, in its order', () => {
  const text = 'Thalipeeth with loni, then a filter coffee. <!Restaurant-71001> never fails.';
  const photos = photosFor('a-post', text, ['maharashtrian'], 4);
  // The order is that of the text: thalipeeth, shown by the thepla plate, comes before the coffee.
  expect(photos.slice(0, 2).map(plateIn)).toEqual(['thepla', 'filter-coffee']);
  expect(new Set(photos.map(plateIn)).size).toBe(4);
});
