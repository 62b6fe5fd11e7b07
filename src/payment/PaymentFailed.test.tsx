import { render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import type { PaymentError } from '@/core/store/paymentTypes';

import { PaymentFailed } from './PaymentFailed';

const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};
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
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <PaymentFailed errorObj={{ error }} onClose={jest.fn()} onRetryPayment={jest.fn()} />
    </SafeAreaProvider>,
  );
  expect(screen.getByRole('header', { name: heading })).toBeTruthy();
  expect(screen.getByText(text)).toBeTruthy();
  expect(screen.getByRole('button', { name: button })).toBeTruthy();
});
