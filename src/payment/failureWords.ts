/*
 * Turns the error and state of a payment into a heading and a text. The state picks the branch:
 * the backend's description stands alone where there is one, but for an order that isn't confirmed
 * it is followed by advice on ordering again.
 */
import type { PaymentError } from '@/core/store/paymentTypes';
import { strings } from '@/core/tables/strings';
import { rupees } from '@/core/text/rupees';

const NOT_CONFIRMED = 'Order not confirmed';

/** What the person reads of a payment that came to nothing, or whose end nobody knows. */
export function failureWords({ error, state }: PaymentError): { heading?: string; text: string } {
  const { title, description, new_cart_amount: now } = error;
  // The backend's own words come first where nothing else is certain.
  const words = description && (/[.!?]$/.test(description) ? description : `${description}.`);
  // An absent or empty description drops out here, so the text doesn't begin with a blank.
  const withWords = (text: string) => [words, text].filter(Boolean).join(' ');
  switch (state) {
    case 'undecided':
      return {
        heading: strings.lblPaymentNotVerifiedTitle,
        text: description ?? strings.lblPaymentNotVerified,
      };
    case 'refused':
      return { text: description ?? strings.lblSomethingWent };
    case 'unordered':
      return {
        heading: NOT_CONFIRMED,
        text: withWords('It is not among your orders yet. You can place it again.'),
      };
    case 'unsure':
      return {
        heading: NOT_CONFIRMED,
        text: withWords(
          'It may have been placed all the same. Please look at your orders before you place it again.',
        ),
      };
    // Compared with undefined, so that a new total of 0 is told too.
    case undefined:
      return {
        heading: title ?? strings.lblPaymentFailed,
        text:
          description ??
          (now === undefined ? strings.lblSomethingWent : `Your total is ${rupees(now)} now.`),
      };
  }
}
