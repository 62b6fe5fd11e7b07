/*
 * Runs a table of cases through the three functions together: both outlets are turned into a
 * reach, and the two are then compared. Each row holds the mode, the words of the outlet in front,
 * the number of the other one, the text and colour expected of both, and the gain.
 */
import type { MerchantDetail } from '@/cart/outletTypes';

import { gainOf, reachOfPresent, reachOfSibling } from './reach';

/**
 * The rows pin the borders of the colours: 30 minutes is still green, 60 still amber and 61 red.
 */
const RED = '#D01A1A';
const AMBER = '#DE8700';
const GREEN = '#19A427';

// In the row with 4.26 and 1.04, the gain is 3.22 rounded to 3.2. Subtracting the rounded texts,
// 4.3 and 1, would give 3.3.
test.each([
  [
    'delivery',
    { delivery_time: '45 Mins' },
    30,
    ['45 minutes', AMBER],
    ['30 minutes', GREEN],
    '15 minutes faster',
  ],
  [
    'delivery',
    { delivery_time: '61 Mins' },
    60,
    ['61 minutes', RED],
    ['60 minutes', AMBER],
    '1 minutes faster',
  ],
  ['delivery', { delivery_time: '30 Mins' }, 30, ['30 minutes', GREEN], ['30 minutes', GREEN], ''],
  ['delivery', {}, 40, undefined, ['40 minutes', AMBER], ''],
  [
    'take_away',
    { delivery_distance: '4.26 Kms' },
    1.04,
    ['4.3 km', AMBER],
    ['1 km', GREEN],
    '3.2 km nearer',
  ],
  [
    'take_away',
    { delivery_distance: '6.1 Kms' },
    3,
    ['6.1 km', RED],
    ['3 km', GREEN],
    '3.1 km nearer',
  ],
] as const)(
  '%s from %o or from another outlet at %d',
  (mode, present, there, here, other, gain) => {
    // Both fields get the same number, as only the one that belongs to the mode is read.
    const sibling = {
      id: 1,
      location: '',
      open_now: true,
      delivery_possible: true,
      delivery_time: there,
      distance: there,
    };
    const [a, b] = [reachOfPresent(present as MerchantDetail, mode), reachOfSibling(sibling, mode)];
    expect(a && [a.text, a.color]).toEqual(here ?? null);
    expect([b!.text, b!.color]).toEqual(other);
    expect(gainOf(a, b, mode)).toBe(gain);
  },
);
