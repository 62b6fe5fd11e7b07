/*
 * Pins down the initials for doubled, leading and missing spaces, and for an emoji.
 */
import { initialsOf } from './Avatar';

test.each([
  ['masala dosa house', 'MD'],
  ['dosa', 'D'],
  [' dosa', 'D'],
  ['dosa  house', 'D'],
  ['😋 foodie', '😋F'],
  ['  ', ''],
])('"%s" has the initials "%s"', (name, initials) => {
  expect(initialsOf(name)).toBe(initials);
});
