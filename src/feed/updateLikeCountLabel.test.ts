/*
 * Sends one label through both operations, so each row holds a starting text and the two results
 * expected from it. Both calls begin with the same label; the minus is not applied to the outcome
 * of the plus.
 */
import { updateLikeCountLabel } from './updateLikeCountLabel';

test.each<[label: string | undefined, plus: string, minus: string]>([
  [undefined, '', ''],
  ['', '', ''],
  ['Liked by Asha', 'Liked by Asha and 1 foodie', ''],
  ['Liked by Asha and 9 foodies', 'Liked by Asha and 10 foodies', 'Liked by Asha and 8 foodies'],
  ['Liked by Sandeep and 1 foodie', 'Liked by Sandeep and 2 foodies', 'Liked by Sandeep '],
  ['Liked by rahul07', 'Liked by rahul07 and 1 foodie', ''],
  [
    'Liked by 7eleven and 70 foodies',
    'Liked by 7eleven and 71 foodies',
    'Liked by 7eleven and 69 foodies',
  ],
  [
    'Liked by Salt and Co and 1 foodie',
    'Liked by Salt and Co and 2 foodies',
    'Liked by Salt and Co ',
  ],
  ['Liked by Asha and 2 foodies', 'Liked by Asha and 3 foodies', 'Liked by Asha and 1 foodie'],
  ['Liked by 3 foodies', 'Liked by 4 foodies', 'Liked by 2 foodies'],
  [
    'Liked by Asha and 1.2K foodies',
    'Liked by Asha and 1.2K foodies',
    'Liked by Asha and 1.2K foodies',
  ],
  ['Be the first', '', ''],
])('%j', (label, plus, minus) => {
  expect(updateLikeCountLabel(label, 'plus')).toBe(plus);
  // From "and 1 foodie" the count falls to 0 and the names alone come back, cut just before "and":
  // hence the space at the end of those results.
  expect(updateLikeCountLabel(label, 'minus')).toBe(minus);
});
