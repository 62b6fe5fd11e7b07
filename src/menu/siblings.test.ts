/*
 * Checks when another outlet is worth suggesting and how usable outlets are ordered. The cases put
 * one outlet in front of the same two others and vary its speed, its opening or its reach.
 */
import { hasBetterOutlet, usableOutlets } from './siblings';

const outlet = (id: number, way: number, more = {}) => ({
  id,
  location: '',
  open_now: true,
  delivery_possible: true,
  delivery_time: way,
  distance: way,
  ...more,
});
/**
 * The best rival is 30 away. An outlet in front with 45 loses to it, but one with 30 does not,
 * since only a strictly smaller value counts as better.
 */
const OTHERS = [outlet(2, 30), outlet(3, 50)];

test.each([
  ['is slower', outlet(1, 45), true],
  ['is as quick', outlet(1, 30), false],
  ['is quicker', outlet(1, 20), false],
  ['is quicker, but closed until later', outlet(1, 20, { open_now: false }), false],
  ['does not deliver here', outlet(1, 20, { delivery_possible: false }), true],
])('another outlet is suggested when the one in front %s: %o', (_, present, isBetter) => {
  expect(hasBetterOutlet([present, ...OTHERS], 'delivery', 1)).toBe(isBetter);
});

test('whether it delivers says nothing about how near it is to fetch something', () => {
  // Being closed drops it from the usable outlets, so outlet 2 comes out best, yet 30 is not less
  // than 0.4.
  const present = outlet(1, 0.4, { open_now: false, delivery_possible: false });
  expect(hasBetterOutlet([present, ...OTHERS], 'take_away', 1)).toBe(false);
  // Nobody tells how far the next town is.
  expect(usableOutlets([outlet(1, 0, { distance: undefined }), ...OTHERS], 'take_away')).toEqual([
    ...OTHERS,
    expect.objectContaining({ id: 1 }),
  ]);
});
