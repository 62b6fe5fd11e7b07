import type { CartLine } from '../cartTypes';

/** What was chosen for a line of the cart. */
export const optionNames = ({ addons = [], combos = [], variations = [] }: CartLine): string[] =>
  [...addons, ...combos, ...variations].map(({ name }) => name);
