import { strings } from '@/core/tables/strings';
import { validateEmail } from '@/core/util/profileCheck';
import type { Resolver } from '@/platform/forms/forms';
import { brokenRule, judged, type Rule } from '@/ui/inputs/formRules';

export interface SignUpValues {
  name: string;
  email: string;
  /** Missing until something has been typed or chosen. */
  userName?: string;
  referralCode?: string;
}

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
      (text) => !text.trim() || (text.trim().length >= 3 && text.trim().length <= 10),
      strings.lblReferralCodeLengthError,
    ],
  ],
} satisfies Record<string, readonly Rule[]>;

/** Judges all but whether the username can be had, which only the backend knows. */
export const checkSignUp: Resolver<SignUpValues> = (values) =>
  judged<SignUpValues, SignUpValues>(values, {
    name: brokenRule(RULES.name, values.name),
    email: brokenRule(RULES.email, values.email),
    userName: values.userName === undefined ? strings.lbluserNameValidationMessage : undefined,
    referralCode: brokenRule(RULES.referralCode, values.referralCode ?? ''),
  });
