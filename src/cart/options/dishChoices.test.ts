/*
 * Checks the rules for choosing options, and what the choices come to, without drawing anything.
 * Small builders make raw menu data, which is read and opened as the sheet would do it; presses
 * are then applied as plain functions from one group to the next. Names, bill, completeness and
 * the face of the button are compared after that.
 */
import { readMenuItem } from '../itemTypes';
import { addButton } from './addButton';
import {
  chosenUpsells,
  isAddonsInvalid,
  myBill,
  myCustomization,
  myVariationNames,
} from './chosenOptions';
import {
  choose,
  chooseLevelTwo,
  chooseVariation,
  chooseVariationAddon,
  handleRequiredItemSelections,
  isFull,
  type ChosenDish,
  type ChosenGroup,
} from './dishChoices';

let nextId = 1;
/**
 * `brings` holds the add-ons and variations that choosing this option adds to the sheet.
 */
const option = (name: string, price: number, brings: object = {}) => ({
  item_id: nextId++,
  type: 'addons',
  name,
  display_price: price,
  ...brings,
});
const group = (type: 'radio' | 'checkbox', min: number, max: number, ...items: object[]) => ({
  name: 'Group',
  type,
  min,
  max,
  items,
});

/**
 * The builders are functions, so each use gets options with ids of their own.
 */
const dips = () => group('radio', 1, 1, option('Garlic', 0), option('Cheese dip', 35));
const toppings = () => group('checkbox', 0, 2, option('Olives', 49), option('Corn', 39.5));
const crust = () =>
  group('radio', 1, 1, option('Thin', 0, { addons: [dips()] }), option('Burst', 99));

/**
 * The price of 100 counts only for dishes without variations, so it is missing from the pizza's
 * bills.
 */
const dishWith = (fields: object): ChosenDish =>
  handleRequiredItemSelections(
    readMenuItem({
      id: 7,
      name: 'Pizza',
      display_item_price: 100,
      is_item_available: true,
      ...fields,
    })!,
  );
/**
 * Small brings its add-ons directly. Large lists toppings too, but it also brings a crust, and
 * then the crust alone decides which add-ons appear.
 */
const pizza = () =>
  dishWith({
    variations: [
      group(
        'radio',
        1,
        1,
        option('Small', 300, { addons: [dips(), toppings()] }),
        option('Large', 500, { addons: [toppings()], variations: [crust()] }),
      ),
    ],
  });

/**
 * Applies the presses from left to right, each to the result of the one before. Only the first
 * variation group is kept, which is all that the pizza has.
 */
const onVariation = (dish: ChosenDish, ...presses: ((now: ChosenGroup) => ChosenGroup)[]) => ({
  ...dish,
  variations: [presses.reduce((now, press) => press(now), dish.variations[0]!)],
});
const size = (place: number) => (now: ChosenGroup) => chooseVariation(now, place);
const levelTwo = (place: number) => (now: ChosenGroup) => chooseLevelTwo(now, 0, place);
/**
 * `list` is the place of the add-on group: for Small, 0 is the dips and 1 the toppings.
 */
const addon = (list: number, place: number) => (now: ChosenGroup) =>
  chooseVariationAddon(now, list, place);

// With extras the bill is 300 + 35 + 39.50 = 374.50: the cheese dip replaces Garlic, as dips are a
// radio group. Large opens with Thin, whose dips start empty although one is needed. Burst brings
// no add-ons, so the dip goes and 500 + 99 remain.
test.each([
  ['opens with what it needs', [], ['Small', 'Garlic'], '300.00', true],
  ['takes extras', [addon(0, 1), addon(1, 1)], ['Small', 'Cheese dip', 'Corn'], '374.50', true],
  ['starts afresh with its size', [addon(0, 1), size(0)], ['Small', 'Garlic'], '300.00', true],
  // The crust decides on the dips, and the person on the dip.
  ['waits for a dip', [size(1)], ['Large', 'Thin'], '500.00', false],
  ['has its dip', [size(1), addon(0, 0)], ['Large', 'Thin', 'Garlic'], '500.00', true],
  [
    'needs no dip any more',
    [size(1), addon(0, 0), levelTwo(1)],
    ['Large', 'Burst'],
    '599.00',
    true,
  ],
])('a pizza %s', (_, presses, names, bill, isComplete) => {
  const dish = onVariation(pizza(), ...presses);
  expect(myVariationNames(dish)).toEqual(names);
  expect(myBill(dish)).toBe(bill);
  expect(isAddonsInvalid(dish)).toBe(!isComplete);
});

