/*
 * Tries totals of ₹150 and ₹200 against minimums of ₹200 for delivery and ₹100 for pickup.
 */
import { minimumOrderNotice } from './minimumOrderNotice';

test('a cart is measured against the minimum of its own mode', () => {
  const restaurant = { minimum_order_value: { delivery: 200, take_away: 100 } };
  const cart = { sub_total: 150 };
  expect(minimumOrderNotice(cart, restaurant, 'delivery')).toBe(
    'The minimum order value is ₹200. Please add items worth ₹50.00 to continue placing your order.',
  );
  // A total equal to the minimum is enough.
  expect(minimumOrderNotice({ sub_total: 200 }, restaurant, 'delivery')).toBeNull();
  expect(minimumOrderNotice(cart, restaurant, 'take_away')).toBeNull();
  // Without minimums no notice appears.
  expect(minimumOrderNotice(cart, {}, 'delivery')).toBeNull();
});
