/*
 * Turns a stored account into the texts of the billing form, and those texts back into the change
 * that is saved. `billingValuesOf` fills the form, and `checkBilling` judges it and builds the
 * change in the same step.
 */
import type { UserProfile } from '@/core/store/types';
import { strings } from '@/core/tables/strings';
import { formatDate, formatIndianTime } from '@/core/util/dates';
import { validateEmail } from '@/core/util/profileCheck';
import type { Resolver } from '@/platform/forms/forms';
import { brokenRule, judged, type Rule } from '@/ui/inputs/formRules';

import type { ProfileChange } from '../types';

export interface BillingValues {
  name: string;
  email: string;
  /** "DD-MM-YYYY", or empty. */
  birthday: string;
}

/**
 * Shown in the field and sent to the backend alike, since `checkBilling` passes the text on as it
 * stands.
 */
const BIRTHDAY_FORMAT = 'DD-MM-YYYY';

/** In the order in which they are tried. */
const RULES = {
  name: [
    [(text) => text.length !== 1, strings.msgBillingNameLengthValidation],
    [(text) => /^[A-Za-z\s]+$/.test(text), strings.msgBillingNameShouldNotContainSpecialChar],
    [(text) => text.length >= 3, strings.msgBillingNameLengthValidation],
  ],
  email: [[validateEmail, strings.msgEmailAddressValidation]],
} satisfies Record<string, readonly Rule[]>;

export const writeBirthday = (date: Date): string =>
  formatDate({ date, outputFormat: BIRTHDAY_FORMAT });

/** The backend names the day as it was sent to it, the other way round, or as a moment of it in India. */
export const readBirthday = (date: string | undefined): string =>
  formatDate({ date, inputFormat: BIRTHDAY_FORMAT, outputFormat: BIRTHDAY_FORMAT }) ||
  formatIndianTime(date, BIRTHDAY_FORMAT);

/**
 * Fields that are missing become empty strings, because the rules and the trimming work on text.
 */
export const billingValuesOf = (user: UserProfile): BillingValues => ({
  name: user.name ?? '',
  email: user.email ?? '',
  birthday: readBirthday(user.date_of_birth),
});

/**
 * The first broken rule of a field gives its message: "Al" passes the first two rules for names
 * and fails the third, while an empty name already fails the second. The birthday has no rule, and
 * an empty one is saved as null.
 */
export const checkBilling: Resolver<BillingValues, unknown, ProfileChange> = (values) =>
  judged<BillingValues, ProfileChange>(
    {
      email: values.email.trim(),
      name: values.name,
      date_of_birth: values.birthday || null,
    },
    {
      name: brokenRule(RULES.name, values.name),
      email: brokenRule(RULES.email, values.email),
    },
  );
