/*
 * Checks the bill's rows, the savings and the token amounts against small carts with worked sums.
 * Rows are compared as plain text, so label, order and rounding are tested together.
 */
import type { CartInfo } from '../cartTypes';
import { billRows, taxRows, tokensFor, totalSavings } from './cartSums';

/**
 * Joins label, old price and amount, and leaves out an old price that isn't there: free delivery
 * becomes "Delivery charges ₹40 FREE".
 */
const written = (cart: Partial<CartInfo>) =>
  [...billRows(cart), ...taxRows(cart)].map((row) =>
    [row.label, 'before' in row && row.before, row.amount].filter(Boolean).join(' '),
  );

// In the last case the taxes add up to 12.5 + 2.125 + 1 = 15.625, shown as ₹15.63. The levy counts
// in that sum but gets no row of its own.
test.each<[string, Partial<CartInfo>, string[]]>([
  [
    'a plain delivery',
    {
      sub_total: 328,
      delivery_charges: 25,
      packaging_charges: 15,
      packaging_charges_name: 'Boxes',
      // Not by a reward, so it has no row.
      discount_amount: 20,
    },
    ['Subtotal ₹328', 'Delivery charges ₹25', 'Boxes ₹15', 'Applicable taxes ₹0'],
  ],
  [
    'pickup: nobody delivers, and no packaging either',
    { sub_total: 99.5, packaging_charges: 0, token_amount: 0 },
    ['Subtotal ₹99.50', 'Applicable taxes ₹0'],
  ],
  [
    'free delivery, tokens and an offer',
    {
      sub_total: 500,
      delivery_charges: 0,
      actual_delivery_charges: 40,
      free_delivery_applied: true,
      token_amount: 12.5,
      reward_applied: { promotional_code: 'SAVE50' },
      discount_amount: 50,
    },
    [
      'Subtotal ₹500',
      'Delivery charges ₹40 FREE',
      'Token discount -₹12.50',
      'Discount applied (SAVE50) -₹50',
      'Applicable taxes ₹0',
    ],
  ],
  [
    'a reward that lowers nothing, and taxes with and without a name',
    {
      sub_total: 100,
      reward_applied: {},
      discount_amount: 0,
      tax_breakdown: { item_taxes: 12.5, packaging_tax: 2.125, delivery_taxes: 0, levy: 1 },
    },
    ['Subtotal ₹100', 'Applicable taxes ₹15.63', 'Tax on item ₹12.50', 'Tax on Packaging ₹2.13'],
  ],
])('the bill of %s', (_name, cart, rows) => {
  expect(written(cart)).toEqual(rows);
});

test('savings count delivery and offers in whole rupees, or delivery alone as it is', () => {
  const delivery = { free_delivery_applied: true, actual_delivery_charges: 30.5 };
  // Each part is cut before adding: 30 + 20 is 50, where the plain sum would be 51.4.
  expect(totalSavings({ ...delivery, discount_amount: 20.9 })).toBe(50);
  expect(totalSavings(delivery)).toBe(30.5);
  expect(totalSavings({ free_delivery_applied: true, discount_amount: 20.9 })).toBe(20);
  expect(totalSavings({ ...delivery, free_delivery_applied: false })).toBe(0);
});

test('tokens are spoken of by whole rupees, and reckoned without crumbs', () => {
  // 12.5 rupees at 10 tokens each make 125 tokens; rounded down to a multiple of 10, 120 are
  // shown.
  expect(tokensFor(12.5, 10)).toEqual({ rupees: 12.5, tokens: 125, shown: 120 });
  expect(tokensFor(16.17, 10).tokens).toBe(161.7);
});
