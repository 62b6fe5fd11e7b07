import type { Dish } from '../data/kitchen';

/** Both take the wanted text in lower case. */

/** Whether a word of the name begins with the text. */
export const beginsIn = (name: string, wanted: string): boolean =>
  ` ${name.toLowerCase()}`.includes(` ${wanted}`);

export const suits = ([name]: Dish, wanted: string): boolean => name.toLowerCase().includes(wanted);
