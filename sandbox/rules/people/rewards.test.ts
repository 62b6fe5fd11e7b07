/*
 * Checks `savingOf` with a table of offers and carts, all for delivery. A row holds a name, an
 * offer, the cart's lines, the expected amount or null, and what should be left to pay of single
 * lines by id. The small builders fill in just enough for the calculation.
 */
import type { KitchenOffer, RewardCategory, MenuDish } from '../../records/carts';
import { savingOf, type PricedLine } from './rewards';

const PIZZAS = { posId: 7, id: 7, name: 'Pizzas' };
const SWEETS = { posId: 8, id: 8, name: 'Sweets' };
/**
 * The cast hides that other fields are missing; `savingOf` reads only these two of a dish.
 */
const dish = (posId: number, category = PIZZAS) => ({ posId, category }) as MenuDish;
const [margherita, farmhouse, kulfi] = [dish(1), dish(2), dish(3, SWEETS)];

const line = (
  of: MenuDish,
  price: number,
  quantity = 1,
  gift: number | null = null,
): PricedLine => ({
  id: of.posId + (gift ?? 0),
  dish: of,
  price,
  quantity,
  gift,
});

/**
 * The id 50 is what ties an offer to the lines whose `gift` is 50.
 */
const offer = (category: RewardCategory, rest: Partial<KitchenOffer>): KitchenOffer => ({
  id: 50,
  code: '',
  title: '',
  value: 0,
  minimum: 0,
  cap: null,
  isAuto: true,
  category,
  ...rest,
});

/**
 * Together 500, so a minimum of 500 is met, 501 is not, and 15 percent make 75.
 */
const two = [line(margherita, 300), line(farmhouse, 200)];

test.each<[string, KitchenOffer, PricedLine[], number | null, Record<number, number>?]>([
  ['rupees', offer('Rupees Off', { value: 75, minimum: 500 }), two, 75],
  ['no more rupees than were spent', offer('Rupees Off', { value: 900 }), two, 500],
  ['a rupee below the minimum', offer('Rupees Off', { value: 75, minimum: 501 }), two, null],
  ['percent', offer('Percentage Off', { value: 15 }), two, 75],
  ['percent up to a cap', offer('Percentage Off', { value: 50, cap: 100 }), two, 100],
  ['the cheaper of two', offer('BOGO', { part: PIZZAS }), two, 200, { 2: 0 }],
  [
    'one of two alike',
    offer('BOGO', { part: PIZZAS }),
    [line(margherita, 300, 2)],
    300,
    { 1: 300 },
  ],
  ['a pair that lacks one', offer('BOGO', { part: PIZZAS }), [line(margherita, 300)], null],
  [
    'something sweet',
    offer('Free Item from Category', { part: SWEETS, minimum: 399 }),
    [...two, line(kulfi, 99)],
    99,
    { 3: 0 },
  ],
  [
    'a gift, which does not count towards its own minimum',
    offer('Free Item', { minimum: 501 }),
    [...two, line(kulfi, 99, 1, 50)],
    null,
  ],
  [
    'a claimed gift',
    offer('Free Item', { minimum: 500 }),
    [...two, line(kulfi, 99, 1, 50)],
    99,
    { 53: 0 },
  ],
  [
    'the deal of the day',
    offer('Deal of the Day', { dish: farmhouse, value: 30 }),
    two,
    60,
    { 2: 140 },
  ],
])('an offer saves %s', (_case, given, lines, amount, left = {}) => {
  // Rows without a last value expect that no single line changes.
  const saving = savingOf(given, lines, 'delivery');
  expect(saving?.amount ?? null).toBe(amount);
  expect(Object.fromEntries(saving?.lines ?? [])).toEqual(left);
});
