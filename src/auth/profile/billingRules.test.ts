/*
 * Checks which message a billing name and address lead to, what is handed on for saving, and how
 * the birthday reads in each form the backend may use.
 */
import { strings } from '@/core/tables/strings';
import { phoneIn } from '@/core/util/phoneIn';

import { checkBilling, readBirthday } from './billingRules';

// Far from India on purpose: 18:30 UTC on the 16th is midnight of the 17th there, but still the
// 16th on this phone.
phoneIn('America/Los_Angeles');

const TOO_SHORT = strings.msgBillingNameLengthValidation;
const SPECIAL = strings.msgBillingNameShouldNotContainSpecialChar;
const BAD_EMAIL = strings.msgEmailAddressValidation;

test.each([
  ['A', 'a@b.in', TOO_SHORT],
  ['', 'a@b.in', SPECIAL],
  ['Al', 'a@b.in', TOO_SHORT],
  ['Zoë', 'a@b.in', SPECIAL],
  ["D'Souza", 'nope', SPECIAL],
  ['Asha Rao', 'a@b.in ', BAD_EMAIL],
  ['Asha Rao', '', BAD_EMAIL],
  ['   ', 'a@b.in', undefined],
  ['Asha Rao', 'a@b.in', undefined],
])('"%s" with "%s"', async (name, email, message) => {
  const { errors, values } = await checkBilling({ name, email, birthday: '' }, undefined, {
    fields: {},
    shouldUseNativeValidation: false,
  });
  expect(Object.values(errors)[0]?.message).toBe(message);
  // One broken rule is enough to hand on no values at all.
  expect(values).toEqual(message ? {} : { name, email, date_of_birth: null });
});

test.each([
  ['1994-08-17', '17-08-1994'],
  ['17-08-1994', '17-08-1994'],
  ['03-04-1994', '03-04-1994'],
  ['1994-08-17T00:00:00.000Z', '17-08-1994'],
  ['1994-08-16T18:30:00Z', '17-08-1994'],
  [undefined, ''],
  ['soon', ''],
])('the birthday "%s" reads "%s"', (sent, shown) => {
  expect(readBirthday(sent)).toBe(shown);
});
