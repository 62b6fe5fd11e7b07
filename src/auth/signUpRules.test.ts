import { strings } from '@/core/tables/strings';

import { signUpProblem } from './signUpRules';

test.each([
  ['name', 'Al', strings.msgNameLengthValidation],
  ['name', 'Al3', expect.stringContaining('only')],
  ['name', '   ', expect.stringContaining('blank')],
  ['name', 'Ali', undefined],
  ['email', 'ali@example', strings.lblEmailAddressValidationMessage],
  ['email', 'ali.k@example.co.in', undefined],
  ['referralCode', 'AB', strings.lblReferralCodeLengthError],
  ['referralCode', 'ABCDEFGHIJK', strings.lblReferralCodeLengthError],
  ['referralCode', 'ABCDEFGHIJ', undefined],
  ['referralCode', '', undefined],
] as const)('%s "%s"', (field, text, message) => {
  expect(signUpProblem(field, text)).toEqual(message);
});
