/*
 * Pins down the rules for gifts: the state of a single one, their order in the row, and the cart
 * value that earns one.
 */
import type { MenuItem } from '@/cart/itemTypes';

import { giftState, hasEarnedGift, sortGifts } from './giftState';

/**
 * is_serviceable and pre_order stay undefined, so in the sorting test only availability and stock
 * decide which gift goes last.
 */
const gift = (isAvailable: boolean, isSoldOut: boolean, isForLater = false, id = 1) =>
  ({
    id,
    is_item_available: isAvailable,
    is_out_of_stock: isSoldOut,
    is_pre_order: isForLater,
  }) as MenuItem;

test.each([
  ['at hand', gift(true, false), true, 'addable'],
  ['where nobody delivers', gift(true, false), false, 'preOrderOnly'],
  ['that has run out', gift(true, true), true, 'soldOut'],
  ['that is not made now', gift(false, false), true, 'unavailable'],
  ['that is made later', gift(false, false, true), true, 'preOrderOnly'],
])('a gift %s', (_, item, takesOrders, state) => {
  expect(giftState(item, takesOrders)).toBe(state);
});

test('gifts that nobody can have come last, the others in the order of the menu', () => {
  // Gift 1 is neither available nor out of stock and goes last, even though it can be pre-ordered.
  // Sold-out gift 3 keeps its place after 2.
  const gifts = [
    gift(false, false, true, 1),
    gift(true, false, false, 2),
    gift(true, true, false, 3),
  ];
  expect(sortGifts(gifts).map(({ id }) => id)).toEqual([2, 3, 1]);
});

// Paise are cut off on both sides: 500 reaches 500.4, while 499.99 counts as 499.
test.each([
  [499.99, false],
  [500, true],
  [undefined, false],
])('a cart worth %s has earned a gift above 500: %s', (sub_total, isEarned) => {
  expect(hasEarnedGift({ sub_total }, { mov: 500.4, items: [] })).toBe(isEarned);
  expect(hasEarnedGift({ sub_total }, { items: [] })).toBe(false);
});
