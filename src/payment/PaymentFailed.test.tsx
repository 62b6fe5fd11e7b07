/*
 * Checks what the popup for an unpaid cart says in each situation, as a table with one shared
 * body. A row gives the error and whether the cart is gone, then the heading, the text and the
 * button that must appear.
 */
import { render, screen } from '@testing-library/react-native';

import type { PaymentError } from '@/core/store/paymentTypes';

import { PaymentFailed } from './PaymentFailed';

/**
 * Rows that add error_code 21 to this expect the description in place of the sentence with the two
 * amounts.
 */
const changed = {
  ...{ title: 'Cart total updated', description: 'Kulfi ran out.' },
  ...{ old_cart_amount: 450, new_cart_amount: 470 },
};
const noFunds = { description: 'No funds' };

// The columns follow the parameters of the body below; a heading of null means that none may show.
// With as const a spread tail stays a tuple, so its order and length are checked against the row
// type.
test.each<[string, PaymentError, boolean, string | null, RegExp, string]>([
  ['a refusal', { error: noFunds }, false, 'Payment failed', /^No funds$/, 'RETRY PAYMENT'],
  ['new prices', { error: changed }, false, changed.title, /from ₹450 to ₹470 as/, 'PAY ₹470'],
  [
    'a lost dish',
    { error: { ...changed, error_code: 21 } },
    ...([false, changed.title, /^Kulfi ran out/, 'PAY ₹470'] as const),
  ],
  [
    'the last dish lost',
    { error: { ...changed, error_code: 21 } },
    ...([true, changed.title, /^Kulfi ran out/, 'OKAY, GOT IT!'] as const),
  ],
  [
    'a total nobody names',
    { error: { title: changed.title, description: '', error_code: 21 } },
    ...([false, changed.title, /^$/, 'RETRY PAYMENT'] as const),
  ],
  [
    'money that may have gone',
    { error: noFunds, state: 'undecided' },
    ...([false, 'Payment not verified', /^No funds$/, 'VERIFY PAYMENT'] as const),
  ],
  [
    'a cart that is refused',
    { error: noFunds, state: 'refused' },
    ...([true, null, /^No funds$/, 'OKAY, GOT IT!'] as const),
  ],
  [
    'an order in cash that there isn’t',
    { error: {}, state: 'unordered' },
    ...([false, 'Order not confirmed', /place it again/, 'TRY AGAIN'] as const),
  ],
  [
    'one that there may be',
    { error: {}, state: 'unsure' },
    ...([false, 'Order not confirmed', /look at your orders/, 'SEE MY ORDERS'] as const),
  ],
])('the cart page tells of %s', (_, errorObj, isCartGone, heading, text, button) => {
  // One mock serves all the callbacks, since nothing is pressed here.
  const on = jest.fn();
  render(
    <PaymentFailed
      errorObj={errorObj}
      isCartGone={isCartGone}
      onCheckAgain={on}
      onSeeOrders={on}
      onClose={on}
      onRetryPayment={on}
    />,
  );
  // The query gives null where a getter would throw, so the row without a heading is compared like
  // the rest.
  expect(screen.queryByRole('header')?.props.children ?? null).toBe(heading);
  expect(screen.getByText(text)).toBeTruthy();
  expect(screen.getByRole('button', { name: button })).toBeTruthy();
});
