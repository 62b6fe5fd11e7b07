import { windowHeight } from './windowShare';

/**
 * The unit of nearly all sizes in the app: n tenths of 1.4 % of the window's height, without the
 * fraction. A size that comes to less than 1 is 0, which hides thin borders in low windows.
 */
export function fontRatio(n: number): number {
  // One division at the end: a product that should be whole must not fall just short of it.
  return Math.trunc((n * windowHeight * 14) / 10_000);
}
