/*
 * Checks where rows land between restaurants whose ids follow their order, so that an expected id
 * can be read as a place. Each layout goes through placeRows or addCategories, and between reduces
 * the result to the rows that aren't restaurants.
 */
import type { ListingMerchant } from '@/listings/merchantTypes';

import {
  addCategories,
  keyOfRow,
  listingRows,
  placeRows,
  TOP_ROWS,
  type PlacedRow,
  type RowLayout,
} from './listingRows';

const restaurants = (count: number, first = 0): ListingMerchant[] =>
  Array.from({ length: count }, (_, index) => ({ id: first + index, name: `R${first + index}` }));

/** What comes in between, each with the restaurant that follows it: "category 0 > 5". */
const between = (rows: readonly PlacedRow[]): string[] =>
  rows.flatMap((row, index) => {
    if (row.type === 'restaurant') return [];
    const next = rows[index + 1];
    const name = row.type === 'category' ? `category ${row.index}` : row.type;
    // Says "end" also when another row that is no restaurant follows.
    return [`${name} > ${next?.type === 'restaurant' ? next.merchant.id : 'end'}`];
  });

const together: RowLayout = { spreadsCategories: false, categories: 3 };
const spread: RowLayout = { spreadsCategories: true, categories: 3 };
/**
 * Called without arguments it gives positions without values, which is not the same as a layout
 * without positions.
 */
const every = (first?: number, interval?: number): RowLayout => ({
  ...spread,
  positions: { first_position: first, position_interval: interval },
});

// Places count the entries of the page, not the rows put in before them: 5, 15 and 25 by default.
// With 3 and 4 they are 3, 7 and 11, and 15 stays empty because there are only three categories.
// An interval of 0 leaves the first place alone.
test.each<[string, RowLayout, number, string[]]>([
  ['categories together, one way to all promises', together, 12, ['explore_all > 5']],
  ['together, on a short page', together, 5, []],
  ['every tenth place', spread, 30, ['category 0 > 5', 'category 1 > 15', 'category 2 > 25']],
  ['as many as there are', { ...spread, categories: 1 }, 30, ['category 0 > 5']],
  ['none without categories', { ...spread, categories: 0 }, 30, []],
  ['places of the flag', every(3, 4), 20, ['category 0 > 3', 'category 1 > 7', 'category 2 > 11']],
  ['a first place only', every(3, 0), 20, ['category 0 > 3']],
  ['a flag without places', every(), 20, []],
])('%s', (_case, layout, count, expected) => {
  const rows = placeRows(restaurants(count), 0, layout);
  expect(between(rows)).toEqual(expected);
  expect(rows).toHaveLength(count + expected.length);
});

test('places count on over pages, with the rows that came in between', () => {
  const first = placeRows(restaurants(20), 0, spread);
  expect(first).toHaveLength(22);
  // The 26th place is the fourth of the second page.
  expect(between(placeRows(restaurants(20, 20), first.length, spread))).toEqual([
    'category 2 > 23',
  ]);
});

test('categories that come later leave the rows in view where they are', () => {
  // Place 5 is in view, so category 0 is left out for good: the second call finds categories among
  // the rows and returns the same array.
  const shown = placeRows(restaurants(30), 0, { ...spread, categories: 0 });
  const rows = addCategories(shown, spread, (place) => place > 12);
  expect(between(rows)).toEqual(['category 1 > 15', 'category 2 > 25']);
  expect(addCategories(rows, spread, () => true)).toBe(rows);
});

test('the nudge takes a place but makes no row', () => {
  // The nudge stands at place 2, so place 5 falls to the restaurant with id 4. Eleven restaurants
  // and the explore row make twelve.
  const merchants = [...restaurants(2), { id: 'ask_recco_nudge' as const }, ...restaurants(9, 2)];
  const rows = placeRows(merchants, 0, together);
  expect(between(rows)).toEqual(['explore_all > 4']);
  expect(rows).toHaveLength(12);
});

test('a category has the colour of its number, or the usual one', () => {
  const rows = placeRows(restaurants(20), 0, { ...spread, colors: ['#E9F7EF'] });
  expect(rows.filter(({ type }) => type === 'category')).toMatchObject([
    { color: '#E9F7EF' },
    { color: '#FCF8D6' },
  ]);
});

test('the invitation has its place among the restaurants, and each row a key of its own', () => {
  // Category 0 would stand at place 5 and gives way to the invitation, so the 22 rows keep 22
  // different keys.
  const rows = listingRows(placeRows(restaurants(20), 0, spread)).slice(TOP_ROWS.length);
  const keys = rows.map(keyOfRow);
  expect(keys.slice(3, 8)).toEqual(['3', '4', 'invitation', '5', '6']);
  expect(keys).toContain('category 1');
  expect(new Set(keys).size).toBe(22);
});
