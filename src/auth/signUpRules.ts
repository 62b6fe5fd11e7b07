import { strings } from '@/core/tables/strings';
import { validateEmail } from '@/core/util/profileCheck';

type Rule = readonly [holds: (text: string) => boolean, message: string];

/** In the order in which they are tried. The username has rules of its own, in `usernames.ts`. */
const RULES = {
  name: [
    [(text) => text.length >= 3, strings.msgNameLengthValidation],
    [(text) => /^[A-Za-z\s]*$/.test(text), 'Full name should only contain letters and spaces'],
    [(text) => text.trim() !== '', 'Full name cannot be blank'],
  ],
  email: [[validateEmail, strings.lblEmailAddressValidationMessage]],
  referralCode: [
    [
      (text) => text === '' || (text.length >= 3 && text.length <= 10),
      strings.lblReferralCodeLengthError,
    ],
  ],
} satisfies Record<string, readonly Rule[]>;

/** What is wrong with the text of a field; undefined when nothing is. */
export function signUpProblem(field: keyof typeof RULES, text: string): string | undefined {
  const rules: readonly Rule[] = RULES[field];
  return rules.find(([holds]) => !holds(text))?.[1];
}
