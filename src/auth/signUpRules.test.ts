/*
 * Checks which message the text of a single field gets, or undefined when it breaks no rule. The
 * first broken rule wins: three blanks pass the rules on length and letters and fail only the one
 * on blank names.
 */
import { signUpProblem } from './signUpRules';

test.each([
  ['name', 'Al', 'Please enter a valid name of 3 letters or longer'],
  ['name', 'Al3', 'Full name should only contain letters and spaces'],
  ['name', '   ', 'Full name cannot be blank'],
  ['name', 'Ali', undefined],
  ['email', 'ali@example', 'Please provide valid email'],
  ['email', 'ali.k@example.co.in', undefined],
  ['referralCode', 'AB', 'Referral Code should be 3-10 characters long'],
  ['referralCode', 'ABCDEFGHIJK', 'Referral Code should be 3-10 characters long'],
  ['referralCode', 'ABCDEFGHIJ', undefined],
  ['referralCode', '', undefined],
] as const)('%s "%s"', (field, text, message) => {
  expect(signUpProblem(field, text)).toBe(message);
});
