/*
 * Runs one mixed list against a subtotal of 250 and checks order and `disabled` together.
 */
import { sortAvailableCoupons } from './sortAvailableCoupons';

test('usable coupons come first, and those that save most before others', () => {
  const coupon = (code: string, savings: number, more: object = {}) => ({
    code,
    savings,
    is_enabled: true,
    minimum_order_value: 100,
    ...more,
  });
  // The minimum is inclusive: 250 < 250 is false, so 'big' stays usable, but 250 < 251 disables
  // 'too high' despite its 500.
  const coupons = [
    coupon('small', 20),
    coupon('too high', 500, { minimum_order_value: 251 }),
    coupon('big', 90, { minimum_order_value: 250 }),
    coupon('off', 900, { is_enabled: false }),
    coupon('big too', 90, { minimum_order_value: null }),
  ];
  const sorted = sortAvailableCoupons(coupons, { sub_total: 250 });
  expect(sorted.map(({ code, disabled }) => [code, disabled])).toEqual([
    ['big', 0],
    ['big too', 0],
    ['small', 0],
    ['off', 1],
    ['too high', 1],
  ]);
});