test('several choices: the first ones that are needed, in the order of the presses, up to the limit', () => {
  const dish = dishWith({
    addons: [
      group('checkbox', 2, 3, option('A', 1), option('B', 2), option('C', 4), option('D', 8)),
    ],
    combos: [group('radio', 0, 1, option('Meal', 99))],
    upsell: [group('checkbox', 0, 5, option('Soda', 40), option('Kulfi', 60))],
  });
  const [sabzis, drinks] = [dish.addons[0]!, dish.upsell[0]!];
  // A and B are chosen from the start because two are needed: 100 + 1 + 2. That is two of three,
  // so the group isn't full.
  expect([myBill(dish), isFull(sabzis)]).toEqual(['103.00', false]);

  // Pressing A again takes it away, which leaves 102 and one choice too few.
  const one = { ...dish, addons: [choose(sabzis, 0)] };
  expect([myBill(one), isAddonsInvalid(one)]).toEqual(['102.00', true]);

  // D and then A are added after B, so A now comes last although it is first in the menu.
  const three = { ...dish, addons: [choose(choose(one.addons[0]!, 3), 0)] };
  expect(myVariationNames(three)).toEqual(['B', 'D', 'A']);
  expect([isFull(three.addons[0]!), isAddonsInvalid(three)]).toEqual([true, false]);

  // Dishes of their own are neither on this one's bill nor among its options.
  const beside = { ...dish, upsell: [choose(choose(drinks, 1), 0)] };
  expect(chosenUpsells(beside)).toEqual([1, 0].map((place) => drinks.items[place]));
  // The two options are A and B; neither drink is counted.
  expect([myBill(beside), myCustomization(beside).length]).toEqual(['103.00', 2]);
  expect(addButton(beside, true)).toMatchObject({ label: 'ADD ITEM (₹103.00) + ₹100.00' });
});

test('a group that asks for more than it has can still be fulfilled', () => {
  // Two are asked for and one exists, so the one that is chosen at the start is enough.
  expect(isAddonsInvalid(dishWith({ addons: [group('checkbox', 2, 2, option('A', 1))] }))).toBe(
    false,
  );
});

// An unavailable dish keeps a button only if `order_content` is empty. With a text the notice
// includes it, and with none at all the notice gives just the reason. A place that isn't served
// disables the button but leaves its price.
test.each([
  [{}, true, { label: 'ADD ITEM (₹100.00)', isDisabled: false }],
  [{}, false, { label: 'ADD ITEM (₹100.00)', isDisabled: true }],
  [{ is_out_of_stock: true }, true, { label: 'SOLD OUT', isDisabled: true }],
  [
    { is_item_available: false, order_content: '' },
    true,
    { label: 'UNAVAILABLE', isDisabled: true },
  ],
  [
    { is_item_available: false, order_content: 'from 7 PM' },
    true,
    { notice: 'Currently unavailable: from 7 PM' },
  ],
  [
    { is_item_available: false, is_pre_order: true, order_content: 'a day ahead' },
    true,
    { notice: 'Pre order only: a day ahead' },
  ],
  [{ is_item_available: false }, true, { notice: 'Currently unavailable' }],
])('the button of a dish with %j, served: %s', (fields, isServed, face) => {
  expect(addButton(dishWith(fields), isServed)).toEqual(face);
});
