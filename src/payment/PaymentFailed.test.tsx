import { render, screen } from '@testing-library/react-native';

import type { PaymentError } from '@/core/store/paymentTypes';

import { PaymentFailed } from './PaymentFailed';

const changed = {
  ...{ title: 'Cart total updated', description: 'Kulfi ran out.' },
  ...{ old_cart_amount: 450, new_cart_amount: 470 },
};

test.each<[string, PaymentError['error'], string, RegExp, string]>([
  ['a refusal', { description: 'No funds' }, 'Payment failed', /^No funds$/, 'RETRY PAYMENT'],
  ['new prices', changed, changed.title, /from ₹450 to ₹470 as/, 'PAY ₹470'],
  ['a lost dish', { ...changed, error_code: 21 }, changed.title, /^Kulfi ran out/, 'PAY ₹470'],
  [
    'a total nobody names',
    { title: changed.title, description: '', error_code: 21 },
    ...([changed.title, /^$/, 'RETRY PAYMENT'] as const),
  ],
])('the cart page tells of %s', (_, error, heading, text, button) => {
  render(<PaymentFailed errorObj={{ error }} onClose={jest.fn()} onRetryPayment={jest.fn()} />);
  expect(screen.getByRole('header', { name: heading })).toBeTruthy();
  expect(screen.getByText(text)).toBeTruthy();
  expect(screen.getByRole('button', { name: button })).toBeTruthy();
});
