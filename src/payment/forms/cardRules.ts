import type { SelectedPaymentMethod } from '@/core/store/paymentTypes';
import { strings } from '@/core/tables/strings';
import type { Resolver } from '@/platform/forms/forms';
import { judged } from '@/ui/inputs/formRules';

import { cvvLength, digitsOf, expiryOf, LEAST_DIGITS } from './cardTyping';

/** The fields as they stand on the screen. They live as long as the form. */
export interface CardValues {
  number: string;
  expiry: string;
  cvv: string;
  name: string;
}

/** What the gateway has said about the number so far. */
export interface NumberCheck {
  /** Unknown while the gateway hasn't answered, which holds nobody up. */
  isValid?: boolean;
  /** "visa" and the like; empty when it isn't known. */
  network: string;
}

export function expiryProblem(text: string, today: Date): string | undefined {
  const { month, year } = expiryOf(text);
  const thisYear = today.getFullYear() % 100;
  if (!month) return strings.msgValidMonthValidation;
  if (Number(year) < thisYear) return strings.msgValidYearValidation;
  const isOver = Number(year) === thisYear && Number(month) <= today.getMonth();
  return isOver ? strings.msgValidDateValidation : undefined;
}

/** Some networks have three digits, one has four; of the others nobody knows. */
const isCvv = (cvv: string, network: string): boolean =>
  /^\d{3,4}$/.test(cvv) &&
  cvv.length <= cvvLength(network) &&
  (network !== 'amex' || cvv.length === 4);

/** Only its end is looked at: titles and initials come before it. */
const isName = (name: string): boolean => /[a-z][a-z ]+[a-z]$/i.test(name);

/** Judges the form, and hands out the card as the gateway takes it. */
export const checkCard: Resolver<CardValues, NumberCheck, SelectedPaymentMethod> = (
  { number, expiry, cvv, name },
  { isValid, network } = { network: '' },
) => {
  const digits = digitsOf(number);
  const { month, year } = expiryOf(expiry);
  const card: SelectedPaymentMethod = {
    method: 'card',
    bank: null,
    wallet: null,
    vpa: null,
    'card[name]': name.trim(),
    'card[number]': digits,
    'card[expiry_month]': month,
    'card[expiry_year]': `20${year}`,
    'card[cvv]': cvv,
    save: 1,
    cardIssuer: network,
  };
  const unless = (holds: boolean, message: string) => (holds ? undefined : message);
  return judged<CardValues, SelectedPaymentMethod>(card, {
    number: unless(
      digits.length >= LEAST_DIGITS && isValid !== false,
      strings.msgValidCardNumberValidation,
    ),
    expiry: expiryProblem(expiry, new Date()),
    cvv: unless(isCvv(cvv, network), strings.msgValidCVVValidation),
    name: unless(isName(name.trim()), strings.msgValidCardNameValidation),
  });
};
