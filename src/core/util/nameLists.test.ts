/*
 * Checks the wording of joinNames; three names out of five leave 5 - 3 = 2 others to count.
 */
import { joinNames } from './nameLists';

test.each<[names: string[] | null, total: number, text: string]>([
  [null, 3, ''],
  [['Asha'], 1, 'Asha'],
  [['Asha'], 2, 'Asha and 1 others'],
  [['Asha', 'Ben'], 2, 'Asha and Ben'],
  [['Asha', 'Ben', 'Chen'], 5, 'Asha, Ben, Chen, and 2 others'],
])('%j of %i', (names, total, text) => {
  expect(joinNames(names, total)).toBe(text);
});
