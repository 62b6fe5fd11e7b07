/*
 * Runs the sign-up resolver on one field at a time while the others hold valid values, and expects
 * either a single error of type "rule" with its message or no errors.
 */
import { checkSignUp } from './signUpRules';

test.each([
  ['name', 'Al', 'Please enter a valid name of 3 letters or longer'],
  ['name', 'Al3', 'Full name should only contain letters and spaces'],
  ['name', '   ', 'Full name cannot be blank'],
  ['name', 'Ali', undefined],
  ['email', 'ali@example', 'Please provide valid email'],
  ['email', 'ali.k@example.co.in', undefined],
  ['referralCode', 'AB', 'Referral Code should be 3-10 characters long'],
  ['referralCode', 'ABCDEFGHIJK', 'Referral Code should be 3-10 characters long'],
  ['referralCode', 'ABCDEFGHIJ ', undefined],
  ['referralCode', '', undefined],
] as const)('%s "%s"', async (field, text, message) => {
  // `userName` has to be present: left undefined, it would add an error of its own to the rows.
  // The computed key comes last, so that the row's text replaces the default.
  const values = { name: 'Asha', email: 'asha@example.com', userName: 'asha', [field]: text };
  const options = { fields: {}, shouldUseNativeValidation: false };
  const { errors } = await checkSignUp(values, undefined, options);
  expect(errors).toEqual(message ? { [field]: { type: 'rule', message } } : {});
});
