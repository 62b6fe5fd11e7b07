/*
 * Checks which e-mail addresses and names make an account usable.
 */
import { validateProfileDetails } from './profileCheck';

test.each<[email: string | undefined, usable: boolean]>([
  ['asha.rao@example.co.in', true],
  ['"asha rao"@example.com', true],
  ['asha@[10.0.0.1]', true],
  ['asha..rao@example.com', false],
  ['asha@example', false],
  ['asha@example.c', false],
  ['asha@home@example.com', false],
  ['', false],
  [undefined, false],
])('an account with the address %s is usable: %s', (email, usable) => {
  expect(validateProfileDetails({ email })).toBe(usable);
  expect(validateProfileDetails({ email, name: 'Ash' })).toBe(usable);
  // Two letters are too few, whatever the address.
  expect(validateProfileDetails({ email, name: 'As' })).toBe(false);
});
