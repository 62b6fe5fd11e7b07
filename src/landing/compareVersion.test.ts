/*
 * Covers comparison by number instead of by text, ignored build numbers, and versions that lack a
 * second number.
 */
import { compareVersion } from './compareVersion';

test.each<[own: number | string, other: number | string, older: boolean]>([
  ['2.3.9', '2.4.0', true],
  ['2.4.9', '2.4.10', false],
  ['1.9', '1.10', true],
  ['1.10', '1.9', false],
  ['3.0', '2.9', false],
  [1, 1.2, false],
  ['', '1.2', false],
])('%s is older than %s: %s', (own, other, older) => {
  expect(compareVersion(own, other)).toBe(older);
});
